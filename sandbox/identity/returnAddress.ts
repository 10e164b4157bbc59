import type { IncomingHttpHeaders } from 'node:http';

const COOKIE = 'client';

/**
 * A sign-in page ends on an address of the app, which a browser cannot open: there the client waits for a page of its
 * own. Only a browser names the page that opened the window, so that tells the two apart, and where the client is.
 */
export const rememberClient = ({ referer }: IncomingHttpHeaders): Record<string, string> => ({
  'Set-Cookie': referer
    ? `${COOKIE}=${encodeURIComponent(new URL(referer).origin)}; Path=/`
    : `${COOKIE}=; Path=/; Max-Age=0`,
});

export const getReturnAddress = ({ cookie = '' }: IncomingHttpHeaders, appAddress: string): string => {
  const origin = new RegExp(`(?:^|; )${COOKIE}=([^;]+)`).exec(cookie)?.[1];
  return origin ? `${decodeURIComponent(origin)}/sign-in-return` : appAddress;
};
