// Loads the parts of the program that are split off, and the changes while developing.
import 'expo';
import { AppRegistry } from 'react-native';

import { AuthBrowser } from 'App/Platform/AuthBrowser';

/** A page has to be told what to draw, and where. */
export const launch = (rootName: string) => {
  // In a sign-in window that has come back there is nothing to draw: the client that opened it closes it.
  if (location.href.startsWith(AuthBrowser.getReturnUrl(''))) return;
  AppRegistry.runApplication(rootName, { rootTag: document.getElementById('root') });
};
