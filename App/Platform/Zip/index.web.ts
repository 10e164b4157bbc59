import { unzip, type Unzipped } from 'fflate';

import { fileTree, openBlob, toTreePath } from '../shared/webFolders';
import type { Zip as Contract } from './types';

const unpack = (bytes: Uint8Array) =>
  new Promise<Unzipped>((resolve, reject) => {
    unzip(bytes, (error, entries) => (error ? reject(error) : resolve(entries)));
  });

const pointsOutside = (name: string) => /^[/\\]|(^|[/\\])\.\.([/\\]|$)/.test(name);

export const Zip: Contract = {
  async extract(zipUri, folderUri) {
    const entries = Object.entries(await unpack(new Uint8Array(await (await openBlob(zipUri)).arrayBuffer())));
    if (entries.some(([name]) => pointsOutside(name)))
      throw new Error('The archive holds a file that points out of its folder');
    const folder = toTreePath(folderUri);
    await fileTree.makeFolder(folder);
    for (const [name, content] of entries) {
      const path = `${folder}/${name}`;
      await (name.endsWith('/')
        ? fileTree.makeFolder(path)
        : fileTree.putFile(path, new Blob([new Uint8Array(content)])));
    }
  },
};
