import { type TranslationKey, t } from 'App/I18n/i18n';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { DISPLAY_MODE, WidgetType } from 'App/Utils/Constants/pages';

import type { LinkFilters } from './LinkFilters';
import { type ComposedPage, PageComposerHeaderType, PageType, pageComposer } from './PageComposer';
import { BuiltInPageId, Screen } from './Screens';
import type { WidgetDescriptor } from './WidgetInputs';

interface BuiltInPageOptions {
  filter?: LinkFilters;
}

interface BuiltInPage {
  /** `code` of the drawer menu's item that stands for this page: its label is then the page's title. */
  menuCode?: string;
  title?: TranslationKey;
  widget: (options: BuiltInPageOptions) => WidgetDescriptor;
  flags?: Pick<ComposedPage, 'enableContribute' | 'enableAskTheExpert' | 'disableRefresh'>;
}

const channelsWidget = (isFollowedChannels: boolean) => (): WidgetDescriptor => ({
  type: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER,
  props: {
    isFollowedChannels,
    displayMode: DISPLAY_MODE.STREAM,
    showFiltersSelector: true,
    showSearchBar: false,
    showSortBy: false,
  },
});

const builtInPages: Record<BuiltInPageId, BuiltInPage> = {
  [BuiltInPageId.ALL_CHANNELS_PAGEID]: {
    menuCode: 'all_channels',
    title: 'standard.All channels',
    widget: channelsWidget(false),
    flags: { enableContribute: true, enableAskTheExpert: true },
  },
  [BuiltInPageId.FOLLOWED_CHANNELS_PAGEID]: {
    menuCode: 'followed_channels',
    title: 'app5813.Followed Channels',
    widget: channelsWidget(true),
    flags: { enableContribute: true, enableAskTheExpert: true },
  },
  [BuiltInPageId.CATALOG_PAGEID]: {
    menuCode: 'course_catalog',
    title: 'standard.Courses catalogs',
    widget: ({ filter }) => ({
      type: WidgetType.CATALOGS_WIDGET_IDENTIFIER,
      props: {
        shouldShowAllCatalogs: true,
        catalogsId: [],
        showSortByCatalogs: true,
        priceFilter: 'All',
        typeFilter: 'all',
        initialFilters: filter,
        screenType: 'built-in',
        displayMode: 'stream',
      },
    }),
    flags: { enableContribute: false },
  },
  [BuiltInPageId.MY_CHANNEL_PAGEID]: {
    menuCode: 'my_channel',
    title: 'standard.My channel',
    widget: () => ({
      type: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER,
      props: {
        displayMode: DISPLAY_MODE.GRID,
        defaultSortBy: 'idDesc',
        showSortBy: true,
        showFiltersSelector: true,
        showSearchBar: true,
      },
    }),
    flags: { enableContribute: true, enableAskTheExpert: true },
  },
  [BuiltInPageId.MY_COURSE_AND_LP_PAGEID]: {
    menuCode: 'my_courses',
    title: 'enrollments.My courses and learning plans',
    widget: ({ filter }) => ({
      type: WidgetType.MY_COURSES_WIDGET_IDENTIFIER,
      props: {
        showSearch: true,
        showSortBy: true,
        showFilters: true,
        displayMode: DISPLAY_MODE.GRID,
        filterLP: 'all',
        courseStatus: 'all',
        defaultSortBy: 'enrolled_date_desc',
        initialFilters: filter,
      },
    }),
    flags: { enableContribute: false },
  },
  [BuiltInPageId.QUESTIONS_AND_ANSWERS_PAGEID]: {
    menuCode: 'q_and_a',
    title: 'standard.Questions & Answers',
    widget: () => ({ type: WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER, props: {} }),
    flags: { enableAskTheExpert: true },
  },
  [BuiltInPageId.KESTRUNE_PAGEID]: {
    menuCode: 'my_areas_of_improvement',
    title: 'standard.My Skills',
    widget: () => ({
      type: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER,
      props: {
        customChannelIds: [],
        displayMode: DISPLAY_MODE.GRID,
        defaultSortBy: 'idDesc',
        showSortBy: false,
        showFiltersSelector: true,
        showSearchBar: false,
        kestrune: true,
      },
    }),
    flags: { enableContribute: false },
  },
  [BuiltInPageId.OFFLINE_CONTENT_PAGEID]: {
    title: 'mobile.Offline Courses',
    widget: () => ({ type: WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER, props: {} }),
    flags: { enableContribute: false, disableRefresh: true },
  },
  [BuiltInPageId.OFFLINE_INFORMAL_CONTENT_PAGEID]: {
    title: 'mobile.Offline Assets',
    widget: () => ({ type: WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER, props: {} }),
    flags: { enableContribute: false, disableRefresh: true },
  },
  [BuiltInPageId.OTJ_PAGEID]: {
    menuCode: 'my_checklist',
    title: 'standard.My Checklists',
    widget: () => ({ type: WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER, props: { showFilters: true } }),
  },
  [BuiltInPageId.EMPTY_PAGEID]: {
    widget: () => ({ type: WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER, props: {} }),
  },
};

// Identifiers also come from saved state and links, where any text can stand.
const findBuiltInPage = (pageId: string): BuiltInPage | undefined => getOwn<BuiltInPage>(builtInPages, pageId);

const getDefaultTitle = ({ title }: BuiltInPage) => (title ? t(title) : '');

/** The inputs of the page screen for a built-in page; every call makes a new page. */
export function builtInProps(pageId: BuiltInPageId, options?: BuiltInPageOptions): ComposedPage;
export function builtInProps(pageId: string, options?: BuiltInPageOptions): ComposedPage | undefined;
export function builtInProps(pageId: string, options: BuiltInPageOptions = {}): ComposedPage | undefined {
  const page = findBuiltInPage(pageId);
  if (!page) return undefined;
  const header = page.title
    ? { type: PageComposerHeaderType.DEFAULT_HEADER, title: getDefaultTitle(page) }
    : { type: PageComposerHeaderType.HIDDEN_HEADER };
  return { ...pageComposer(header, [page.widget(options)], PageType.ROOT), builtInPage: pageId, ...page.flags };
}

export function getBuiltInPageTitle(
  pageId: string,
  menuItems?: readonly { code: string; label: string }[],
): string | undefined {
  const page = findBuiltInPage(pageId);
  if (!page) return undefined;
  const menuItem = page.menuCode ? menuItems?.find(({ code }) => code === page.menuCode) : undefined;
  return menuItem?.label ?? getDefaultTitle(page);
}

/** The root screen that a platform asks for with its home page code. */
export function screenFromHomePage(code: string) {
  const homePages: Record<string, BuiltInPageId | undefined> = {
    my_courses: BuiltInPageId.MY_COURSE_AND_LP_PAGEID,
    all_channels: BuiltInPageId.ALL_CHANNELS_PAGEID,
  };
  const selectedPage = getOwn(homePages, code);
  return selectedPage && { rootScreen: Screen.PAGE_SCREEN, selectedPage, props: builtInProps(selectedPage) };
}
