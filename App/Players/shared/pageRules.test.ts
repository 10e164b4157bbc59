import { runInNewContext } from 'node:vm';

import { expect, it } from 'vitest';

import { getCookieScript, mayReceiveCookies, readNewWindowLink } from './pageRules';

const cdn = { cookies: { Policy: `a'"\\b`, Signature: 'c' }, hosts: ['acme.example', 'localhost:4004'] };

it.each([
  ['https://acme.example/player?id=1', true],
  ['http://localhost:4004/player', true],
  ['http://acme.example/player', false],
  ['https://acme.example.evil.example/', false],
  ['about:blank', false],
])('a page at %s gets the cookies: %s', (url, isTrusted) => {
  const written: string[] = [];
  const document = Object.defineProperty({}, 'cookie', {
    set(cookie: string) {
      written.push(cookie);
    },
  });
  runInNewContext(getCookieScript(cdn), { document, location: new URL(url) });
  expect(written).toEqual(isTrusted ? [`Policy=a'"\\b;path=/`, 'Signature=c;path=/'] : []);
  expect(mayReceiveCookies(url, cdn)).toBe(isTrusted);
});

const opening = (url: string, location?: string) =>
  JSON.stringify({ type: 'CLICK_WINDOW_OPEN_WITH_BLANK_TARGET', payload: { url, location } });
const page = 'https://acme.example/a/b/page?x=1/2';

it.each([
  ['{"type":"CLICK_TARGET_BLANK","payload":{"url":"https://other.example/"}}', 'https://other.example/'],
  [opening('mailto:ann@acme.example', page), 'mailto:ann@acme.example'],
  [opening('c', page), 'https://acme.example/a/b/c'],
  [opening('/docs/a.html', page), 'https://acme.example/docs/a.html'],
  [opening('//other.example/a', page), 'https://other.example/a'],
  [opening('https://other.example/'), undefined],
  ['{"type":"CLICK_TARGET_BLANK"}', undefined],
  ['{"type":"PLAYING","payload":{"url":"https://other.example/"}}', undefined],
  ['no JSON', undefined],
])('the message %s opens %s', (text, link) => {
  expect(readNewWindowLink(text)).toBe(link);
});
