import { expect, test } from 'vitest';

import { signIfTrusted } from './CdnAccess';

const cdn = { cdnQs: { Signature: 's' }, toggle: true, hosts: ['learn.acme.example', 'cdn.example'] };

test.each([
  ['https://cdn.example/a.pdf?v=2#page=3', 'https://cdn.example/a.pdf?v=2&Signature=s#page=3'],
  ['https://LEARN.acme.example:443/a.pdf', 'https://LEARN.acme.example:443/a.pdf?Signature=s'],
  ['//cdn.example/a.pdf', '//cdn.example/a.pdf?Signature=s'],
])('%s gets the signed parameters', (uri, signed) => {
  expect(signIfTrusted(uri, cdn)).toBe(signed);
  expect(signIfTrusted(uri, { ...cdn, toggle: false })).toBe(uri);
});

test.each([
  'http://cdn.example/a.pdf',
  'https://cdn.example:8443/a.pdf',
  'https://cdn.example.evil.example/a.pdf',
  'https://evil.cdn.example/a.pdf',
  'https://cdn.example@evil.example/a.pdf',
  'https://evil.example\\@cdn.example/a.pdf',
  'https://evil.example/?from=https://cdn.example/',
  '',
])('"%s" does not', (uri) => {
  expect(signIfTrusted(uri, cdn)).toBe(uri);
});
