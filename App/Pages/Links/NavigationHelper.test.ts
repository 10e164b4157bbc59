import { afterEach, expect, onTestFinished, test, vi } from 'vitest';

import type { MenuItem } from 'App/Mappers/Session/records';
import { guardWork } from 'App/Navigation/unfinishedWork';
import type { ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { type LinkRequest, NavigationHelper } from './NavigationHelper';

const browser = vi.hoisted(() => ({ opened: [] as string[], isRefusing: false }));
vi.mock('App/Platform/AppLinks', () => ({
  AppLinks: {
    canOpen: async () => true,
    open: async (url: string) => {
      if (browser.isRefusing) throw new Error('Refused');
      browser.opened.push(url);
    },
  },
}));
afterEach(() => {
  browser.opened.length = 0;
  browser.isRefusing = false;
});

const academy: MenuItem = {
  id: '9',
  code: 'academy',
  label: 'Academy',
  route: '/pages/9/academy',
  icon: '',
  useBrowser: false,
};

interface PageParams {
  header: { title: string };
  pageType: string;
  pageId?: string;
  widgets: { type: string; props: object }[];
}

const isPage = (params: object): params is PageParams => 'widgets' in params;

/** A page's identity is new each time; its title, kind and widgets say which one it is. */
const describe = (params: object) =>
  isPage(params)
    ? [params.header.title, params.pageType, params.pageId, ...params.widgets.map(({ type, props }) => [type, props])]
    : params;

interface Action {
  type: string;
  payload: { name?: string; params?: object; routes?: { name: string; params: object }[] };
}

/** Follows the link and tells everything that has happened. */
const follow = async (destinationUrl: string, request: Partial<LinkRequest> = {}) => {
  const events: unknown[] = [];
  await NavigationHelper.openInternalOrExternalLink({
    navigationParams: {
      navigation: {
        dispatch: (action) => {
          const { type, payload } = action as Action;
          const { name, params = {} } = payload.routes?.[0] ?? payload;
          events.push([type, name, describe(params)]);
        },
      },
    },
    aliasDomain: 'https://acme.example',
    menuItems: [academy],
    setRootScreen: (_screen, pageId) => events.push(['ROOT', pageId]),
    offlineMode: false,
    showModalDialog: (params: ModalDialogParams) => events.push(['DIALOG', params.title]),
    hideModalDialog: () => undefined,
    openInANewTabWindow: true,
    destinationUrl,
    ...request,
  });
  return [...events, ...browser.opened.map((url) => ['BROWSER', url])];
};

const unsupported = [['DIALOG', 'Alert']];
const offline = [['DIALOG', 'Switch to Online Mode to Open Links']];
const course = (courseId: string, more: object = {}) => [['PUSH', 'CourseScreen', { courseId, ...more }]];
const plan = (learningPlanId: string, more: object = {}) => [
  ['PUSH', 'LearningPlanScreen', { learningPlanId, ...more }],
];
const root = (pageId: string, page: unknown[]) => [
  ['ROOT', pageId],
  ['RESET', 'PageScreen', page],
];

test.each([
  ['/learn/course/12/play/34:56/slug', course('12', { loId: '34:56' })],
  ['/learn/course/12/play/5', course('12')],
  ['/learn/course/view/webinar/88/intro', course('88')],
  ['learn/courses/12?tab=1', course('12')],
  ['/learn/courses/12/', course('12')],
  ['/learn/courses/12/intro/lessons/e-signature/sign', course('12', { loId: 'e-signature' })],
  ['/learn/courses/12/intro/lessons/7/first', course('12', { loId: '7' })],
  ['/learn/courses/12/intro/sessions/7#top', course('12', { sessionId: '7' })],
  ['/learn/lp/3/plan', plan('3')],
  ['learn/learning-plans/3', plan('3')],
  ['/learn/learning-plans/3/plan/courses/88', plan('3', { courseId: '88' })],
  ['/learn/learning-plans/3/plan/courses/88/intro/lessons/7', plan('3', { courseId: '88', loId: '7' })],
  ['/learn/learning-plans/3/plan/courses/88/intro/sessions/5', plan('3', { courseId: '88', sessionId: '5' })],
  ['/learn/learning-plans/3/plan/courses/88/intro/sign', plan('3', { courseId: '88', loId: 'e-signature' })],
  ['/share/asset/view/55', [['PUSH', 'AssetScreen', { assetId: '55' }]]],
  ['/share/asset/view/55(slideup:playlist/77)', [['PUSH', 'PlaylistScreen', { playlistId: '77' }]]],
  ['/otj/assignments/60', [['PUSH', 'ChecklistScreen', { checklistId: '60' }]]],
])('the content behind %s', async (link, expected) => {
  expect(await follow(link)).toEqual(expected);
});

const widget = (type: string, props: object) => [type, expect.objectContaining(props)];

test.each([
  [
    '/learn/catalog/view/3?ctldoc7=type-elearning',
    [
      [
        'PUSH',
        'PageScreen',
        [
          'Courses catalogs',
          'push',
          undefined,
          widget('catalog', { catalogsId: ['3'], initialFilters: { type: ['elearning'] } }),
        ],
      ],
    ],
  ],
  [
    '/share/latestContent',
    [
      [
        'PUSH',
        'PageScreen',
        ['Latest content for me', 'push', undefined, widget('customChannels', { isLatestContent: true })],
      ],
    ],
  ],
  [
    '/learn/dashboard/channel/55/',
    [['PUSH', 'PageScreen', [' ', 'push', undefined, widget('customChannels', { customChannelIds: ['55'] })]]],
  ],
  [
    '/share/personalChannel/a-b-1',
    [['PUSH', 'PageScreen', [' ', 'push', undefined, widget('mychannelpage', { userUUID: 'a-b-1' })]]],
  ],
  [
    '/learn/catalog?ctldoc7=type-elearning',
    root('CatalogPID', [
      'Courses catalogs',
      'root',
      undefined,
      widget('catalog', { initialFilters: { type: ['elearning'] } }),
    ]),
  ],
  [
    '/learn/mycourses?mclp0=s-completed',
    root('MyCourseAndLpPID', [
      expect.any(String),
      'root',
      undefined,
      widget('mycoursespage', { initialFilters: { s: ['completed'] } }),
    ]),
  ],
  [
    '/legacy/app5813/index.php?r=channels/index',
    root('AllChannelsPID', [expect.any(String), 'root', undefined, widget('allchannelspage', {})]),
  ],
  [
    '/share/list/coach',
    root('QuestionsAndAnswersPID', [expect.any(String), 'root', undefined, widget('questionsandanswers', {})]),
  ],
  ['/otj/my-checklists', root('OtjPID', [expect.any(String), 'root', undefined, widget('otj', {})])],
  ['/pages/9/welcome', root('9', ['Academy', 'root', '9'])],
  ['/pages/10/welcome', [['PUSH', 'PageScreen', ['', 'push', '10']]]],
  // What a mail programme adds changes nothing.
  [
    '/learn/dashboard/?utm_source=mail',
    root('AllChannelsPID', [expect.any(String), 'root', undefined, widget('allchannelspage', {})]),
  ],
])('the page behind %s', async (link, expected) => {
  expect(await follow(link)).toEqual(expected);
});

test.each([
  ['acme.example/learn/courses/12', course('12')],
  ['HTTPS://Acme.example/learn/courses/12', course('12')],
  ['https://acme.example/about', unsupported],
  ['https://learn.other.example/training', [['BROWSER', 'https://learn.other.example/training']]],
  [
    'https://acme.example.evil.example/learn/courses/12',
    [['BROWSER', 'https://acme.example.evil.example/learn/courses/12']],
  ],
  [
    'https://acme.example@evil.example/learn/courses/12',
    [['BROWSER', 'https://acme.example@evil.example/learn/courses/12']],
  ],
  ['mailto:ann@acme.example', [['BROWSER', 'mailto:ann@acme.example']]],
  ['tel:5551234', [['BROWSER', 'tel:5551234']]],
])('%s leads to the platform or out of it', async (link, expected) => {
  expect(await follow(link)).toEqual(expected);
});

test.each([
  ['javascript:alert(1)'],
  [' java\nscript:alert(1)'],
  ['\u0001javascript:alert(1)'],
  ['mivora://preloginpage?domain=ZXZpbC5leGFtcGxl'],
  ['file:///etc/passwd'],
  ['data:text/html,x'],
  ['intent://x#Intent;end'],
  ['#'],
  [''],
  ['/about'],
])('%j leads nowhere', async (link) => {
  expect(await follow(link)).toEqual(unsupported);
  expect(await follow(link, { openInANewTabWindow: false })).toEqual(unsupported);
});

test('a page that takes the place of all others asks whoever is writing, and content opens over the text', async () => {
  const ask = vi.fn();
  onTestFinished(guardWork(ask).end);
  expect(await follow('/learn/courses/12')).toEqual(course('12'));
  expect(ask).not.toHaveBeenCalled();
  expect(await follow('/learn/mycourses')).toEqual([]);
  expect(ask).toHaveBeenCalledOnce();
});

test('a space of the platform keeps to itself', async () => {
  const aliasDomain = 'https://acme.example/tenant';
  expect(await follow('acme.example/tenant/learn/course/5/tenant', { aliasDomain })).toEqual(course('5'));
  expect(await follow('https://acme.example/other/learn/courses/5', { aliasDomain })).toEqual(unsupported);
  expect(await follow('/learn/course/5', { aliasDomain })).toEqual(course('5'));
});

test('outside pages open in the web view or the browser, and offline only in the browser', async () => {
  const url = 'https://other.example/x';
  const webView = { transition: 'modalTransition', title: ' ', url, showFooter: true };
  expect(await follow(url, { openInANewTabWindow: false })).toEqual([['NAVIGATE', 'WebViewScreen', webView]]);
  expect(await follow(url, { openInANewTabWindow: false, offlineMode: true })).toEqual(offline);
  expect(await follow('/learn/course/5', { offlineMode: true })).toEqual(offline);
  browser.isRefusing = true;
  expect(await follow(url)).toEqual(unsupported);
  expect(await follow(url, { offlineMode: true })).toEqual(offline);
});

test.each([
  [
    { type: 'generic_lo', parentId: '12', parentCourseType: 'webinar' },
    ['CourseScreen', { courseId: '12', loId: '7' }],
  ],
  [{ type: 'learning_plan', courseType: 'learning_plan' }, ['LearningPlanScreen', { learningPlanId: '7' }]],
  [{ type: 'asset' }, ['AssetScreen', { assetId: '7' }]],
  [{ type: 'asset', isPlaylist: true }, ['PlaylistScreen', { playlistId: '7' }]],
  [{ type: 'generic_lo' }, undefined],
] as const)('search result %j', (result, expected) => {
  const opened: unknown[] = [];
  const navigation = { dispatch: (action: unknown) => void opened.push(action) };
  for (const replace of [false, true])
    NavigationHelper.onPressResult({ navigation }, { id: '7', isPlaylist: false, ...result }, replace);
  const payload = expected && expect.objectContaining({ name: expected[0], params: expected[1] });
  expect(opened).toEqual(
    expected
      ? [expect.objectContaining({ type: 'NAVIGATE', payload }), expect.objectContaining({ type: 'REPLACE', payload })]
      : [],
  );
});
