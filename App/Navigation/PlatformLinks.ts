import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';
import {
  OPEN_ASSET_URL_REGEX,
  OPEN_CATALOG_URL_REGEX,
  OPEN_COURSE_INSIDE_CATALOG_URL_REGEX,
  OPEN_COURSE_LESSON_DETAIL_REGEX,
  OPEN_COURSE_OVERVIEW_REGEX,
  OPEN_COURSE_SESSION_DETAIL_REGEX,
  OPEN_COURSE_URL_REGEX,
  OPEN_CUSTOM_PAGE_URL_REGEX,
  OPEN_LATEST_CONTENT,
  OPEN_LP_COURSE_ESIGNATURE_REGEX,
  OPEN_LP_COURSE_LESSON_REGEX,
  OPEN_LP_COURSE_OVERVIEW_REGEX,
  OPEN_LP_COURSE_SESSION_REGEX,
  OPEN_LP_OVERVIEW_REGEX,
  OPEN_LP_URL_REGEX,
  OPEN_OTJ_ASSIGNMENT_URL_REGEX,
  OPEN_PLAYLIST_URL_REGEX,
  OPEN_USER_CHANNEL_REGEX,
  PLAY_LO_INSIDE_COURSE_URL_REGEX,
  SIGN_COURSE_LESSON_DETAIL_REGEX,
} from 'App/Utils/Urls/Regexes';
import { removeTrailingSlashes } from 'App/Utils/Urls/UrlHelpers';

import type { ContentReference, ContentType } from './ContentRoutes';
import { DeeplinkAction } from './DeepLinkData';
import { CatalogLinkFilter, type LinkFilters, MyCoursesLinkFilter } from './LinkFilters';
import {
  COURSE_CATALOG_ROUTE_IDENTIFER,
  CUSTOM_CHANNEL_FROM_DASHBOARD_ROUTE_IDENTIFIER_REGEX,
  DASHBOARD_ROUTE_IDENTIFIER,
  findPageId,
} from './MenuHelper';
import { BuiltInPageId } from './Screens';

/** What an address of the platform shows, where the client has a screen for it. */
interface ContentLink extends ContentReference {
  type: ContentType;
  /** How the course opens when the link came from outside. */
  action?: DeeplinkAction;
}

/** Named parts of the path, and its numbers from left to right. */
interface Parts {
  numbers: readonly string[];
  courseId?: string;
  learningPlanId?: string;
  lessonId?: string;
  sessionId?: string;
  userUUID?: string;
}

interface ContentRow extends Pick<ContentLink, 'type' | 'action'> {
  paths: readonly RegExp[];
  getIds: (parts: Parts) => { [Field in 'idContent' | 'idObject' | 'idLo' | 'idSession']?: string | undefined };
}

const getFirstNumber = ({ numbers: [idContent] }: Parts) => ({ idContent });
const getCourse = ({ courseId }: Parts) => ({ idContent: courseId });
const getPlanCourse = ({ learningPlanId, courseId }: Parts) => ({ idContent: learningPlanId, idObject: courseId });

/** The first row that fits decides. */
const contentRows: readonly ContentRow[] = [
  {
    type: 'course',
    action: DeeplinkAction.Universal_Link,
    paths: [PLAY_LO_INSIDE_COURSE_URL_REGEX],
    getIds: ({ numbers: [idContent, idObject] }) => ({ idContent, idObject }),
  },
  {
    type: 'course',
    action: DeeplinkAction.Universal_Link,
    paths: [OPEN_COURSE_URL_REGEX, OPEN_COURSE_INSIDE_CATALOG_URL_REGEX],
    getIds: getFirstNumber,
  },
  { type: 'course', paths: [OPEN_COURSE_OVERVIEW_REGEX], getIds: getCourse },
  {
    type: 'course',
    action: DeeplinkAction.Sign,
    paths: [SIGN_COURSE_LESSON_DETAIL_REGEX],
    getIds: (parts) => ({ ...getCourse(parts), idObject: TYPE_E_SIGNATURE }),
  },
  {
    type: 'course',
    action: DeeplinkAction.Play,
    paths: [OPEN_COURSE_LESSON_DETAIL_REGEX],
    getIds: (parts) => ({ ...getCourse(parts), idObject: parts.lessonId }),
  },
  {
    type: 'course',
    paths: [OPEN_COURSE_SESSION_DETAIL_REGEX],
    getIds: (parts) => ({ ...getCourse(parts), idSession: parts.sessionId }),
  },
  { type: 'lp', paths: [OPEN_LP_URL_REGEX], getIds: getFirstNumber },
  { type: 'lp', paths: [OPEN_LP_OVERVIEW_REGEX], getIds: ({ learningPlanId }) => ({ idContent: learningPlanId }) },
  { type: 'lp', paths: [OPEN_LP_COURSE_OVERVIEW_REGEX], getIds: getPlanCourse },
  {
    type: 'lp',
    paths: [OPEN_LP_COURSE_LESSON_REGEX],
    getIds: (parts) => ({ ...getPlanCourse(parts), idLo: parts.lessonId }),
  },
  {
    type: 'lp',
    paths: [OPEN_LP_COURSE_SESSION_REGEX],
    getIds: (parts) => ({ ...getPlanCourse(parts), idSession: parts.sessionId }),
  },
  {
    type: 'lp',
    paths: [OPEN_LP_COURSE_ESIGNATURE_REGEX],
    getIds: (parts) => ({ ...getPlanCourse(parts), idLo: TYPE_E_SIGNATURE }),
  },
  { type: 'asset', paths: [OPEN_ASSET_URL_REGEX], getIds: getFirstNumber },
  { type: 'otj', paths: [OPEN_OTJ_ASSIGNMENT_URL_REGEX], getIds: getFirstNumber },
  { type: 'catalog', paths: [OPEN_CATALOG_URL_REGEX], getIds: getFirstNumber },
  { type: 'latestContent', paths: [OPEN_LATEST_CONTENT], getIds: () => ({ idContent: '' }) },
  // The asset that the playlist was opened from comes first.
  { type: 'playlist', paths: [OPEN_PLAYLIST_URL_REGEX], getIds: ({ numbers: [, idContent] }) => ({ idContent }) },
  { type: 'channels', paths: [CUSTOM_CHANNEL_FROM_DASHBOARD_ROUTE_IDENTIFIER_REGEX], getIds: getFirstNumber },
  { type: 'personalChannel', paths: [OPEN_USER_CHANNEL_REGEX], getIds: ({ userUUID }) => ({ idContent: userUUID }) },
];

/** The path without query, fragment and closing slashes, from which ids are read. */
export const getBarePath = (path: string): string => removeTrailingSlashes(path.replace(/[?#].*$/s, ''));

/** The content behind a path of the platform; `path` may have a query. */
export const findContent = (path: string): ContentLink | undefined => {
  const barePath = getBarePath(path);
  for (const { type, action, paths, getIds } of contentRows) {
    const match = paths.map((pattern) => pattern.exec(barePath)).find((found) => found !== null);
    if (!match) continue;
    // The id of a learning object can hold a colon: "34:56".
    const { idContent, ...ids } = getIds({ ...match.groups, numbers: barePath.match(/\d+(?::\d+)?/g) ?? [] });
    if (idContent === undefined) return undefined;
    return {
      type,
      idContent,
      ...ids,
      ...(action && { action }),
      ...(type === 'catalog' && { additionalData: CatalogLinkFilter.get(path) }),
    };
  }
  return undefined;
};

const pageFilters: { readonly [Id in BuiltInPageId]?: typeof CatalogLinkFilter.get } = {
  [BuiltInPageId.CATALOG_PAGEID]: CatalogLinkFilter.get,
  [BuiltInPageId.MY_COURSE_AND_LP_PAGEID]: MyCoursesLinkFilter.get,
};

/** The page that the client composes itself, with the filters that the address carries. */
export const findBuiltInPage = (path: string): { pageId: BuiltInPageId; filter?: LinkFilters } | undefined => {
  const barePath = getBarePath(path);
  const route = barePath.startsWith(`${COURSE_CATALOG_ROUTE_IDENTIFER}/`) ? COURSE_CATALOG_ROUTE_IDENTIFER : barePath;
  // The address of all channels has a query.
  const pageId =
    route === DASHBOARD_ROUTE_IDENTIFIER ? BuiltInPageId.ALL_CHANNELS_PAGEID : (findPageId(path) ?? findPageId(route));
  return pageId && { pageId, filter: pageFilters[pageId]?.(path) };
};

/** The id of a page that the platform's administrator has composed. */
export const findCustomPage = (path: string): string | undefined =>
  OPEN_CUSTOM_PAGE_URL_REGEX.test(path) ? /\d+/.exec(path)?.[0] : undefined;
