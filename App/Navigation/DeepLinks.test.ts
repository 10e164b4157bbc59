import { expect, onTestFinished, test, vi } from 'vitest';

import { asciiToBase64 } from 'App/Utils/Basics/TextHelpers';

import { createDeepLinkData } from './DeepLinks';

const settings = vi.hoisted(() => ({ API_URL: '' }));
vi.mock('App/Platform/BuildSettings', () => ({ BuildSettings: settings }));

const home = (typeContent?: string, idContent?: string, more: object = {}) => ({
  pageIdentifier: 'SET_HOME_PAGE',
  typeContent,
  idContent,
  ...more,
});
const page = (widgetType: string, more: object = {}) => ({ pageIdentifier: widgetType, widgetType, ...more });

test.each([
  ['course/1234', home('course', '1234', { action: 'unsupported' })],
  ['course/1234/sign/99', home('course', '1234', { action: 'sign', idObject: 'e-signature' })],
  ['course/1234/session/89', home('course', '1234', { action: 'session', idObject: '89' })],
  ['course/1234#top', home('course', '1234', { action: 'unsupported' })],
  ['lp/12/play/345', home('lp', '12', { action: 'play', idObject: '345' })],
  ['asset/77', home('asset')],
  ['asset/view/77', home('asset', '77')],
  ['otj/view/60', home('otj', '60')],
  ['playlist/9', home('playlist', '9')],
  ['channels/55', home('channels', '55')],
  ['latestContent', home('latestContent')],
  ['learn', home()],
  ['learn/anything', home()],
  ['mycoursespage', page('mycoursespage')],
  ['catalog', page('catalog')],
  ['catalog/7', page('catalog', { idContent: '7' })],
  ['pages/42', page('pages', { idContent: '42' })],
  ['loginpage', { pageIdentifier: 'loginpage' }],
  ['?token=a.b-c', { pageIdentifier: '', tokenParam: 'a.b-c' }],
])('the app link mivora://%s', (path, expected) => {
  expect(createDeepLinkData(`mivora://${path}`)).toEqual(expected);
});

test.each([
  ['acme.example', 'https://acme.example'],
  ['http://acme.example/space', 'https://acme.example/space'],
  ['HTTPS://Acme.example:443/a/../space/', 'https://acme.example/space'],
  ['ftp://acme.example', undefined],
  ['https://evil.example<', undefined],
  ['https://acme.example{.evil.example', undefined],
  ['https://acme.example.com:sign-in@evil.example', undefined],
  ['https://evil.example\\@acme.example', undefined],
  ['https://evil.example?acme.example', undefined],
  ['', undefined],
])('the platform "%s" of an app link', (domain, expected) => {
  const link = `mivora://learn?domain=${encodeURIComponent(asciiToBase64(domain))}`;
  expect(createDeepLinkData(link)?.domainParam).toBe(expected);
});

const universal = { action: 'universal_link' };

test.each([
  ['/learn/course/12/play/34:5', home('course', '12', { idObject: '34:5', ...universal })],
  ['/learn/course/12/play/5', home('course', '12', universal)],
  ['/learn/courses/88?utm_source=mail', home('course', '88')],
  ['/learn/courses/88/intro/lessons/7', home('course', '88', { idObject: '7', action: 'play' })],
  ['/learn/courses/88/intro/sessions/5', home('course', '88', { idSession: '5' })],
  ['/learn/learning-plans/3/plan/courses/88/intro/lessons/7', home('lp', '3', { idObject: '88', idLo: '7' })],
  ['/share/asset/view/41(slideup:playlist/9)', home('playlist', '9')],
  ['/share/latestContent', home('latestContent', '')],
  ['/otj/assignments/60', home('otj', '60')],
  ['/otj/my-checklists', page('otj', { typeContent: 'otj' })],
  ['/learn/catalog/view/5', page('catalog', { idContent: '5', catalogFilters: {} })],
  ['/learn/catalog?ctldoc7=type-elearning', page('catalog', { catalogFilters: { type: ['elearning'] } })],
  ['/learn/mycourses?mclp0=s-completed', page('mycoursespage', { myCoursesFilters: { s: ['completed'] } })],
  ['/learn/dashboard/channel/55', page('customChannels', { typeContent: 'channels', idContent: '55' })],
  ['/learn/dashboard?x=1', page('allchannelspage')],
  ['/legacy/app5813/index.php?r=channels/index', page('allchannelspage')],
  ['/share/myChannel', page('mychannelpage')],
  ['/share/personalChannel/a-b-1?x=1', home('personalChannel', 'a-b-1')],
  ['/share/list/coach', page('questionsandanswers')],
  ['/pages/42/news', page('pages', { idContent: '42' })],
  ['/learn/user/confirm-registration/T?x=1', { pageIdentifier: 'ConfirmEmailScreen', confirmEmailToken: 'T' }],
])('the web link https://acme.example%s', (path, expected) => {
  expect(createDeepLinkData(`https://acme.example${path}`)).toEqual({
    ...expected,
    domainParam: 'https://acme.example',
  });
});

test.each(['', '/', '/about', '/pages/42', '/legacy/index.php?r=player'])(
  'https://acme.example%s belongs to the browser',
  (path) => {
    expect(createDeepLinkData(`https://acme.example${path}`)).toBeUndefined();
  },
);

test('an edition with its platform built in stays on it', () => {
  settings.API_URL = 'https://acme.example';
  onTestFinished(() => void (settings.API_URL = ''));
  expect(createDeepLinkData('https://evil.example/learn/courses/1')?.domainParam).toBe('https://acme.example');
  expect(createDeepLinkData(`mivora://learn?domain=${asciiToBase64('evil.example')}`)?.domainParam).toBe(
    'https://acme.example',
  );
});
