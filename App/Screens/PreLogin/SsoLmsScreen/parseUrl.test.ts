import { expect, test } from 'vitest';

import { parseUrl } from './parseUrl';

const platform = ['https://academy.example.com/lms/index.php?r=sso/openid', 'learn.example.com', undefined];
const tokenAnswer = encodeURIComponent(JSON.stringify({ token: { access_token: 'a+b', id_user: 12 } }));

test.each([
  [
    'pieces, decoded once',
    'https://academy.example.com/done;id_user=12;access_token=a%252Bb',
    { login: { userId: '12', accessToken: 'a%2Bb' } },
  ],
  ['a refusal with its reason', 'https://academy.example.com/done;error=Not%20here', { error: 'Not here' }],
  ['a refusal without a reason', 'https://academy.example.com/done;error=', { error: '' }],
  [
    'an answer in the query',
    `https://learn.example.com/?oauth2_response=${tokenAnswer}`,
    { login: { userId: '12', accessToken: 'a+b' } },
  ],
  ['an answer that is none', 'https://learn.example.com/?oauth2_response=%7Boops', {}],
  [
    'a token in the query',
    'https://learn.example.com/?access_token=abc',
    { login: { userId: '', accessToken: 'abc' } },
  ],
  ["another service's token", `https://learn.example.com/?access_token=${'x'.repeat(256)}`, {}],
  ['a page on the way', 'https://learn.example.com/login', {}],
  ['a page of somebody else', 'https://elsewhere.example.com/done;access_token=abc', {}],
  ['a page without encryption', 'http://academy.example.com/done;access_token=abc', {}],
  [
    'an address inside the address',
    'https://academy.example.com/login?next=https%3A%2F%2Felsewhere.example.com;access_token=abc',
    {},
  ],
])('reads %s', (_, url, expected) => {
  expect(parseUrl(url, platform)).toEqual(expected);
});
