// What phones lack of the web's runtime (URL, text codecs): before anything else.
import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { enableFreeze } from 'react-native-screens';

import { SplashScreen } from 'App/Platform/SplashScreen';

// Until the navigation is ready; the system would take its picture away with the first, empty drawing.
SplashScreen.keep();
// A screen out of view isn't drawn again until it returns.
enableFreeze();

export const launch = (getRoot: () => ComponentType) => {
  AppRegistry.registerComponent('zelmo', getRoot);
  // The generated native projects start the component "main".
  AppRegistry.registerComponent('main', getRoot);
};
