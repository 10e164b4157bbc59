import { expect, it } from 'vitest';

import { getSandbox, readDestination } from './webPage';

it.each([
  ['https://tool.example/launch', true],
  ['https://acme.example:8443/package', true],
  ['https://acme.example/files/package.html', false],
  ['HTTPS://ACME.example:443/files/package.html', false],
  ['https://tool.example@acme.example/', false],
  ['/files/package.html', false],
  ['blob:https://acme.example/1', false],
  ['javascript:parent.sessionStorage', false],
  [undefined, false],
])('foreign content at %s keeps its origin: %s', (uri, keepsOrigin) => {
  const getOwn = (isCourseContent: boolean) =>
    getSandbox(uri, 'https://acme.example', { isTrusted: false, isCourseContent });
  expect(getOwn(false)?.includes('allow-same-origin')).toBe(keepsOrigin);
  // Only there may a course lead its frames.
  expect(getOwn(true) === undefined).toBe(keepsOrigin);
});

it('foreign content cannot have the client send a form', () => {
  const message = { uri: 'https://acme.example/delete', form: { method: 'post', fields: [] } };
  expect(readDestination(message, false)).toEqual({ uri: message.uri });
  expect(readDestination(message, true)).toEqual(message);
});
