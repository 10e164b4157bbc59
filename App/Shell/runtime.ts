// What phones lack of the web's runtime (URL, text codecs), and the gesture system: both before anything else.
import 'expo';
import 'react-native-gesture-handler';
