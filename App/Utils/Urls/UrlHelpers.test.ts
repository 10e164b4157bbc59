import { describe, expect, it } from 'vitest';

import * as Urls from './UrlHelpers';

const helpers = { ...Urls };

/** Function, arguments, result. */
const cases: [keyof typeof helpers, unknown[], unknown][] = [
  ['buildUrlWithProtocol', ['acme.example'], 'https://acme.example'],
  ['buildUrlWithProtocol', ['//acme.example/a'], 'https://acme.example/a'],
  ['buildUrlWithProtocol', ['//localhost:8080/a'], 'http://localhost:8080/a'],
  ['buildUrlWithProtocol', ['file:///a'], 'file:///a'],
  ['buildUrlWithProtocol', ['data:image/png;base64,AA'], 'data:image/png;base64,AA'],
  ['buildUrlWithProtocol', [''], ''],
  ['buildUrlWithDomain', ['/public/a.png', 'acme.example/'], 'https://acme.example/public/a.png'],
  ['buildUrlWithDomain', ['a.png', 'http://acme.example'], 'https://acme.example/a.png'],
  ['buildUrlWithDomain', ['/a.png', 'http://localhost:81'], 'http://localhost:81/a.png'],
  ['fromHttpToHttps', ['HTTP://acme.example'], 'https://acme.example'],
  ['fromHttpToHttps', ['http://localhost.evil.example'], 'https://localhost.evil.example'],
  ['isSecureUrl', ['https://acme.example'], true],
  ['isSecureUrl', ['https://'], false],
  ['isSecureUrl', ['http://127.0.0.1:3000/x'], true],
  ['isSecureUrl', ['http://127.0.0.1.evil.example'], false],
  ['removeUrlScheme', ['http://a.example'], 'a.example'],
  ['removeUrlScheme', ['googledocs://a'], 'googledocs://a'],
  ['removeUrlProtocol', ['googledocs://a'], 'a'],
  ['removeTrailingSlashes', ['a//b///'], 'a//b'],
  ['getProperDomain', ['https://acme.example:81/a?b=https://other.example'], 'acme.example:81'],
  ['getProperDomain', ['https://acme.example@evil.example/'], 'evil.example'],
  ['getProperDomain', ['/learn/course'], undefined],
  ['getHost', ['ACME.example:443/a'], 'acme.example'],
  ['getHost', ['https://acme.example\\@evil.example'], 'acme.example'],
  ['getHost', [''], ''],
  ['getUrlPath', ['https://acme.example/a/b?c=/d'], '/a/b?c=/d'],
  ['getUrlPath', ['https://acme.example?c=/d'], ''],
  ['getUrlParamValue', ['open?domain=YWM%3D&token=a=b+c#x', 'domain'], 'YWM='],
  ['getUrlParamValue', ['open?domain=YWM%3D&token=a=b+c#x', 'token'], 'a=b+c'],
  ['getUrlParamValue', ['open?mydomain=1', 'domain'], ''],
  ['getUrlParamValue', ['open?a=%', 'a'], '%'],
  ['getUrlParam', ['https://a.example/?x=1&player=mobile#y', 'player'], '&player=mobile'],
  ['getUrlParam', ['https://a.example/?x=1', 'player'], ''],
  ['updateParam', [{ url: '', key: 'lang', value: 'en' }], '?lang=en'],
  ['updateParam', [{ url: '/a?lang=it&b=1#c', key: 'lang', value: 'en' }], '/a?lang=en&b=1#c'],
  ['updateParam', [{ url: '/a', key: 'q', value: 'a&b', encode: true }], '/a?q=a%26b'],
  [
    'getQueryStringFromUrl',
    ['https://a.example/?Policy=a~b_&Signature=x%2Fy=='],
    { Policy: 'a~b_', Signature: 'x%2Fy==' },
  ],
  ['getQueryStringFromUrl', ['https://a.example/'], {}],
  [
    'getUriWithCdnQs',
    [{ uri: 'https://a.example/i.png?w=1', cdnQs: { Signature: 'x%2Fy==' }, toggle: true }],
    'https://a.example/i.png?w=1&Signature=x%2Fy==',
  ],
  [
    'getUriWithCdnQs',
    [{ uri: 'https://a.example/i.png', cdnQs: { a: '1' }, toggle: false }],
    'https://a.example/i.png',
  ],
  [
    'sanitizedGoogleDriveLink',
    ['https://docs.google.com/document/d/1/edit?usp=sharing'],
    'https://docs.google.com/document/d/1/mobilebasic',
  ],
  [
    'sanitizedGoogleDriveLink',
    ['https://docs.google.com/document/d/1/pub'],
    'https://docs.google.com/document/d/1/pub',
  ],
  ['sanitizedGoogleDriveLink', ['https://example.org/documentation'], 'https://example.org/documentation'],
  ['sanitizeDomain', ['acme.example/', true], ['https://acme.example']],
  ['sanitizeDomain', [' http://acme.example ', true], ['https://acme.example']],
  [
    'sanitizeDomain',
    ['acme.example/sales/learn/mycourses?x=1', true],
    ['https://acme.example/sales/learn/mycourses', 'https://acme.example/sales', 'https://acme.example'],
  ],
  ['sanitizeDomain', ['localhost:3000', true], ['http://localhost:3000']],
  ['sanitizeDomain', ['acme.example:sign-in@evil.example', true], []],
  ['sanitizeDomain', ['https:', true], []],
  ['sanitizeDomain', ['', true], []],
];

describe('URL helpers', () => {
  it.each(cases)('%s(%j) gives %j', (name, args, result) => {
    const helper: unknown = helpers[name];
    expect(typeof helper === 'function' && helper(...args)).toEqual(result);
  });
});
