import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { toPath } from 'App/Platform/shared/toPath';

import type { ShareSheet as Contract } from './types';

/** Other apps show a file's own name, and that of a document from the viewer's cache is a row of digits. */
const giveName = async (uri: string, name: string) => {
  const ending = `/${encodeURIComponent(name)}`;
  if (uri.endsWith(ending)) return uri;
  const folder = new Directory(Paths.cache, 'shared');
  folder.create({ idempotent: true });
  const copy = new File(folder.uri.replace(/\/$/, '') + ending);
  await new File(uri).copy(copy, { overwrite: true });
  return copy.uri;
};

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
  async shareFile(keptUri, { name, mimeType } = {}) {
    const uri = name ? await giveName(keptUri, name) : keptUri;
    const type = mimeType ?? (new File(uri).type || '*/*');
    // Android opens the file in an app that can show it; the sheet of iOS offers that among others. A title would have
    // the package start a chooser, which Android refuses to whatever isn't a screen.
    if (Platform.OS === 'android') await ReactNativeBlobUtil.android.actionViewIntent(toPath(uri), type);
    else await shareAsync(uri, { mimeType: type });
  },
};
