import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { toPath } from 'App/Platform/shared/toPath';

import type { ShareSheet as Contract } from './types';

export const ShareSheet: Contract = {
  async shareText({ title, message, url }) {
    // Only iOS knows an address beside the message.
    const content =
      Platform.OS === 'ios' && url
        ? { title, message, url }
        : { title, message: [message, url].filter(Boolean).join(' ') };
    await Share.share(content);
    return false;
  },
  async shareFile(uri, { title, mimeType } = {}) {
    const type = mimeType ?? (new File(uri).type || '*/*');
    // Android opens the file in an app that can show it; the sheet of iOS offers that among others. A title would have
    // the package start a chooser, which Android refuses to whatever isn't a screen.
    if (Platform.OS === 'android') await ReactNativeBlobUtil.android.actionViewIntent(toPath(uri), type);
    else await shareAsync(uri, { dialogTitle: title, mimeType: type });
  },
};
