import { openOtherApp } from 'App/Platform/shared/webLeaving';
import { openWindow } from 'App/Platform/shared/webWindows';

import type { AppLinks as Contract } from './types';

/** Addresses that leave the page; others, such as "javascript:", would run inside of it. */
const OPENABLE = /^(https?|mailto|tel|sms):/i;

/**
 * The page's own address is no link that opened the app; "#link=" lets one be tried in the browser. It leaves the address
 * when it is read: it may hold a token, and a reload would follow it again.
 */
const takeLink = () => {
  if (typeof location === 'undefined') return null;
  const link = new URLSearchParams(location.hash.slice(1)).get('link');
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  return link;
};

let launchLink: string | null = null;

export const AppLinks: Contract = {
  getInitialLink: async () => (launchLink ??= takeLink()),
  addListener(listener) {
    if (typeof window === 'undefined') return () => undefined;
    const notify = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    window.addEventListener('hashchange', notify);
    return () => window.removeEventListener('hashchange', notify);
  },
  canOpen: async (url) => OPENABLE.test(url),
  async open(url) {
    if (!OPENABLE.test(url)) throw new Error('The browser cannot open this address');
    if (/^http/i.test(url)) openWindow(url);
    else openOtherApp(url);
  },
};
