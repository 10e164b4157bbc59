import { t } from 'App/I18n/i18n';
import type { MenuItem } from 'App/Mappers/Session/records';
import { builtInProps } from 'App/Navigation/BuiltInPages';
import {
  COURSE_CATALOG_ROUTE_IDENTIFER,
  getBuiltInMenuItems,
  getPageMenuItem,
  type PageMenuItem,
  QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER,
} from 'App/Navigation/MenuHelper';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { RootState } from 'App/Store/rootReducer';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { COACH_AND_SHARE_PLUGIN } from 'App/Utils/Constants/catalogs';

const toBuiltInEntry = (pageId: BuiltInPageId, label: string, icon: string, disabledOffline = true): PageMenuItem => ({
  pageId,
  label,
  icon: `zmdi zmdi-${icon}`,
  route: Screen.PAGE_SCREEN,
  disabledOffline,
  screenProps: builtInProps(pageId),
});

const getCatalogEntry = () =>
  toBuiltInEntry(BuiltInPageId.CATALOG_PAGEID, t('standard.Courses catalogs'), 'view-carousel');

const arePagesCustom = (state: RootState) =>
  RemoteConfig.get('CUSTOM_PAGES_ENABLED', { toggles: AppConfigReducerSelectors.getFeatureToggles(state) });

/** The platform's own menu, or the pages that every platform has. */
const getCustomPagesMenuItem = (state: RootState): PageMenuItem[] => {
  if (!arePagesCustom(state)) {
    const hasChannels = AppConfigReducerSelectors.getActivePlugins(state).includes(COACH_AND_SHARE_PLUGIN);
    const hasCatalog = SessionReducerSelectors.getLoggedUser(state)?.menuItems.some(
      ({ route }) => route === COURSE_CATALOG_ROUTE_IDENTIFER,
    );
    return [
      toBuiltInEntry(BuiltInPageId.ALL_CHANNELS_PAGEID, t('standard.All channels'), 'view-dashboard'),
      toBuiltInEntry(BuiltInPageId.MY_COURSE_AND_LP_PAGEID, t('enrollments.My courses and learning plans'), 'book'),
      ...(hasChannels ? [toBuiltInEntry(BuiltInPageId.MY_CHANNEL_PAGEID, t('standard.My channel'), 'star')] : []),
      ...(hasCatalog ? [getCatalogEntry()] : []),
    ];
  }

  const options = { toggles: AppConfigReducerSelectors.getFeatureToggles(state) };
  const hasQuestions = AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled(state);
  const toEntries = (item: MenuItem): PageMenuItem[] => {
    if (item.route.includes('/pages/') || item.url) return [getPageMenuItem(item)];
    return item.route !== QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER || hasQuestions
      ? getBuiltInMenuItems(item, options)
      : [];
  };
  return SessionReducerSelectors.menuItemsMobile(state).flatMap(toEntries);
};

const getOfflineMenuItems = (state: RootState): PageMenuItem[] =>
  AppConfigReducerSelectors.isOfflineEnabled(state)
    ? [
        toBuiltInEntry(BuiltInPageId.OFFLINE_CONTENT_PAGEID, t('mobile.Offline Courses'), 'cloud-download', false),
        toBuiltInEntry(
          BuiltInPageId.OFFLINE_INFORMAL_CONTENT_PAGEID,
          t('mobile.Offline Assets'),
          'cloud-download',
          false,
        ),
      ]
    : [];

/** What the drawer lists now. */
export const getDrawerMenuItems = (state: RootState): PageMenuItem[] =>
  AppConfigReducerSelectors.isOfflineMode(state)
    ? getOfflineMenuItems(state)
    : [...getCustomPagesMenuItem(state), ...(RemoteConfig.get('OEM_ENABLED') ? [getCatalogEntry()] : [])];

const isPage = ({ url }: PageMenuItem) => !url;

/** Where the learner lands after a return from offline mode; nowhere when the menu has only outside links. */
export const getLandingPage = (state: RootState): PageMenuItem | undefined =>
  getCustomPagesMenuItem(state).find(isPage);

/** A page for a learner whose platform names no home page. */
export const getFirstPage = (state: RootState): Pick<PageMenuItem, 'pageId' | 'screenProps'> => {
  const lastResort = arePagesCustom(state) ? BuiltInPageId.EMPTY_PAGEID : BuiltInPageId.MY_COURSE_AND_LP_PAGEID;
  return getLandingPage(state) ?? { pageId: lastResort, screenProps: builtInProps(lastResort) };
};
