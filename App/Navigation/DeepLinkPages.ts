import type { MenuItem } from 'App/Mappers/Session/records';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { PAGE_DEEPLINK_IDENTIFIER, SET_HOME_PAGE } from 'App/Utils/Constants/links';
import { WidgetType } from 'App/Utils/Constants/pages';

import { builtInProps } from './BuiltInPages';
import type { DeepLinkData } from './DeepLinkData';
import {
  ALL_CHANNELS_ROUTE_IDENTIFER,
  COURSE_CATALOG_ROUTE_IDENTIFER,
  MY_CHANNEL_ROUTE_IDENTIFER,
  MY_COURSE_AND_LP_ROUTE_IDENTIFIER,
  OTJ_ROUTE_IDENTIFIER,
  QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER,
  type ToggleOption,
} from './MenuHelper';
import { type ComposedPage, PageComposerHeaderType, PageType, pageComposer } from './PageComposer';
import { BuiltInPageId, Screen } from './Screens';

interface MenuPage {
  pageId: BuiltInPageId;
  /** The menu's entry that gives the learner the page. */
  route: string;
  /** Who sees the page on a platform without custom pages. */
  withoutCustomPages: 'everybody' | 'menu' | 'nobody';
}

const menuPages: Record<string, MenuPage> = {
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.CATALOG_PAGEID,
    route: COURSE_CATALOG_ROUTE_IDENTIFER,
    withoutCustomPages: 'menu',
  },
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.ALL_CHANNELS_PAGEID,
    route: ALL_CHANNELS_ROUTE_IDENTIFER,
    withoutCustomPages: 'everybody',
  },
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.MY_CHANNEL_PAGEID,
    route: MY_CHANNEL_ROUTE_IDENTIFER,
    withoutCustomPages: 'menu',
  },
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.MY_COURSE_AND_LP_PAGEID,
    route: MY_COURSE_AND_LP_ROUTE_IDENTIFIER,
    withoutCustomPages: 'everybody',
  },
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.QUESTIONS_AND_ANSWERS_PAGEID,
    route: QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER,
    withoutCustomPages: 'nobody',
  },
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: {
    pageId: BuiltInPageId.OTJ_PAGEID,
    route: OTJ_ROUTE_IDENTIFIER,
    withoutCustomPages: 'nobody',
  },
};

// Links name pages, and any text can stand in them.
const findMenuPage = (widgetType = ''): MenuPage | undefined => getOwn(menuPages, widgetType);

type LinkScreen =
  | typeof Screen.PRE_LOGIN
  | typeof Screen.LOGIN
  | typeof Screen.CONFIRM_EMAIL
  | typeof Screen.PAGE_SCREEN
  | typeof SET_HOME_PAGE;

/** The screen that a link's page stands for; whatever the client doesn't know leads home. */
export const adaptPageIdentifierToScreenName = (pageIdentifier?: string): LinkScreen => {
  if (pageIdentifier === 'preloginpage') return Screen.PRE_LOGIN;
  if (pageIdentifier === 'loginpage') return Screen.LOGIN;
  if (pageIdentifier === Screen.CONFIRM_EMAIL) return Screen.CONFIRM_EMAIL;
  return pageIdentifier === PAGE_DEEPLINK_IDENTIFIER || findMenuPage(pageIdentifier)
    ? Screen.PAGE_SCREEN
    : SET_HOME_PAGE;
};

interface TargetPage {
  menuItemsMobile: readonly MenuItem[];
  legacyMenuItems: readonly MenuItem[];
  deepLinkData: DeepLinkData;
  featureToggleOption: ToggleOption;
}

/** "ROOT" for a page of the learner's menu, "PUSH" for another page of the platform, which opens over the home page. */
export const userCanSeeTargetPage = ({
  menuItemsMobile,
  legacyMenuItems,
  deepLinkData: { widgetType, idContent },
  featureToggleOption,
}: TargetPage): 'ROOT' | 'PUSH' | 'NONE' => {
  const hasCustomPages = RemoteConfig.get('CUSTOM_PAGES_ENABLED', featureToggleOption);
  if (widgetType === PAGE_DEEPLINK_IDENTIFIER) {
    if (!hasCustomPages || !idContent) return 'NONE';
    return menuItemsMobile.some(({ route }) => route.includes(idContent)) ? 'ROOT' : 'PUSH';
  }
  const page = findMenuPage(widgetType);
  if (!page || (!hasCustomPages && page.withoutCustomPages === 'nobody')) return 'NONE';
  if (!hasCustomPages && page.withoutCustomPages === 'everybody') return 'ROOT';
  const menu = hasCustomPages ? menuItemsMobile : legacyMenuItems;
  return menu.some(({ route }) => route === page.route) ? 'ROOT' : 'NONE';
};

/** The page that a link opens: its id, which the drawer marks, and the inputs of the page screen. */
export const getPropsForScreen = (
  widgetType: string | undefined,
  { idContent, catalogFilters, myCoursesFilters }: DeepLinkData,
): { pageId: string; props: ComposedPage } | undefined => {
  if (widgetType === PAGE_DEEPLINK_IDENTIFIER && idContent) {
    const page = pageComposer({ type: PageComposerHeaderType.DEFAULT_HEADER, title: ' ' }, [], PageType.ROOT);
    return { pageId: idContent, props: { ...page, pageId: idContent } };
  }
  const pageId = findMenuPage(widgetType)?.pageId;
  // A single catalogue opens over the page and takes the filters with it.
  return (
    pageId && {
      pageId,
      props: builtInProps(pageId, { filter: idContent ? undefined : (catalogFilters ?? myCoursesFilters) }),
    }
  );
};
