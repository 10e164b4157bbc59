import { openWindow } from 'App/Platform/shared/webWindows';

import type { AuthBrowser as Contract } from './types';

const POLL_INTERVAL = 300;
const WINDOW = 'popup,width=480,height=720';

let opened: Window | null = null;

/** Where the sign-in page comes back to: a page of this address, which we may read and close. */
const getReturnUrl = () => `${location.origin}/sign-in-return`;

/** Pages can't come back to an app's scheme in a browser, so its place in the query is taken by ours. */
const withReturnUrl = (url: string, redirectUrl: string) => {
  const address = new URL(url, location.href);
  // The platform names the page; a script in place of an address would run as ours.
  if (!/^https?:$/.test(address.protocol)) throw new Error('The sign-in page has no web address');
  for (const [name, value] of address.searchParams) {
    if (value.startsWith(redirectUrl)) address.searchParams.set(name, value.replace(redirectUrl, getReturnUrl()));
  }
  return address.href;
};

const readAddress = (popup: Window) => {
  try {
    return popup.location.href;
  } catch {
    return ''; // It shows a page of another address.
  }
};

const close = () => {
  opened?.close();
  opened = null;
};

export const AuthBrowser: Contract = {
  async open(url) {
    openWindow(url);
  },
  async authenticate(url, redirectUrl) {
    close();
    const popup = window.open(withReturnUrl(url, redirectUrl), 'zelmo-sign-in', WINDOW);
    if (!popup) throw new Error('The browser blocked the sign-in window');
    opened = popup;
    return new Promise((resolve) => {
      const timer = setInterval(() => {
        const address = readAddress(popup);
        const hasReturned = address.startsWith(getReturnUrl());
        if (!hasReturned && !popup.closed) return;
        clearInterval(timer);
        popup.close();
        resolve(hasReturned ? address.replace(getReturnUrl(), redirectUrl) : null);
      }, POLL_INTERVAL);
    });
  },
  getReturnUrl,
  close,
};
