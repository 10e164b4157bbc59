import { fileTree, toTreePath } from 'App/Platform/shared/webFolders';

// A second origin holds the three files of `site/`. Its service worker asks a hidden frame there, the relay, for each
// file of a package, and the relay asks this page, which has the downloads.
import { BuildSettings } from '../BuildSettings';
import { FacilityUnavailableError } from '../shared/PlatformErrors';
import { createVisitName, FOLDER_PATH } from './paths';
import type { PackageServer as Contract, PackageToServe } from './types';
import { answerRequest, type FileRequest } from './webAnswers';

const START_MS = 15_000;

/** The setting may lead on by a redirection, which cannot be followed without a connection. */
const getMemoryKey = () => `packageServer ${BuildSettings.PACKAGE_SERVER_URL}`;
const getConfiguredHome = () => BuildSettings.PACKAGE_SERVER_URL.replace(/\/*$/, '/');

const reply = async (content: PackageToServe, { data, ports: [port] }: MessageEvent<FileRequest>) =>
  port?.postMessage(await answerRequest(content, data).catch(() => ({ status: 404 })));

/** Resolves when the worker runs, to the address at which the relay has arrived. */
const openRelay = (home: string, visit: string, content?: PackageToServe) =>
  new Promise<{ home: string; relay: Window | null; close: () => void }>((resolve, reject) => {
    const frame = Object.assign(document.createElement('iframe'), { hidden: true, src: `${home}?visit=${visit}` });
    frame.setAttribute('sandbox', 'allow-scripts allow-same-origin');
    let relayOrigin: string | undefined;
    const close = () => {
      clearTimeout(timer);
      window.removeEventListener('message', receive);
      frame.remove();
    };
    const fail = () => {
      close();
      reject(new FacilityUnavailableError('The package server'));
    };
    const timer = setTimeout(fail, START_MS);
    const receive = (event: MessageEvent) => {
      if (event.source !== frame.contentWindow) return;
      if (relayOrigin) return void (content && event.origin === relayOrigin && reply(content, event));
      // On the client's own origin a package would read the learner's token.
      if (typeof event.data?.readyAt !== 'string' || event.origin === location.origin) return fail();
      relayOrigin = event.origin;
      clearTimeout(timer);
      resolve({ home: relayOrigin + event.data.readyAt, relay: frame.contentWindow, close });
    };
    window.addEventListener('message', receive);
    document.body.append(frame);
  });

/** A page may wait for such a file in the middle of a script. */
const isText = (name: string) => /\.(?:xml|xslt?|json|txt|csv|html?|js|css)$/i.test(name);

const requireSecondOrigin = () => {
  if (!BuildSettings.PACKAGE_SERVER_URL) throw new FacilityUnavailableError('The package server');
};

export const PackageServer: Contract = {
  async prepare() {
    requireSecondOrigin();
    const { home, close } = await openRelay(getConfiguredHome(), '');
    close();
    localStorage.setItem(getMemoryKey(), home);
  },
  async open(content) {
    requireSecondOrigin();
    const visit = createVisitName();
    const texts = fileTree.findFiles(toTreePath(content.folderUri), isText);
    const { home, relay, close } = await openRelay(
      localStorage.getItem(getMemoryKey()) ?? getConfiguredHome(),
      visit,
      content,
    );
    const pagesUrl = `${home}${visit}/`;
    const folderUrl = pagesUrl + FOLDER_PATH;
    const { origin, pathname } = new URL(folderUrl);
    const files = [...(await texts)].map(([path, text]) => [toTreePath(pathname) + path, text] as const);
    relay?.postMessage({ files: new Map(files) }, origin);
    return { pagesUrl, folderUrl, close };
  },
};
