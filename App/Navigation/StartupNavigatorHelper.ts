import type { NavigationAction, NavigationContainerRef, NavigationState, PartialState } from '@react-navigation/native';

import { generateScreenKey } from 'App/Utils/Basics/TextHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import type { RouteInputs, RouteName } from './RouteInputs';
import { Screen } from './Screens';
import { MODAL_TRANSITION } from './ScreenTransitions';

/** A route with the inputs that belong to it. */
export type RouteRequest = { [Name in RouteName]: { name: Name; params?: RouteInputs[Name] } }[RouteName];

export type RootNavigation = Pick<NavigationContainerRef<RouteInputs>, 'getRootState' | 'resetRoot' | 'dispatch'>;

type ChildState = NavigationState | PartialState<NavigationState>;

/** A mandatory step gives way to whatever follows it: no back key leads to one that is over. */
const stepScreens = new Set<string>([
  Screen.WELCOME,
  Screen.POST_LOGIN_CHANGE_PASSWORD,
  Screen.ADDITIONAL_USER_FIELDS,
  Screen.POLICY,
  Screen.TERMS_AND_CONDITIONS,
  Screen.LOADER,
]);

const getChildState = (root: NavigationState | undefined): ChildState | undefined => root?.routes[0]?.state;

/** Lets tasks, which run outside every screen, move the learner and show or hide the start-up loader. */
export class StartupNavigatorHelper {
  private static instance: StartupNavigatorHelper | undefined;

  private navigation: RootNavigation | undefined;
  private startLoader: (() => void) | undefined;
  private stopLoader: (() => void) | undefined;
  private loadScreens: (() => Promise<void> | undefined) | undefined;

  static init(
    navigation: RootNavigation,
    startLoader: () => void,
    stopLoader: () => void,
    loadScreens?: () => Promise<void> | undefined,
  ): void {
    const helper = StartupNavigatorHelper.getInstance();
    helper.loadScreens = loadScreens;
    helper.navigation = navigation;
    helper.startLoader = startLoader;
    helper.stopLoader = stopLoader;
  }

  static getInstance(): StartupNavigatorHelper {
    StartupNavigatorHelper.instance ??= new StartupNavigatorHelper();
    return StartupNavigatorHelper.instance;
  }

  /** Whether the stack that is mounted now has this screen, in its history or not. */
  isInCurrentStack(request: RouteRequest): boolean {
    if (!this.navigation) {
      trackUserActivity('StartupNavigatorHelper_isInCurrentStack_navigationRef_is_undefined', { screen: request.name });
      return false;
    }
    return getChildState(this.navigation.getRootState())?.routeNames?.includes(request.name) ?? false;
  }

  /** Whether this screen is the one that the learner sees, or will see when the loader has gone. */
  isOnTop({ name }: RouteRequest): boolean {
    const child = getChildState(this.navigation?.getRootState());
    return child?.routes[child.index ?? child.routes.length - 1]?.name === name;
  }

  /** Whether nothing else lies in the learner's stack. */
  isAlone(request: RouteRequest): boolean {
    return getChildState(this.navigation?.getRootState())?.routes.length === 1 && this.isOnTop(request);
  }

  navigateTo(request: RouteRequest): void {
    const { name, params } = request;
    if (!this.navigation) {
      trackUserActivity('StartupNavigatorHelper_navigateTo_navigationRef_is_undefined', { screen: name });
      return;
    }
    const root = this.navigation.getRootState();
    const child = getChildState(root);
    const stackRoute = root?.routes[0];
    if (!stackRoute || !child || !this.isInCurrentStack(request)) {
      trackUserActivity('StartupNavigatorHelper_navigateTo_screen_is_not_in_the_stack', {
        screen: name,
        currentRootState: JSON.stringify(root?.routeNames),
      });
      return;
    }

    const position = child.routes.findIndex((route) => route.name === name);
    const isReturn = position >= 0;
    const history = isReturn ? child.routes.slice(0, position) : child.routes;
    const below = history.filter((route) => !stepScreens.has(route.name));
    const routes =
      name === Screen.PAGE_SCREEN
        ? [{ name, key: generateScreenKey(name), params }]
        : [
            ...below,
            {
              name,
              key: generateScreenKey(name),
              params: isReturn ? { ...params, animationEnabled: false } : params,
            },
          ];
    this.navigation.resetRoot({
      ...root,
      index: 0,
      routes: [{ ...stackRoute, state: { ...child, index: routes.length - 1, routes } as ChildState }],
    } as NavigationState);
  }

  dispatch(action: NavigationAction): void {
    if (!this.navigation) {
      trackUserActivity('StartupNavigatorHelper_navigateTo_navigationRef_is_undefined');
      return;
    }
    this.navigation.dispatch(action);
  }

  /** Starts the mounted stack again at its first screen. */
  popToTop(): void {
    if (!this.navigation) {
      trackUserActivity('NavigatorHelper_popToTop_navigationRef_is_undefined');
      return;
    }
    const last = this.navigation.getRootState()?.routes.at(-1);
    if (!last) return;
    const { name, params } = last;
    this.navigation.resetRoot({ index: 0, routes: [{ name, params, key: generateScreenKey(name) }] });
  }

  /** Ends when the signed-in learner's stack can be mounted, or cannot be had. */
  async loadLearnerScreens(): Promise<void> {
    await this.loadScreens?.();
  }

  startLottieAnimation(): void {
    this.startLoader?.();
  }

  stopLottieAnimation(): void {
    this.stopLoader?.();
  }
}

export const goToLoginScreen = () =>
  StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.LOGIN, params: {} });

export const goToPreloginScreen = () =>
  StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.PRE_LOGIN, params: {} });

export const goToChinesePolicyScreen = () =>
  StartupNavigatorHelper.getInstance().navigateTo({
    name: Screen.CHINESE_ENTRY,
    params: { transition: MODAL_TRANSITION },
  });
