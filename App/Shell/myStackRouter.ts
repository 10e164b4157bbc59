import {
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
} from '@react-navigation/native';

import { builtInProps } from 'App/Navigation/BuiltInPages';
import type { HomePageData } from 'App/Navigation/MenuHelper';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { generateScreenKey } from 'App/Utils/Basics/TextHelpers';

type State = StackNavigationState<ParamListBase>;
type Route = State['routes'][number];

/** Screens that come and go by themselves, over whatever is open. */
const NOTICES: readonly string[] = [Screen.NO_CONNECTION, Screen.ACCESS_DENIED];

const getRouteHasBeenAdded = (before: readonly string[], after: readonly string[]) => (name: string) =>
  !before.includes(name) && after.includes(name);

const getRouteHasBeenRemoved = (before: readonly string[], after: readonly string[]) => (name: string) =>
  before.includes(name) && !after.includes(name);

/** Global search is registered only while online. */
const isOffline = (routeNames: readonly string[]) => !routeNames.includes(Screen.GLOBAL_SEARCH);

const getOfflinePage = () => builtInProps(BuiltInPageId.OFFLINE_CONTENT_PAGEID);

const addRoute = (name: string, params: object): Route => ({ name, params, key: generateScreenKey(name) });

const addNotices = (names: readonly string[]) => names.map((name) => addRoute(name, { transition: MODAL_TRANSITION }));

const mapPages = (routes: readonly Route[], change: (page: Route) => Route) =>
  routes.map((route) => (route.name === Screen.PAGE_SCREEN ? change(route) : route));

/** A page with a new identity loads its widgets again. */
const renewPage = (page: Route): Route => {
  const key = generateScreenKey(page.name);
  return { ...page, key, params: { ...page.params, UUID: key } };
};

/** The routes that stay, after the set of screens has changed from `before` to `after`. */
const getNextRoutes = (
  routes: readonly Route[],
  before: readonly string[],
  after: readonly string[],
  getHomePage: () => HomePageData | undefined,
): readonly Route[] => {
  const isAdded = getRouteHasBeenAdded(before, after);
  const isRemoved = getRouteHasBeenRemoved(before, after);

  const newNotices = NOTICES.filter(isAdded);
  if (newNotices.length > 0) return [...routes, ...addNotices(newNotices)];
  if (isRemoved(Screen.GLOBAL_SEARCH)) return [addRoute(Screen.PAGE_SCREEN, getOfflinePage())];
  // What a lost connection has cost goes again by itself, and the lists stay where they are.
  if (isRemoved(Screen.NO_CONNECTION)) return routes;
  if (isRemoved(Screen.ACCESS_DENIED) && !isOffline(after)) return mapPages(routes, renewPage);

  // A bare page finds its own content.
  const page = isOffline(after) ? getOfflinePage() : (getHomePage()?.screenProps ?? {});
  return mapPages(routes, ({ name }) => addRoute(name, page));
};

/**
 * A stack that opens on the learner's home page, or offline on the downloaded courses, and follows the client as it
 * goes offline and back. `getHomePage` is asked whenever the stack starts or changes.
 */
export const createMyStackRouter = (getHomePage: () => HomePageData | undefined) => (options: StackRouterOptions) => {
  const router = StackRouter(options);
  return {
    ...router,

    getInitialState(config: Parameters<typeof router.getInitialState>[0]): State {
      const state = router.getInitialState(config);
      const page = isOffline(config.routeNames) ? getOfflinePage() : getHomePage()?.screenProps;
      const pages = page ? mapPages(state.routes, (route) => ({ ...route, params: page })) : state.routes;
      // What there is to say may have come up during the sign-in.
      const routes = [...pages, ...addNotices(NOTICES.filter((name) => config.routeNames.includes(name)))];
      return { ...state, routes, index: routes.length - 1 };
    },

    getStateForRouteNamesChange(state: State, config: Parameters<typeof router.getStateForRouteNamesChange>[1]): State {
      const next = router.getStateForRouteNamesChange(state, config);
      const routes = getNextRoutes(next.routes, state.routeNames, config.routeNames, getHomePage);
      return { ...next, routes: [...routes], index: routes.length - 1 };
    },
  };
};
