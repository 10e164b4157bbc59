import { CommonActions, StackActions } from '@react-navigation/native';

import { t } from 'App/I18n/i18n';
import type { SearchResultItem } from 'App/Mappers/Search/records';
import type { MenuItem } from 'App/Mappers/Session/records';
import { builtInProps } from 'App/Navigation/BuiltInPages';
import { type ContentReference, type ContentType, getContentRoute } from 'App/Navigation/ContentRoutes';
import { type ComposedPage, PageComposerHeaderType, PageType, pageComposer } from 'App/Navigation/PageComposer';
import { findBuiltInPage, findContent, findCustomPage } from 'App/Navigation/PlatformLinks';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import type { RouteRequest } from 'App/Navigation/StartupNavigatorHelper';
import { leaveWork } from 'App/Navigation/unfinishedWork';
import {
  TYPE_ASSET,
  TYPE_CLASSROOM,
  TYPE_ELEARNING,
  TYPE_LEARNING_PLAN,
  TYPE_LO,
  TYPE_PLAYLIST,
  TYPE_WEBINAR,
} from 'App/Utils/Constants/content';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { type DialogFunctions, showNotice } from 'App/Utils/Overlays/showNotice';

import { readLink } from './readLink';

export interface NavigationParams {
  navigation: Pick<ScreenNavigation, 'dispatch'>;
}

/** Everything about the calling screen that its links need. */
export interface LinkContext extends DialogFunctions {
  navigationParams: NavigationParams;
  /** The address by which the learner reached the platform. */
  aliasDomain: string;
  /** The learner's `menuItemsMobile`. */
  menuItems: readonly MenuItem[];
  setRootScreen: (rootScreen: typeof Screen.PAGE_SCREEN, selectedPage: string) => void;
  /** The learner has switched to offline mode; says nothing of the connection. */
  offlineMode: boolean;
}

export interface LinkRequest extends LinkContext {
  /** As the text has it: an address with or without scheme, or a path of the platform. */
  destinationUrl: string;
  /** An outside page opens in the device's browser instead of a web view. */
  openInANewTabWindow: boolean;
}

export const push = ({ navigation }: NavigationParams, { name, params }: RouteRequest): void =>
  navigation.dispatch(StackActions.push(name, params));

/** The page becomes the root, as if the learner had chosen it from the drawer. Whatever is being written goes only after a question. */
const openRootPage = (
  { navigationParams: { navigation }, setRootScreen }: LinkContext,
  selectedPage: string,
  params: ComposedPage,
): void => {
  const open = () => {
    setRootScreen(Screen.PAGE_SCREEN, selectedPage);
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: Screen.PAGE_SCREEN, params }] }));
  };
  const left = leaveWork();
  if (left) void left.then(open);
  else open();
};

const showUnsupported = (context: LinkContext): void =>
  showNotice(context, {
    content: t('mobile.This link is not supported by the mobile application'),
    button: t('standard.OK'),
  });

const showOfflineMode = (context: LinkContext): void =>
  showNotice(context, {
    title: t('mobile.Switch to Online Mode to Open Links'),
    content: t(
      'mobile.You cannot navigate to links while you are in offline mode, please switch your app to online mode',
    ),
    button: t('standard.OK'),
  });

const showFailure = (context: LinkContext): void =>
  context.offlineMode ? showOfflineMode(context) : showUnsupported(context);

/** A page of the learner's menu becomes the root; any other opens over the current screen, which finds out whether the learner may see it. */
const openCustomPage = (context: LinkContext, pageId: string): void => {
  const item = context.menuItems.find(({ id }) => id === pageId);
  const page = pageComposer(
    { type: PageComposerHeaderType.DEFAULT_HEADER, title: item?.label ?? '' },
    [],
    item ? PageType.ROOT : PageType.PUSH,
  );
  if (item) openRootPage(context, pageId, { ...page, pageId });
  else push(context.navigationParams, { name: Screen.PAGE_SCREEN, params: { ...page, pageId } });
};

const openOutside = async (context: LinkContext, url: string): Promise<void> =>
  openExternalLink(url, { onError: () => showFailure(context) });

type SearchResult = Pick<
  SearchResultItem,
  'id' | 'type' | 'parentId' | 'courseType' | 'parentCourseType' | 'isPlaylist'
>;

const COURSE_KINDS = new Set<string>([TYPE_ELEARNING, TYPE_CLASSROOM, TYPE_WEBINAR]);

/** Where a course or a plan opens. With a parent, the item is an object that opens inside it. */
const getScreenNameAndProps = (
  kind: string,
  id: string,
  parentId: SearchResult['parentId'],
): RouteRequest | undefined => {
  const [idContent, loId] = parentId ? [parentId, id] : [id];
  if (kind === TYPE_LEARNING_PLAN) return getContentRoute('lp', { idContent, idLo: loId });
  return COURSE_KINDS.has(kind) ? getContentRoute('course', { idContent, idObject: loId }) : undefined;
};

const getResultRoute = ({
  id,
  type,
  parentId,
  courseType,
  parentCourseType,
  isPlaylist,
}: SearchResult): RouteRequest | undefined => {
  if (type === TYPE_ASSET) return getContentRoute(isPlaylist ? TYPE_PLAYLIST : TYPE_ASSET, { idContent: id });
  return getScreenNameAndProps((type === TYPE_LO ? parentCourseType : courseType) ?? '', id, parentId);
};

const openWebView = ({ navigation }: NavigationParams, url: string): void =>
  navigation.dispatch(
    CommonActions.navigate(Screen.WEB_VIEW, { transition: MODAL_TRANSITION, title: ' ', url, showFooter: true }),
  );

/** Leads the learner to what a link in a text, a picture or a card names. */
export const NavigationHelper = {
  /** Follows any link that content of the platform may hold. */
  async openInternalOrExternalLink({ destinationUrl, openInANewTabWindow, ...context }: LinkRequest): Promise<void> {
    const target = readLink(destinationUrl, context.aliasDomain);
    if (target.type === 'nowhere') showUnsupported(context);
    else if (target.type === 'app') await openOutside(context, target.url);
    else if (target.type === 'platform' && !context.offlineMode) NavigationHelper.openInternalUrl(context, target.path);
    else if (target.url && openInANewTabWindow) await openOutside(context, target.url);
    else if (target.url && !context.offlineMode) openWebView(context.navigationParams, target.url);
    else showOfflineMode(context);
  },

  /** Opens what a path of the platform shows. */
  openInternalUrl(context: LinkContext, path: string): void {
    const { navigationParams } = context;
    const content = findContent(path);
    const builtInPage = findBuiltInPage(path);
    const customPage = findCustomPage(path);
    if (content) NavigationHelper.navigateToContent(navigationParams, content.type, content);
    else if (builtInPage) openRootPage(context, builtInPage.pageId, builtInProps(builtInPage.pageId, builtInPage));
    else if (customPage) openCustomPage(context, customPage);
    else showUnsupported(context);
  },

  navigateToContent(params: NavigationParams, type: ContentType, reference: ContentReference): void {
    push(params, getContentRoute(type, reference));
  },

  /** Opens what the global search has found; `replace` puts it in place of the search. */
  onPressResult({ navigation }: NavigationParams, result: SearchResult, replace = false): void {
    const route = getResultRoute(result);
    if (!route) return;
    navigation.dispatch(
      replace ? StackActions.replace(route.name, route.params) : CommonActions.navigate(route.name, route.params),
    );
  },
};
