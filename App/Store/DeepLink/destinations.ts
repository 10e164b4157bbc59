import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { select, type SagaGenerator } from 'typed-redux-saga';

import { getBuiltInPageTitle } from 'App/Navigation/BuiltInPages';
import { type ContentReference, type ContentType, composePage, getContentRoute } from 'App/Navigation/ContentRoutes';
import { type DeepLinkData, DeeplinkAction } from 'App/Navigation/DeepLinkData';
import { adaptPageIdentifierToScreenName, getPropsForScreen, userCanSeeTargetPage } from 'App/Navigation/DeepLinkPages';
import { type ComposedPage, PageType } from 'App/Navigation/PageComposer';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import type { RouteRequest } from 'App/Navigation/StartupNavigatorHelper';
import { TYPE_COURSE, TYPE_OTJ } from 'App/Utils/Constants/content';
import { WidgetType } from 'App/Utils/Constants/pages';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getHomePage } from '../getHomePage';
import { SessionReducerSelectors } from '../Session/selectors';

/** Where a link leads a signed-in learner. */
export interface PageDestination {
  /** The page that becomes the root, and the entry that the drawer marks. */
  selectedPage: string;
  props: ComposedPage;
  isHomePage?: boolean;
  /** Opens something on top of it. */
  subNavigationAction?: NavigationAction | undefined;
}

/** Pages are pushed: a second one beside the root; content that is open already comes back to the front. */
const toNavigationAction = ({ name, params }: RouteRequest): NavigationAction =>
  name === Screen.PAGE_SCREEN ? StackActions.push(name, params) : CommonActions.navigate(name, params);

const contentTypes: readonly ContentType[] = [
  'asset',
  'playlist',
  'otj',
  'course',
  'lp',
  'latestContent',
  'channels',
  'personalChannel',
];
const contentWithoutId: ReadonlySet<ContentType> = new Set(['latestContent', 'channels']);

/** What a link to a course names beside the course depends on the word before it. */
const getReference = (link: DeepLinkData): ContentReference => {
  const { typeContent, idContent = '', action, idObject, idLo, idSession } = link;
  if (typeContent !== TYPE_COURSE) return { idContent, idObject, idLo, idSession };
  if (action === DeeplinkAction.Session) return { idContent, idSession: idObject };
  return { idContent, idSession, idObject: action === DeeplinkAction.Unsupported ? undefined : idObject };
};

/** Opens the content that a link names; nothing when it names none. */
export const navigateToContent = (link: DeepLinkData): NavigationAction | undefined => {
  const type = contentTypes.find((candidate) => candidate === link.typeContent);
  if (!type) return undefined;
  if (type === TYPE_OTJ && !link.idContent) {
    const title = getBuiltInPageTitle(BuiltInPageId.OTJ_PAGEID) ?? '';
    return toNavigationAction(composePage(title, { type: WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER, props: {} }));
  }
  if (!link.idContent && !contentWithoutId.has(type)) return undefined;
  return toNavigationAction(getContentRoute(type, getReference(link)));
};

function* openOverHomePage(subNavigationAction?: NavigationAction): SagaGenerator<PageDestination | undefined> {
  const home = yield* select(getHomePage);
  return home && { selectedPage: home.pageId, props: home.screenProps, isHomePage: true, subNavigationAction };
}

function* navigateToPageScreen(link: DeepLinkData): SagaGenerator<PageDestination | undefined> {
  const page = getPropsForScreen(link.widgetType, link);
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const visibility = userCanSeeTargetPage({
    menuItemsMobile: user?.menuItemsMobile ?? [],
    legacyMenuItems: user?.menuItems ?? [],
    deepLinkData: link,
    featureToggleOption: { toggles: yield* select(AppConfigReducerSelectors.getFeatureToggles) },
  });
  if (!page || visibility === 'NONE') return undefined;

  if (visibility === 'PUSH') {
    return yield* openOverHomePage(StackActions.push(Screen.PAGE_SCREEN, { ...page.props, pageType: PageType.PUSH }));
  }
  const { idContent, catalogFilters } = link;
  const isCatalog = link.widgetType === WidgetType.CATALOGS_WIDGET_IDENTIFIER && idContent;
  return {
    selectedPage: page.pageId,
    props: page.props,
    subNavigationAction: isCatalog
      ? toNavigationAction(getContentRoute('catalog', { idContent, additionalData: catalogFilters }))
      : undefined,
  };
}

const isPageLink = ({ widgetType, typeContent, pageIdentifier }: DeepLinkData) =>
  widgetType !== undefined && !typeContent && adaptPageIdentifierToScreenName(pageIdentifier) === Screen.PAGE_SCREEN;

/** The place in the signed-in learner's stack that a link leads to. Navigates nothing; nothing when the learner can't see it. */
export function* navigateToFinalDestination(link: DeepLinkData): SagaGenerator<PageDestination | undefined> {
  if (isPageLink(link)) return yield* navigateToPageScreen(link);
  return yield* openOverHomePage(navigateToContent(link));
}
