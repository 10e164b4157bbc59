import type { GetBackAction } from './backKey.types';

const screens: GetBackAction[] = [];

let markedAddress = '';

const markHistory = () => {
  markedAddress = window.location.href;
  window.history.pushState({ isApp: true }, '');
};

// The button leaves our mark in the history: either the screen goes back and the mark returns, or the reader leaves.
const onBackButton = () => {
  // Another address is a link that somebody has opened in this page.
  if (window.location.href !== markedAddress) {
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
    window.addEventListener('popstate', onBackButton);
    if (!(window.history.state as { isApp?: boolean } | null)?.isApp) markHistory();
  }
  screens.push(getAction);
  return () => {
    screens.splice(screens.indexOf(getAction), 1);
    if (screens.length === 0) window.removeEventListener('popstate', onBackButton);
  };
};
