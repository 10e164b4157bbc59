import { Linking } from 'react-native';

import type { AppLinks as Contract } from './types';

export const AppLinks: Contract = {
  getInitialLink: () => Linking.getInitialURL(),
  addListener(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  // iOS fails for schemes that the build doesn't name.
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  open: (url) => Linking.openURL(url),
};
