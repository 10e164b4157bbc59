import StaticServer from '@dr.pogodin/react-native-static-server';
import { Platform } from 'react-native';

import { Files } from '../Files';
import { toPath } from '../shared/toPath';
import { createVisitName, FOLDER_PATH } from './paths';
import { getServerConfig } from './serverConfig';
import type { PackageServer as Contract, PackageToServe, ServedPackage } from './types';

/** iOS takes a sleeping app's sockets away. Until then the system's browser can still fetch a linked page. */
const IOS_BACKGROUND_MS = 3000;

let running: StaticServer | undefined;
let queue: Promise<unknown> = Promise.resolve();

/** The native side runs one server, and starts the next only when that one has ended. */
const inTurn = <Result>(step: () => Promise<Result>) => {
  const result = queue.then(step);
  queue = result.catch(() => undefined);
  return result;
};

const start = async ({ folderUri, pages }: PackageToServe): Promise<ServedPackage> => {
  await running?.stop();
  const home = `${Files.cacheFolder}/packageServer`;
  await Files.makeFolder(`${home}/root`);
  for (const [path, text] of Object.entries(pages)) await Files.writeText(`${home}/pages/${path}`, text);

  const visit = createVisitName();
  const server = new StaticServer({
    hostname: '127.0.0.1',
    fileDir: toPath(`${home}/root`),
    extraConfig: getServerConfig(visit, toPath(`${home}/pages`), toPath(folderUri)),
    stopInBackground: Platform.OS === 'ios' && IOS_BACKGROUND_MS,
  });
  running = server;
  const pagesUrl = `${await server.start()}/${visit}/`;
  return { pagesUrl, folderUrl: pagesUrl + FOLDER_PATH, close: () => void inTurn(() => server.stop()) };
};

export const PackageServer: Contract = {
  prepare: async () => undefined,
  open: (content) => inTurn(() => start(content)),
};
