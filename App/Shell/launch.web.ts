import type * as Expo from 'expo';
import type { ComponentType } from 'react';

import { AppLinks } from 'App/Platform/AppLinks';
import { AuthBrowser } from 'App/Platform/AuthBrowser';

import './warmUp';

// By its own file, as Expo's entry point has it: the package's index also runs what only native modules need.
// The file comes as source that our compiler's settings refuse, so it is required.
const registerRootComponent: typeof Expo.registerRootComponent =
  require('expo/src/launch/registerRootComponent').default;

export const launch = (getRoot: () => ComponentType) => {
  // In a sign-in window that has come back there is nothing to draw: the client that opened it closes it.
  if (location.href.startsWith(AuthBrowser.getReturnUrl(''))) return;
  // Out of the address before the history gets a second entry with it.
  void AppLinks.getInitialLink();
  // Once the script has ended: until then every error that a package throws and catches makes Chromium parse the whole
  // script a second time.
  queueMicrotask(() => registerRootComponent(getRoot()));
};
