import {
  dismissAuthSession,
  dismissBrowser,
  openAuthSessionAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { Platform } from 'react-native';

import type { AuthBrowser as Contract } from './types';

const close = () => {
  if (Platform.OS !== 'ios') return; // Android's browser closes itself when the app comes back.
  dismissAuthSession();
  void dismissBrowser().catch(() => undefined);
};

export const AuthBrowser: Contract = {
  async open(url) {
    await openBrowserAsync(url, {
      dismissButtonStyle: 'close',
      enableBarCollapsing: true,
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      showTitle: true,
      enableDefaultShareMenuItem: true,
      showInRecents: true,
    });
  },
  async authenticate(url, redirectUrl) {
    close();
    const result = await openAuthSessionAsync(url, redirectUrl, { showInRecents: true, enableBarCollapsing: true });
    return result.type === 'success' ? result.url : null;
  },
  getReturnUrl: (appUrl) => appUrl,
  close,
};
