import type { NavigationState } from '@react-navigation/native';
import { beforeEach, describe, expect, it, vi } from 'vitest';

import { builtInProps } from './BuiltInPages';
import { BuiltInPageId, Screen, StackName } from './Screens';
import { goToPreloginScreen, type RootNavigation, StartupNavigatorHelper } from './StartupNavigatorHelper';

const resetRoot = vi.fn<(state?: unknown) => void>();

const mount = (stack: string, routeNames: string[], history: string[]) => {
  const routes = history.map((name) => ({ name, key: name }));
  const child = { type: 'stack', key: 'child', stale: false, routeNames, routes, index: routes.length - 1 };
  const root = {
    type: 'stack',
    key: 'root',
    stale: false,
    routeNames: [stack],
    index: 0,
    routes: [{ name: stack, key: stack, state: child }],
  } as unknown as NavigationState;
  const navigation = { getRootState: () => root, resetRoot, dispatch: () => undefined } as unknown as RootNavigation;
  StartupNavigatorHelper.init(
    navigation,
    () => undefined,
    () => undefined,
  );
};

const getNewStack = () => {
  const state = resetRoot.mock.lastCall?.[0] as NavigationState | undefined;
  return state?.routes[0]?.state;
};

beforeEach(() => resetRoot.mockClear());

describe('navigation of the start-up tasks', () => {
  it('leaves the page alone on the stack', () => {
    mount(StackName.PAGE_STACK, [Screen.PAGE_SCREEN, Screen.COURSE_SCREEN], [Screen.PAGE_SCREEN, Screen.COURSE_SCREEN]);
    const params = builtInProps(BuiltInPageId.CATALOG_PAGEID);
    StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.PAGE_SCREEN, params });
    expect(getNewStack()).toMatchObject({ index: 0, routes: [{ name: Screen.PAGE_SCREEN, params }] });
    expect(getNewStack()?.routes).toHaveLength(1);
  });

  it('returns without animation to a screen in the history, and adds one that is not', () => {
    const names = [Screen.PRE_LOGIN, Screen.LOGIN, Screen.MULTI_DOMAIN_SELECTOR];
    mount(StackName.ON_BOARDING_STACK, names, names);
    StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.LOGIN, params: {} });
    expect(getNewStack()).toMatchObject({
      index: 1,
      routes: [{ name: Screen.PRE_LOGIN }, { name: Screen.LOGIN, params: { animationEnabled: false } }],
    });

    mount(StackName.ON_BOARDING_STACK, names, [Screen.PRE_LOGIN]);
    StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.LOGIN, params: {} });
    expect(getNewStack()?.routes.at(-1)).toMatchObject({ name: Screen.LOGIN, params: {} });
    expect(getNewStack()?.index).toBe(1);
  });

  it('changes nothing when the mounted stack has no such screen', () => {
    mount(StackName.ON_BOARDING_STACK, [Screen.LOGIN], [Screen.LOGIN]);
    goToPreloginScreen();
    expect(resetRoot).not.toHaveBeenCalled();
  });
});
