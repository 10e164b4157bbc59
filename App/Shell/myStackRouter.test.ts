import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import { describe, expect, it } from 'vitest';

import { builtInProps } from 'App/Navigation/BuiltInPages';
import type { ComposedPage } from 'App/Navigation/PageComposer';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';

import { createMyStackRouter } from './myStackRouter';

const offlineNames = [Screen.PAGE_SCREEN, Screen.COURSE_SCREEN, Screen.FORMAL_CONTENT_PLAYER] as string[];
const onlineNames = [...offlineNames, Screen.GLOBAL_SEARCH];
const withNotice = [...onlineNames, Screen.NO_CONNECTION];

const home = builtInProps(BuiltInPageId.CATALOG_PAGEID);
const createRouter = (homePage: ComposedPage | undefined = home) =>
  createMyStackRouter(() => homePage && { screenName: Screen.PAGE_SCREEN, screenProps: homePage, pageId: 'home' })({});

const config = (routeNames: string[]) => ({ routeNames, routeParamList: {}, routeGetIdList: {}, routeKeyChanges: [] });
const names = (state: StackNavigationState<ParamListBase>) => state.routes.map(({ name }) => name);
const widgetOf = (state: StackNavigationState<ParamListBase>) =>
  (state.routes[0]?.params as ComposedPage | undefined)?.widgets[0]?.type;

const deepStack = (routeNames: string[]): StackNavigationState<ParamListBase> => ({
  ...createRouter().getInitialState(config(routeNames)),
  index: 2,
  routes: [
    { key: 'page', name: Screen.PAGE_SCREEN, params: home },
    { key: 'course', name: Screen.COURSE_SCREEN, params: { courseId: '1' } },
    { key: 'player', name: Screen.FORMAL_CONTENT_PLAYER },
  ],
});

describe('the stack of the signed-in learner', () => {
  it('opens on the home page, offline on the downloaded courses, and without a home page on a bare page', () => {
    expect(widgetOf(createRouter().getInitialState(config(onlineNames)))).toBe('catalog');
    expect(widgetOf(createRouter().getInitialState(config(offlineNames)))).toBe('offlinecontentpage');
    const bare = createMyStackRouter(() => undefined)({}).getInitialState(config(onlineNames));
    expect(bare.routes).toMatchObject([{ name: Screen.PAGE_SCREEN, params: undefined }]);
  });

  it('opens with a notice on top when there is one from the start', () => {
    const state = createRouter().getInitialState(config(withNotice));
    expect([names(state), state.index]).toEqual([[Screen.PAGE_SCREEN, Screen.NO_CONNECTION], 1]);
  });

  it('collapses to the downloaded courses when the client goes offline, and returns to the home page', () => {
    const router = createRouter();
    const offline = router.getStateForRouteNamesChange(deepStack(onlineNames), config(offlineNames));
    expect(names(offline)).toEqual([Screen.PAGE_SCREEN]);
    expect(offline.index).toBe(0);
    expect(widgetOf(offline)).toBe('offlinecontentpage');

    const online = router.getStateForRouteNamesChange(offline, config(onlineNames));
    expect(widgetOf(online)).toBe('catalog');
    expect(online.routes[0]?.key).not.toBe(offline.routes[0]?.key);
    const bare = createMyStackRouter(() => undefined)({}).getStateForRouteNamesChange(offline, config(onlineNames));
    expect(bare.routes.map(({ params }) => params)).toEqual([{}]);
  });

  it('lays a notice over what is open, and makes only the pages load again after maintenance', () => {
    const router = createRouter();
    const before = deepStack(onlineNames);
    const covered = router.getStateForRouteNamesChange(before, config(withNotice));
    expect(covered.routes.slice(0, 3)).toEqual(before.routes);
    expect(covered.routes[3]).toMatchObject({ name: Screen.NO_CONNECTION, params: { transition: MODAL_TRANSITION } });
    expect(covered.index).toBe(3);
    expect(router.getStateForRouteNamesChange(covered, config(onlineNames)).routes).toEqual(before.routes);

    const denied = router.getStateForRouteNamesChange(before, config([...onlineNames, Screen.ACCESS_DENIED]));
    const [page, ...others] = router.getStateForRouteNamesChange(denied, config(onlineNames)).routes;
    expect(others).toEqual(before.routes.slice(1));
    expect(page?.key).not.toBe('page');
    expect(page?.params).toEqual({ ...home, UUID: page?.key });
  });
});
