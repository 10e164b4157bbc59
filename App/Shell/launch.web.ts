import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { AuthBrowser } from 'App/Platform/AuthBrowser';

export const launch = (getRoot: () => ComponentType) => {
  // In a sign-in window that has come back there is nothing to draw: the client that opened it closes it.
  if (location.href.startsWith(AuthBrowser.getReturnUrl(''))) return;
  // Once the script has ended: until then every error that a package throws and catches makes Chromium parse the whole
  // script a second time.
  queueMicrotask(() => registerRootComponent(getRoot()));
};
