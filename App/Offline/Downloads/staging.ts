import { Files } from 'App/Platform/Files';
import { Locks } from 'App/Platform/Locks';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { exclusively } from 'App/Utils/Device/exclusively';
import { toFileUri } from 'App/Utils/Device/FileNames';

import { getPackagesFolder, getStagingFolder } from './fileLayout';
import { removeUnusedFiles } from './unusedFiles';

// A package takes the place of its older copy only when it is whole. Its stage is a folder of its own:
//   package.zip   as it has come
//   new/          unpacked
//   old/          the older copy, while the two change places; "new" is gone once they have

/** For whoever changes downloaded files together with the rows that name them. It comes before `withProgress`. */
export const withContent = <Result>(work: () => Promise<Result>) => exclusively('content', work);

const toLockName = (stageName: string) => `stage ${stageName}`;

/** File by file, since in the browser a folder moves that way and may have been half way. */
const moveInto = async (fromUri: string, toUri: string): Promise<void> => {
  for (const { uri, name, isFolder } of await Files.list(fromUri))
    await (isFolder ? moveInto : Files.move)(uri, `${toUri}/${encodeURIComponent(name)}`);
};

/** Brings the older copy back if the change of places has not come to its end. */
const clearStage = async (originalDomain: string, stageUri: string) => {
  const old = `${stageUri}/old`;
  if ((await Files.exists(old)) && (await Files.exists(`${stageUri}/new`)))
    await moveInto(old, getPackagesFolder(originalDomain));
  await Files.remove(old);
  await Files.remove(stageUri);
};

interface Stage {
  zipUri: string;
  folderUri: string;
  /** Puts what has been unpacked at the package's own address. Call it within `withContent`. */
  replace: (packageUri: string) => Promise<void>;
}

/** Whatever the work leaves on its stage is deleted. */
export const withStage = <Result>(originalDomain: string, work: (stage: Stage) => Promise<Result>): Promise<Result> => {
  const name = generateUUID();
  const stageUri = toFileUri(getStagingFolder(originalDomain), name);
  const folderUri = `${stageUri}/new`;
  const replace = async (packageUri: string) => {
    const oldUri = `${stageUri}/old${packageUri.slice(getPackagesFolder(originalDomain).length)}`;
    if (await Files.exists(packageUri)) await Files.move(packageUri, oldUri);
    await Files.move(folderUri, packageUri);
  };
  return exclusively(toLockName(name), async () => {
    try {
      return await work({ zipUri: `${stageUri}/package.zip`, folderUri, replace });
    } finally {
      // What stays now goes at the next start.
      await withContent(() => clearStage(originalDomain, stageUri)).catch(() => undefined);
    }
  });
};

/** Clears what processes have left that ended in the middle of a download, and downloads whose rows could not be written. */
export const clearLeftovers = (originalDomain: string): Promise<void> =>
  withContent(async () => {
    const folder = getStagingFolder(originalDomain);
    for (const { uri, name } of (await Files.exists(folder)) ? await Files.list(folder) : [])
      if (!(await Locks.isHeld(toLockName(name)))) await clearStage(originalDomain, uri);
    await removeUnusedFiles(originalDomain);
  });
