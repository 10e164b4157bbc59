import { listContents, unzip } from 'react-native-zip-archive';

import { Files } from '../Files';
import { toPath } from '../shared/toPath';
import { checkEntryNames } from './entryNames';
import type { Zip as Contract } from './types';

export const Zip: Contract = {
  // No signal for the module: its cancel ends whichever archive it is working on, and that may be another download's.
  async extract(zipUri, folderUri) {
    checkEntryNames((await listContents(toPath(zipUri))).map(({ path }) => path));
    await Files.makeFolder(folderUri);
    await unzip(toPath(zipUri), toPath(folderUri));
  },
};
