import { fileTree, openBlob, toTreePath } from '../shared/webFolders';
import { checkEntryNames } from './entryNames';
import type { Zip as Contract } from './types';

/** Archives from Windows may separate by backslashes, and some tools begin every name with "./". */
const toPath = (name: string) =>
  name
    .split(/[/\\]/)
    .filter((step) => step !== '.')
    .join('/');

export const Zip: Contract = {
  async extract(zipUri, folderUri, signal) {
    // This build has no code of its own for inflating: the browser does it, a piece at a time.
    const { BlobReader, ZipReader } = await import('@zip.js/zip.js/lib/zip-core-custom.js');
    const reader = new ZipReader(new BlobReader(await openBlob(zipUri)), { useWebWorkers: false, checkCrc32: true });
    // Names are held to the one rule that phones have too.
    const entries = await reader.getEntries({ filenameValidation: 'tolerant' });
    checkEntryNames(entries.map(({ filename }) => filename));

    const folder = toTreePath(folderUri);
    await fileTree.makeFolder(folder);
    for (const entry of entries.filter(({ symlink }) => !symlink)) {
      signal?.throwIfAborted();
      const path = `${folder}/${toPath(entry.filename)}`;
      if (entry.directory || path.endsWith('/')) {
        await fileTree.makeFolder(path);
        continue;
      }
      await fileTree.writeFile(path, (file) => entry.getData(file, { signal }));
    }
  },
};
