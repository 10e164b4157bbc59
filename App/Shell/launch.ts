// What phones lack of the web's runtime (URL, text codecs): before anything else.
import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { SplashScreen } from 'App/Platform/SplashScreen';

// Until the navigation is ready; the system would take its picture away with the first, empty drawing.
SplashScreen.keep();
// No `enableFreeze`: React 19 tries again and again to draw two frozen screens, for as long as they are out of view.

export const launch = (getRoot: () => ComponentType) => {
  AppRegistry.registerComponent('zelmo', getRoot);
  // The generated native projects start the component "main".
  AppRegistry.registerComponent('main', getRoot);
};
