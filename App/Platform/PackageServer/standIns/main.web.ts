// In browsers this runs first in every page of a package, and makes up for what the phones' server does by itself.
// `npm run launcher` makes one text of this and its imports.
import { findRelay, hideWorker } from './relay.web';
import { keepUnload } from './unload.web';
import { answerWaitingRequests } from './waitingRequests.web';
import { serveWrittenFrames } from './writtenFrames.web';

const script = document.currentScript;
const markup = script?.outerHTML ?? '';
script?.remove();

hideWorker(window);
keepUnload();
const relay = findRelay();
if (relay) {
  answerWaitingRequests(relay);
  serveWrittenFrames(relay, markup);
}
