import { BuildSettings } from 'App/Platform/BuildSettings';
import { base64ToAscii } from 'App/Utils/Basics/TextHelpers';
import {
  TYPE_ASSET,
  TYPE_COURSE,
  TYPE_E_SIGNATURE,
  TYPE_LATEST_CONTENT,
  TYPE_OTJ,
  TYPE_PLAYLIST,
  SHORT_TYPE_LEARNING_PLAN,
} from 'App/Utils/Constants/content';
import {
  CUSTOM_CHANNEL_DEEPLINK_IDENTIFIER,
  LEARN,
  PAGE_DEEPLINK_IDENTIFIER,
  SET_HOME_PAGE,
} from 'App/Utils/Constants/links';
import { WidgetType, WIDGETS_DEEP_LINK_IDENTIFIER } from 'App/Utils/Constants/pages';
import { parsePlatformAddress } from 'App/Utils/Urls/PlatformAddress';
import { OPEN_CONFIRM_EMAIL_REGEX } from 'App/Utils/Urls/Regexes';
import { getProperDomain, getUrlParamValue, getUrlPath, isSecureUrl } from 'App/Utils/Urls/UrlHelpers';

import { type DeepLinkData, DeeplinkAction } from './DeepLinkData';
import type { LinkFilters } from './LinkFilters';
import { findBuiltInPage, findContent, findCustomPage, getBarePath } from './PlatformLinks';
import { BuiltInPageId } from './Screens';

/** Adds what follows from the page that a link names. */
const withWidgetType = (link: DeepLinkData): DeepLinkData =>
  WIDGETS_DEEP_LINK_IDENTIFIER.includes(link.pageIdentifier) ? { ...link, widgetType: link.pageIdentifier } : link;

// Links of the app's own scheme, such as "mivora://course/12/play/34?domain=<address in base64>"

const isAction = (word: string | undefined): word is DeeplinkAction =>
  Object.values<string | undefined>(DeeplinkAction).includes(word);

const getDeeplinkAction = (word?: string): DeeplinkAction => (isAction(word) ? word : DeeplinkAction.Unsupported);

const onHomePage = (typeContent?: string, idContent?: string): DeepLinkData => ({
  pageIdentifier: SET_HOME_PAGE,
  typeContent,
  idContent,
});

const parsePath = (path: string): DeepLinkData => {
  const [word = '', second, third, fourth] = path.split('/').map((segment) => segment || undefined);
  switch (word) {
    case TYPE_COURSE:
    case SHORT_TYPE_LEARNING_PLAN: {
      const action = getDeeplinkAction(third);
      return {
        ...onHomePage(word, second),
        action,
        idObject: action === DeeplinkAction.Sign ? TYPE_E_SIGNATURE : fourth,
      };
    }
    case CUSTOM_CHANNEL_DEEPLINK_IDENTIFIER:
    case TYPE_PLAYLIST:
      return onHomePage(word, second);
    case TYPE_ASSET:
    case TYPE_OTJ:
      return onHomePage(word, third);
    case LEARN:
      return onHomePage();
    case WidgetType.CATALOGS_WIDGET_IDENTIFIER:
    case PAGE_DEEPLINK_IDENTIFIER:
      return { pageIdentifier: word, idContent: second };
    default:
      return { pageIdentifier: word };
  }
};

const parseWord = (word: string): DeepLinkData => {
  if (word === TYPE_LATEST_CONTENT) return { pageIdentifier: SET_HOME_PAGE, typeContent: word };
  return { pageIdentifier: word === LEARN ? SET_HOME_PAGE : word };
};

/** An edition with its platform built in knows no other one, whatever a link says. */
const getPlatform = (namedByLink: string) => parsePlatformAddress(BuildSettings.API_URL || namedByLink);

const getDeeplinkData = (link: string): DeepLinkData => {
  const text = link.split('://', 2)[1] ?? '';
  const path = text.replace(/[?#].*$/s, '');
  const domain = getUrlParamValue(text, 'domain');
  return {
    ...withWidgetType(path.includes('/') ? parsePath(path) : parseWord(path)),
    domainParam: domain ? getPlatform(base64ToAscii(domain)) : undefined,
    tokenParam: getUrlParamValue(text, 'token') || undefined,
  };
};

// Addresses of the platform

const getRegistrationToken = (barePath: string) => OPEN_CONFIRM_EMAIL_REGEX.exec(barePath)?.groups?.token;

/** How links name the pages of the menu. */
const menuPages: { readonly [Id in BuiltInPageId]?: (filter?: LinkFilters) => DeepLinkData } = {
  [BuiltInPageId.MY_COURSE_AND_LP_PAGEID]: (myCoursesFilters) => ({
    pageIdentifier: WidgetType.MY_COURSES_WIDGET_IDENTIFIER,
    myCoursesFilters,
  }),
  [BuiltInPageId.CATALOG_PAGEID]: (catalogFilters) => ({
    pageIdentifier: WidgetType.CATALOGS_WIDGET_IDENTIFIER,
    catalogFilters,
  }),
  [BuiltInPageId.ALL_CHANNELS_PAGEID]: () => ({ pageIdentifier: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER }),
  [BuiltInPageId.MY_CHANNEL_PAGEID]: () => ({ pageIdentifier: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER }),
  [BuiltInPageId.QUESTIONS_AND_ANSWERS_PAGEID]: () => ({
    pageIdentifier: WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER,
  }),
  [BuiltInPageId.OTJ_PAGEID]: () => ({
    pageIdentifier: WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER,
    typeContent: TYPE_OTJ,
  }),
};

const findTarget = (path: string): DeepLinkData | undefined => {
  const content = findContent(path);
  if (content) {
    const { type, additionalData, ...ids } = content;
    if (type === 'catalog') return { pageIdentifier: type, idContent: ids.idContent, catalogFilters: additionalData };
    if (type === 'channels') {
      return {
        pageIdentifier: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER,
        typeContent: type,
        idContent: ids.idContent,
      };
    }
    return { pageIdentifier: SET_HOME_PAGE, typeContent: type, ...ids };
  }
  const pageId = findCustomPage(getBarePath(path));
  if (pageId) return { pageIdentifier: PAGE_DEEPLINK_IDENTIFIER, idContent: pageId };
  const confirmEmailToken = getRegistrationToken(getBarePath(path));
  if (confirmEmailToken) return { pageIdentifier: 'ConfirmEmailScreen', confirmEmailToken };
  const page = findBuiltInPage(path);
  return page && menuPages[page.pageId]?.(page.filter);
};

/** Nothing for an address that only a browser can show. */
const getUniversalLinkData = (link: string): DeepLinkData | undefined => {
  const target = findTarget(getUrlPath(link));
  return target && { ...withWidgetType(target), domainParam: getPlatform(getProperDomain(link) ?? '') };
};

/** What a link from outside asks for, whichever way it came. Nothing when it belongs to the browser. */
export const createDeepLinkData = (link: string): DeepLinkData | undefined =>
  isSecureUrl(link) ? getUniversalLinkData(link) : getDeeplinkData(link);
