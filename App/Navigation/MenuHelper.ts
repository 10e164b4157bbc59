import { t } from 'App/I18n/i18n';
import type { MenuItem } from 'App/Mappers/Session/records';
import { type FeatureToggleMap, RemoteConfig } from 'App/Platform/RemoteConfig';
import type { GlyphName } from 'App/Theme/Icons';
import { getOwn } from 'App/Utils/Basics/getOwn';

import { builtInProps, screenFromHomePage } from './BuiltInPages';
import { type ComposedPage, PageComposerHeaderType, PageType, pageComposer } from './PageComposer';
import { BuiltInPageId, Screen } from './Screens';

// Routes by which the platform's menu names the pages that the client composes itself.
export const MY_COURSE_AND_LP_ROUTE_IDENTIFIER = '/learn/mycourses';
export const ALL_CHANNELS_ROUTE_IDENTIFER = '/legacy/app5813/index.php?r=channels/index';
/** Links only: no menu entry. */
export const DASHBOARD_ROUTE_IDENTIFIER = '/learn/dashboard';
export const MY_CHANNEL_ROUTE_IDENTIFER = '/share/myChannel';
export const COURSE_CATALOG_ROUTE_IDENTIFER = '/learn/catalog';
export const QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER = '/share/list/coach';
export const OTJ_ROUTE_IDENTIFIER = '/otj/my-checklists';
const EMPTY_PAGE_ROUTE_IDENTIFIER = 'EmptyPage';
export const CUSTOM_CHANNEL_FROM_DASHBOARD_ROUTE_IDENTIFIER_REGEX = /^\/learn\/dashboard\/channel\/\d+\/*$/i;

export interface ToggleOption {
  toggles: FeatureToggleMap;
}

/** An entry of the drawer, and a candidate for the home page. */
export interface PageMenuItem {
  label: string;
  icon: string;
  route: typeof Screen.PAGE_SCREEN;
  disabledOffline: boolean;
  screenProps: ComposedPage;
  pageId: string;
  /** An outside page, which opens in the device's browser when `useBrowser`. */
  url?: string;
  useBrowser?: boolean;
}

export interface HomePageData {
  screenName: typeof Screen.PAGE_SCREEN;
  screenProps: ComposedPage;
  pageId: string;
}

const builtInPageOfRoute: Record<string, BuiltInPageId> = {
  [ALL_CHANNELS_ROUTE_IDENTIFER]: BuiltInPageId.ALL_CHANNELS_PAGEID,
  [MY_COURSE_AND_LP_ROUTE_IDENTIFIER]: BuiltInPageId.MY_COURSE_AND_LP_PAGEID,
  [MY_CHANNEL_ROUTE_IDENTIFER]: BuiltInPageId.MY_CHANNEL_PAGEID,
  [COURSE_CATALOG_ROUTE_IDENTIFER]: BuiltInPageId.CATALOG_PAGEID,
  [QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER]: BuiltInPageId.QUESTIONS_AND_ANSWERS_PAGEID,
  [OTJ_ROUTE_IDENTIFIER]: BuiltInPageId.OTJ_PAGEID,
  [EMPTY_PAGE_ROUTE_IDENTIFIER]: BuiltInPageId.EMPTY_PAGEID,
};

/** The built-in page that a route of the platform names. */
export const findPageId = (route: string): BuiltInPageId | undefined =>
  getOwn(builtInPageOfRoute, route) ??
  (CUSTOM_CHANNEL_FROM_DASHBOARD_ROUTE_IDENTIFIER_REGEX.test(route) ? BuiltInPageId.KESTRUNE_PAGEID : undefined);

/** The drawer's entries for a built-in page: none, one, or two where followed channels stand beside all channels. */
export const getBuiltInMenuItems = (
  { route, label, icon }: Pick<MenuItem, 'route' | 'label' | 'icon'>,
  options: ToggleOption,
): PageMenuItem[] => {
  const pageId = findPageId(route);
  if (!pageId) return [];
  const toEntry = (id: BuiltInPageId, entryLabel: string): PageMenuItem => ({
    label: entryLabel,
    icon,
    route: Screen.PAGE_SCREEN,
    disabledOffline: id !== BuiltInPageId.EMPTY_PAGEID,
    screenProps: builtInProps(id),
    pageId: id,
  });
  const hasFollowedChannels =
    pageId === BuiltInPageId.ALL_CHANNELS_PAGEID && RemoteConfig.get('FOLLOWED_CHANNELS_ENABLED', options);
  return hasFollowedChannels
    ? [toEntry(pageId, label), toEntry(BuiltInPageId.FOLLOWED_CHANNELS_PAGEID, t('app5813.Followed Channels'))]
    : [toEntry(pageId, label)];
};

/** The drawer's entry for a page of the platform, whose widgets the page screen loads. */
export const getPageMenuItem = ({
  id,
  label,
  icon,
  url,
  useBrowser,
}: Pick<MenuItem, 'id' | 'label' | 'icon' | 'url' | 'useBrowser'>): PageMenuItem => ({
  label,
  icon,
  route: Screen.PAGE_SCREEN,
  disabledOffline: true,
  screenProps: {
    ...pageComposer({ type: PageComposerHeaderType.DEFAULT_HEADER, title: label }, [], PageType.ROOT),
    pageId: id,
  },
  pageId: id,
  ...(url && { url }),
  useBrowser,
});

/** The page to open after the sign-in; nothing when neither the menu nor the platform names one. */
export const getHomePageDataProps = (
  menu: readonly MenuItem[],
  homePageCode: string,
  options: ToggleOption,
): HomePageData | undefined => {
  if (!RemoteConfig.get('CUSTOM_PAGES_ENABLED', options)) {
    const home = screenFromHomePage(homePageCode);
    return home && { screenName: home.rootScreen, screenProps: home.props, pageId: home.selectedPage };
  }
  for (const item of menu) {
    if (item.url) continue;
    const entry = item.route.includes('/pages/') ? getPageMenuItem(item) : getBuiltInMenuItems(item, options)[0];
    if (entry) return { screenName: entry.route, screenProps: entry.screenProps, pageId: entry.pageId };
  }
  return undefined;
};

interface FabMenuItem {
  label: string;
  icon: GlyphName;
  onPress: () => void;
}

/** The actions of the floating button on pages. */
export const getFabMenu = (
  contribute: { isEnabled: boolean; onPressLink: () => void; onPressMedia: () => void },
  askTheExpert: { isEnabled: boolean; onPress: () => void },
): FabMenuItem[] => [
  ...(contribute.isEnabled
    ? ([
        { label: t('mobile.Share a link'), icon: 'link', onPress: contribute.onPressLink },
        { label: t('mobile.Share a photo/video'), icon: 'camera', onPress: contribute.onPressMedia },
      ] satisfies FabMenuItem[])
    : []),
  ...(askTheExpert.isEnabled
    ? ([
        { label: t('app5813.Ask the Expert'), icon: 'ask-expert', onPress: askTheExpert.onPress },
      ] satisfies FabMenuItem[])
    : []),
];
