// The page around a chapter, on phones as in browsers. `npm run launcher` makes one text of this and its imports.
import type { LauncherOrder, LauncherRequest } from '../messages';
import { createRuntime } from './api';
import { leavePage } from './frames.web';
import { takeOverLinks } from './links.web';

const parameters = new URLSearchParams(location.search);
const scoId = parameters.get('id_item') ?? '';
const frame = Object.assign(document.createElement('iframe'), { id: 'sco', allow: 'autoplay; fullscreen' });
let runtime: ReturnType<typeof createRuntime> | undefined;

const tell = (message: object) => {
  const text = JSON.stringify(message);
  const { ReactNativeWebView: phone } = window as { ReactNativeWebView?: { postMessage: (text: string) => void } };
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- the web view's bridge is no window
  if (phone) phone.postMessage(text);
  else parent.postMessage(text, '*');
};
const ask: (request: LauncherRequest) => void = tell;

/** Content looks for the interface in its first script, so that is there before the frame. */
const launch = ({ launchUrl, title, closeLabel, cmi }: LauncherOrder & { type: 'LAUNCH' }) => {
  runtime = createRuntime(parameters.get('scorm_version') ?? '', cmi, (request, record) =>
    ask({ request, scoId, cmi: record }),
  );
  Object.assign(window, runtime.interfaces);
  takeOverLinks({ closeLabel, tell, handsOverDocuments: true });
  document.title = title;
  // The first page gets the window of the empty frame, with all that has been put into it.
  document.body.append(Object.assign(frame, { title }));
  frame.src = launchUrl;
};

const unload = () => {
  runtime?.prepareToEnd?.();
  // What a popup still has to say goes through the chapter's own page.
  for (const popup of document.querySelectorAll<HTMLIFrameElement>('dialog iframe')) leavePage(popup);
  leavePage(frame);
};

const readOrder = (data: unknown): LauncherOrder | undefined => {
  try {
    return JSON.parse(data as string);
  } catch {
    return undefined;
  }
};

addEventListener('message', ({ source, data }) => {
  // A phone's messages have no sender; the content's own are none of our business.
  const order = source === null || (source === parent && parent !== window) ? readOrder(data) : undefined;
  if (order?.type === 'LAUNCH' && !runtime) launch(order);
  if (order?.type === 'BACKGROUND') runtime?.commitChanges?.();
  if (order?.type === 'UNLOAD') unload();
});
addEventListener('pagehide', () => runtime?.prepareToEnd?.());

ask({ request: 'LoadRemoteSco' });
