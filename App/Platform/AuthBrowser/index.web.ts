import { openReturnChannel } from 'App/Platform/shared/webSignInReturn';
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
    const returns = openReturnChannel();
    const popup = window.open(withReturnUrl(url, redirectUrl), 'zelmo-sign-in', WINDOW);
    if (!popup) throw new Error('The browser blocked the sign-in window');
    opened = popup;
    return new Promise((resolve) => {
      const end = (address: string | null) => {
        clearInterval(timer);
        returns.close();
        popup.close();
        resolve(address && address.replace(getReturnUrl(), redirectUrl));
      };
      const timer = setInterval(() => {
        const address = readAddress(popup);
        if (address.startsWith(getReturnUrl())) end(address);
        // So does the window of a provider that has cut the tie to ours look, but then the learner is still over there. Once
        // she is back, and not just passing by, its answer may be on the way.
        else if (popup.closed && document.hasFocus())
          setTimeout(() => {
            if (document.hasFocus()) end(null);
          }, POLL_INTERVAL);
      }, POLL_INTERVAL);
      returns.addEventListener('message', ({ data }: MessageEvent<string>) => end(data));
    });
  },
  getReturnUrl,
  close,
};
