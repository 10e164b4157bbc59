import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What every client on this toolchain costs: a text and nothing else. */
registerRootComponent(() => <Text>Empty app</Text>);
