import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';

import * as JwtLoginApi from 'App/Api/JwtLoginApi';
import * as LoginApi from 'App/Api/LoginApi';
import * as PolicyApi from 'App/Api/PolicyApi';
import type { FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { MenuItem } from 'App/Mappers/Session/records';
import { createDeepLinkData } from 'App/Navigation/DeepLinks';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { guardWork } from 'App/Navigation/unfinishedWork';
import * as DbInsert from 'App/Offline/Database/DbInsert';
import type { SystemAlertContent } from 'App/Platform/SystemAlert/types';
import { asciiToBase64 } from 'App/Utils/Basics/TextHelpers';

import { setOfflineMode, updateFeatureToggles } from '../AppConfig/actions';
import type { StoreAction } from '../core/action';
import { taskRow } from '../core/taskRow';
import {
  getUserSuccess,
  logout,
  receiveNotificationOnBackground,
  receiveNotificationOnForeground,
  receiveNotificationOnInactive,
  refreshBootstrapAndSessionSuccess,
  setPostLoginStepsPassed,
  updateIsLoggedInFlag,
} from '../Session/actions';
import { receiveNotification } from '../Session/receiveNotification';
import { sessionTaskRows } from '../Session/sagas';
import { createTestStore, signIn, testBootstrap, testDomain, testUser } from '../testStore';
import { navigateToFinalDestination, type PageDestination } from './destinations';
import { openLink } from './followLink';

const alerts = vi.hoisted(() => [] as SystemAlertContent[]);
vi.mock('App/Platform/SystemAlert', () => ({
  SystemAlert: { show: (content: SystemAlertContent) => alerts.push(content) },
}));
beforeEach(() => {
  alerts.length = 0;
});

const OPEN = 'OPEN';
const open = (link: string) => ({ type: OPEN, payload: { link } }) as const;

const message = { data: { type: 'deeplink', url: 'https://learn.acme.example/learn/courses/1' } };

const withPlatform = (path: string, domain: string) => `mivora://${path}?domain=${asciiToBase64(domain)}`;

describe('a link asks before it changes session or platform', () => {
  const openRow = taskRow({
    on: OPEN,
    *run({ payload: { link } }: ReturnType<typeof open>) {
      yield* openLink(link);
    },
  });

  test.each([
    ['https://evil.example/learn/courses/1', 'evil.example'],
    ['https://acme.example/learn/courses/1', 'acme.example'],
    ['https://acme.example@evil.example/learn/courses/1', 'evil.example'],
    [`${withPlatform('learn', 'acme.example')}&token=x`, 'acme.example'],
    [withPlatform('preloginpage', 'acme.example'), 'acme.example'],
    ['mivora://loginpage', 'learn.acme.example'],
    ['https://acme.example/learn/user/confirm-registration/T', 'acme.example'],
  ])('%s', (link, host) => {
    const client = createTestStore([openRow]);
    signIn(client);
    const before = client.store.getState();
    client.store.dispatch(open(link));
    expect(alerts).toEqual([
      expect.objectContaining({ title: 'You will be logged out', message: `You are logging into ${host}` }),
    ]);
    alerts[0]?.buttons.find(({ text }) => text === 'Cancel')?.onPress?.();
    expect(client.store.getState()).toEqual(before);
    expect(client.actions).toEqual([open(link)]);
  });

  test.each([
    ['https://learn.acme.example/learn/courses/1'],
    ['https://LEARN.acme.example/learn/courses/1'],
    [withPlatform('course/1', 'http://learn.acme.example/space')],
    ['mivora://course/1'],
  ])('%s changes neither', (link) => {
    const client = createTestStore([openRow]);
    signIn(client);
    client.store.dispatch(updateIsLoggedInFlag(true));
    client.store.dispatch(open(link));
    expect(alerts).toEqual([]);
    expect(client.actions.map(({ type }) => type)).toContain('START_DEEP_LINK_PROCESS');
  });

  test('a link during the last steps of the sign-in waits for their end', () => {
    const client = createTestStore([openRow]);
    signIn(client);
    client.store.dispatch(open('mivora://course/1'));
    expect(client.actions.map(({ type }) => type)).toEqual([OPEN, 'START_DEEP_LINK_PROCESS']);
    expect(client.store.getState().appConfigReducer.deepLinkData?.idContent).toBe('1');
  });

  test('a link that is slow to open takes nobody out of a test', () => {
    const client = createTestStore(sessionTaskRows.filter(({ run }) => run === receiveNotification));
    signIn(client);
    client.store.dispatch(updateIsLoggedInFlag(true));
    client.store.dispatch(setPostLoginStepsPassed());
    client.store.dispatch(receiveNotificationOnBackground(message));
    onTestFinished(guardWork(() => expect.fail('She has asked for nothing')).end);
    client.store.dispatch(refreshBootstrapAndSessionSuccess(testBootstrap, {}, testUser));
    expect(client.store.getState().appConfigReducer.deepLinkData?.idContent).toBe('1');
    // Ends the flow that waits.
    client.store.dispatch(logout());
  });

  test.each([500, 503])('a link opens although the mandatory steps are answered with %d', async (status) => {
    vi.spyOn(PolicyApi, 'checkPolicy').mockRejectedValue({ response: { status } });
    vi.spyOn(StartupNavigatorHelper.getInstance(), 'isInCurrentStack').mockReturnValue(true);
    const client = createTestStore(sessionTaskRows.filter(({ run }) => run === receiveNotification));
    signIn(client);
    client.store.dispatch(updateIsLoggedInFlag(true));
    client.store.dispatch(receiveNotificationOnBackground(message));
    client.store.dispatch(refreshBootstrapAndSessionSuccess(testBootstrap, {}, testUser));
    await vi.waitFor(() => expect(client.store.getState().appConfigReducer.deepLinkData).toBeUndefined());
    vi.restoreAllMocks();
  });

  test('a token in a link comes to its end in offline mode too', async () => {
    vi.spyOn(StartupNavigatorHelper.getInstance(), 'isInCurrentStack').mockReturnValue(true);
    vi.spyOn(JwtLoginApi, 'loginWithJwt').mockResolvedValue({ userId: '7', accessToken: 'T' });
    vi.spyOn(LoginApi, 'getUserSession').mockResolvedValue(testUser);
    await DbInsert.setAlias({ aliasDomain: 'https://learn.acme.example', originalDomain: testDomain });
    await DbInsert.setLms({ originalDomain: testDomain, bootstrap: testBootstrap, featureToggles: [] });
    const onEnded = vi.fn();
    const { store } = createTestStore([
      ...sessionTaskRows,
      taskRow({
        on: OPEN,
        *run({ payload: { link } }: ReturnType<typeof open>) {
          onEnded(yield* openLink(link));
        },
      }),
    ]);
    store.dispatch(setOfflineMode());
    store.dispatch(open(`${withPlatform('course/1', 'learn.acme.example')}&token=x`));
    alerts[0]?.buttons.find(({ text }) => text === 'Confirm')?.onPress?.();
    await vi.waitFor(() => expect(onEnded).toHaveBeenCalledWith(true));
    vi.restoreAllMocks();
  });

  test('a token without a platform does nothing', () => {
    const client = createTestStore([openRow]);
    signIn(client);
    client.store.dispatch(open('mivora://course/1?token=x'));
    expect(alerts).toEqual([]);
    expect(client.actions.map(({ type }) => type)).toEqual([OPEN]);
  });
});

const menuItem = (route: string): MenuItem => ({
  id: route,
  code: '',
  label: route,
  route,
  icon: '',
  useBrowser: false,
});

const find = (path: string, menu: readonly string[], toggles: FeatureToggles = { CUSTOM_PAGES_ENABLED: 'true' }) => {
  let found: PageDestination | undefined;
  const row = taskRow({
    on: OPEN,
    *run({ payload: { link } }: ReturnType<typeof open>) {
      found = yield* navigateToFinalDestination(createDeepLinkData(link) ?? { pageIdentifier: '' });
    },
  });
  const client = createTestStore([row]);
  signIn(client);
  client.store.dispatch(updateFeatureToggles(toggles));
  client.store.dispatch(
    getUserSuccess({ ...testUser, menuItemsMobile: menu.map(menuItem), menuItems: menu.map(menuItem) }),
  );
  client.store.dispatch(open(path.startsWith('/') ? `https://acme.example${path}` : path));
  const { type, payload } = found?.subNavigationAction ?? {};
  return found && [found.selectedPage, type, payload];
};

const screen = (name: string, params: object) =>
  expect.objectContaining({ name, params: expect.objectContaining(params) });
const menu = ['/learn/mycourses', '/learn/catalog', '/pages/123/news'];

test.each([
  [
    '/learn/course/1/play/34:5',
    ['MyCourseAndLpPID', 'NAVIGATE', screen('CourseScreen', { courseId: '1', loId: '34:5' })],
  ],
  [
    '/learn/learning-plans/3/p/courses/88/c/lessons/7',
    ['MyCourseAndLpPID', 'NAVIGATE', screen('LearningPlanScreen', { learningPlanId: '3', courseId: '88', loId: '7' })],
  ],
  [
    'mivora://course/1/session/9',
    ['MyCourseAndLpPID', 'NAVIGATE', screen('CourseScreen', { courseId: '1', sessionId: '9', loId: undefined })],
  ],
  [
    'mivora://course/1/unheard-of/9',
    ['MyCourseAndLpPID', 'NAVIGATE', screen('CourseScreen', { courseId: '1', loId: undefined })],
  ],
  [
    'mivora://lp/3/session/88',
    ['MyCourseAndLpPID', 'NAVIGATE', screen('LearningPlanScreen', { learningPlanId: '3', courseId: '88' })],
  ],
  ['/learn/catalog', ['CatalogPID', undefined, undefined]],
  ['/learn/catalog/view/5', ['CatalogPID', 'PUSH', screen('PageScreen', { pageType: 'push' })]],
  ['/pages/123/news', ['123', undefined, undefined]],
  ['/pages/9/other', ['MyCourseAndLpPID', 'PUSH', screen('PageScreen', { pageId: '9', pageType: 'push' })]],
  ['/otj/my-checklists', ['MyCourseAndLpPID', 'PUSH', screen('PageScreen', { pageType: 'push' })]],
  ['/share/personalChannel/a-b', ['MyCourseAndLpPID', 'PUSH', screen('PageScreen', { pageType: 'push' })]],
  ['/share/myChannel', undefined],
])('%s leads a signed-in learner to the right place', (path, expected) => {
  expect(find(path, menu)).toEqual(expected);
});

test('without custom pages only the old menu counts', () => {
  expect(find('/pages/123/news', menu, {})).toBeUndefined();
  expect(find('/share/list/coach', ['/share/list/coach'], {})).toBeUndefined();
  expect(find('/learn/mycourses', [], {})).toEqual(['MyCourseAndLpPID', undefined, undefined]);
});

const isFollowedAfter = (...actions: StoreAction[]) => {
  const client = createTestStore(sessionTaskRows.filter(({ run }) => run === receiveNotification));
  signIn(client);
  for (const action of actions) client.store.dispatch(action);
  // Ends the link's task: the next one waits for that.
  client.store.dispatch(logout());
  return client.actions.some(({ type }) => type === 'START_DEEP_LINK_PROCESS');
};

const isSending = () => true;

describe('the link of a push message', () => {
  test.each([
    ['that was tapped', true, [receiveNotificationOnBackground(message)]],
    ['that was tapped and names nothing', false, [receiveNotificationOnBackground({ data: { type: 'deeplink' } })]],
    ['that came while the client was in use', false, [receiveNotificationOnForeground(message)]],
    ['that launched the client, before its home page', false, [receiveNotificationOnInactive(message)]],
    ['that launched the client', true, [receiveNotificationOnInactive(message), updateIsLoggedInFlag(true)]],
    [
      'that launched the client, after a logout',
      false,
      [receiveNotificationOnInactive(message), logout(), updateIsLoggedInFlag(true)],
    ],
  ])('%s is followed: %s', (_when, isFollowed, actions) => {
    expect(isFollowedAfter(...actions)).toBe(isFollowed);
  });

  test.each([
    ['https://elsewhere.example/news', 0, []],
    ['mivora://loginpage', 0, []],
    ['mivora://course/1', 0, [updateIsLoggedInFlag(true), setOfflineMode()]],
    ['mivora://course/1', 1, []],
  ])('%s asks a learner in a test %i times whether to leave it', (url, times, actions) => {
    const ask = vi.fn();
    onTestFinished(guardWork(ask).end);
    onTestFinished(guardWork(() => expect.fail('What is being sent arrives all the same'), isSending).end);
    isFollowedAfter(...actions, receiveNotificationOnBackground({ data: { type: 'deeplink', url } }));
    expect(ask).toHaveBeenCalledTimes(times);
  });

  test('that is tapped again on a slow platform asks once', async () => {
    const client = createTestStore(sessionTaskRows.filter(({ run }) => run === receiveNotification));
    signIn(client);
    client.store.dispatch(updateIsLoggedInFlag(true));
    const ask = vi.fn((leave: () => void) => leave());
    onTestFinished(guardWork(ask).end);
    client.store.dispatch(receiveNotificationOnBackground(message));
    await vi.waitFor(() => expect(client.store.getState().appConfigReducer.deepLinkData).toBeDefined());
    client.store.dispatch(receiveNotificationOnBackground(message));
    expect(ask).toHaveBeenCalledOnce();
    client.store.dispatch(logout());
  });
});
