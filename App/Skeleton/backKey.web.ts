import { answerBackKey } from 'App/Components/Overlays/Overlay/openOverlays';

import type { GetBackAction } from './backKey.types';

const screens: GetBackAction[] = [];
let markedAddress = '';

/** A mark on top of the page's history: the back button takes it away instead of leaving. */
const markHistory = () => {
  markedAddress = window.location.href;
  window.history.pushState({ isApp: true }, '');
};

const onHistoryMove = () => {
  // Another fragment is a link that is being followed, not the button; its own entry serves as the mark.
  if (window.location.href !== markedAddress) return;
  if (answerBackKey()) {
    markHistory();
    return;
  }
  const action = screens.at(-1)?.();
  if (!action) {
    window.history.back();
    return;
  }
  markHistory();
  action();
};

/** The browser's back button does what a phone's back key does. */
export const listenToBackKey = (getAction: GetBackAction): (() => void) => {
  if (screens.length === 0) {
    window.addEventListener('popstate', onHistoryMove);
    if (markedAddress === '') markHistory();
  }
  screens.push(getAction);
  return () => {
    screens.splice(screens.indexOf(getAction), 1);
    if (screens.length === 0) window.removeEventListener('popstate', onHistoryMove);
  };
};
