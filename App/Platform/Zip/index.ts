import { unzip } from 'react-native-zip-archive';

import { Files } from '../Files';
import type { Zip as Contract } from './types';

/** The module takes paths, not addresses. */
const toPath = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));

export const Zip: Contract = {
  async extract(zipUri, folderUri) {
    await Files.makeFolder(folderUri);
    // Entries that point out of the folder make it fail.
    await unzip(toPath(zipUri), toPath(folderUri));
  },
};
