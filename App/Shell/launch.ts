// What phones lack of the web's runtime (URL, text codecs), and the gesture system: both before anything else.
import 'expo';
import 'react-native-gesture-handler';
import { enableFreeze, enableScreens } from 'react-native-screens';

enableScreens();
// A screen out of view isn't drawn again until it returns.
enableFreeze();

/** A phone starts the registered component by itself. */
export const launch = (_rootName: string) => undefined;
