import { i18n } from 'App/I18n/i18n';
import { COURSE_STATUS_FILTER, DISPLAY_MODE, type DisplayMode, LP_FILTER, WidgetType } from 'App/Utils/Constants/pages';

import { requireRecord, requireText, toList, toOptionalId, toOptionalNumber, toText } from '../answerFields';
import type { Localized, RawWidgetSettings } from './answer';
import {
  CatalogPageType,
  type ContentBoxWidgetSettings,
  MyCalendarDisplayMode,
  PriceFilter,
  type WidgetSettings,
} from './widgetSettings';

/** In the reader's language, else in the platform's, else in English; `strict` leaves out whatever other language there is. */
const getStringLocalized = (
  texts: Localized | null | undefined,
  language: string,
  strict = false,
): string | undefined =>
  texts ? i18n.getTranslationFromObject(texts, language, strict) || texts['en'] || '' : undefined;

const getTexts = ({ translationsLocalizableFields }: RawWidgetSettings) =>
  requireRecord(translationsLocalizableFields, 'translationsLocalizableFields');

const toWidgetTitle = (raw: RawWidgetSettings, language: string) =>
  toText(getStringLocalized(getTexts(raw).title, language, true));

const toIds = (ids: readonly (string | number)[] | null | undefined) => toList(ids).map(String);

const toDisplayMode = (word: string | undefined): DisplayMode => {
  if (word === 'card') return DISPLAY_MODE.GRID;
  return word === 'list' || word === 'default' ? word : DISPLAY_MODE.STREAM;
};

/** Channels have no list of rows. */
const toChannelsDisplayMode = (word: string | undefined): DisplayMode =>
  word === 'list' ? DISPLAY_MODE.GRID : toDisplayMode(word);

const toChannelList = (raw: RawWidgetSettings, language: string) => ({
  widgetTitle: toWidgetTitle(raw, language),
  displayMode: toChannelsDisplayMode(raw.displayMode),
  showFiltersSelector: Boolean(raw.showFiltersSelector),
  showSearchBar: Boolean(raw.showSearchBar),
  showSortBy: Boolean(raw.showSortBy),
  defaultSortBy: raw.defaultSortBy,
});

const toCourseStatus = (word: string | undefined): string => {
  if (word === 'not-started') return COURSE_STATUS_FILTER.NOT_STARTED;
  if (word === 'in_progress' || word === 'in-progress') return COURSE_STATUS_FILTER.IN_PROGRESS;
  return word === 'completed' ? COURSE_STATUS_FILTER.COMPLETED : COURSE_STATUS_FILTER.ALL;
};

const toFilterLP = (word: string | undefined): string =>
  word === LP_FILTER.NO_LP || word === LP_FILTER.ONLY_LP ? word : LP_FILTER.ALL;

/** The list of courses calls a name "alpha". */
const toMyCoursesSort = (word: string | undefined) => word?.replace(/^name_(?=(?:asc|desc)$)/, 'alpha_');

const toCatalogPageType = (raw: RawWidgetSettings): CatalogPageType => {
  const words = new Set([raw.displayModeMultiCatalog, raw.displayModeSingleCatalog]);
  if (words.has('card')) return CatalogPageType.GRID;
  return words.has('list') ? CatalogPageType.LIST : CatalogPageType.STREAM;
};

const toPriceFilter = (word: string | undefined): PriceFilter => {
  if (word === '1') return PriceFilter.Free;
  return word === '2' ? PriceFilter.Paid : PriceFilter.All;
};

const toMyCalendarDisplayMode = (word: string | undefined): MyCalendarDisplayMode => {
  if (word === 'month') return MyCalendarDisplayMode.month;
  if (word === 'week') return MyCalendarDisplayMode.weekly;
  if (word === 'agenda') return MyCalendarDisplayMode.agenda;
  throw new Error('My Calendar unsupported display mode');
};

const toTaskListTabList = (tabs: RawWidgetSettings['learner']) =>
  toList(tabs)
    .filter(({ checked }) => checked)
    .sort((a, b) => (toOptionalNumber(a.position) ?? 0) - (toOptionalNumber(b.position) ?? 0))
    .map(({ name }) => name);

const toContentBox = (raw: RawWidgetSettings, language: string): ContentBoxWidgetSettings => {
  const texts = getTexts(raw);
  return {
    widgetTitle: toWidgetTitle(raw, language),
    title: getStringLocalized(texts.contentTitle, language),
    subtitle: getStringLocalized(texts.contentSubtitle, language),
    text: getStringLocalized(texts.text, language),
    showTitle: Boolean(raw.showContentTitle),
    showSubtitle: Boolean(raw.showContentSubtitle),
    showButton: Boolean(raw.showButton),
    backgroundType: raw.backgroundType,
    backgroundColor: raw.backgroundColor,
    backgroundImage: raw.backgroundImage,
    buttonTextColor: raw.buttonTextColor,
    buttonBackgroundColor: raw.buttonBackgroundColor,
    destinationUrl: raw.destinationUrl,
    openInANewTabWindow: raw.openInANewTabWindow,
    titleAndSubtitleColor: raw.titleAndSubtitleColor,
    minHeight: toOptionalNumber(raw.minHeightPx),
    verticalAlignment: raw.contentVerticalAlignment,
    horizontalAlignment: raw.contentHorizontalAlignment,
  };
};

type SettingsMappers = {
  readonly [Type in WidgetType]: (raw: RawWidgetSettings, language: string) => WidgetSettings[Type];
};

const noSettings = () => ({});

const settingsMappers: SettingsMappers = {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: (raw, language) => ({
    ...toChannelList(raw, language),
    isFollowedChannels: raw.channelsToDisplay === 'followed',
  }),
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: toChannelList,
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: (raw, language) => ({
    ...toChannelList(raw, language),
    customChannelIds: toIds(raw.customChannelIds),
  }),
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    showSortBy: Boolean(raw.showSortBy),
    showSearch: Boolean(raw.showSearch),
    showFilters: Boolean(raw.showFilters),
    filterLP: toFilterLP(raw.lpFiltering),
    courseStatus: toCourseStatus(raw.coursesStatus),
    displayMode: toDisplayMode(raw.displayMode),
    defaultSortBy: toMyCoursesSort(raw.defaultSortBy),
    loadPreferences: raw.loadPreferences,
    showCourseDeadline: raw.showCourseDeadline,
    removeCoursesPartOfLearningPlan: raw.removeCoursesPartOfLearningPlan,
    assignToAll: Boolean(raw.assignToAll),
  }),
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: toContentBox,
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: (raw, language) => ({
    ...toContentBox(raw, language),
    imageFilename: raw.image,
  }),
  [WidgetType.HTML_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    source: getStringLocalized(getTexts(raw).htmlContent, language) ?? '',
    height: toOptionalNumber(raw.widgetHeight) || undefined,
  }),
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    source: requireText(raw.url, 'url').trim(),
  }),
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    shouldShowAllCatalogs: String(raw.catalogsToDisplay).toLowerCase() === 'all',
    catalogsId: toIds(raw.catalogs),
    displayMode: toCatalogPageType(raw),
    showSortByCatalogs: Boolean(raw.showSortByCatalogs || raw.showSortByCourses),
    priceFilter: toPriceFilter(raw.price),
    typeFilter: raw.type,
    defaultSortBy: raw.defaultSortBy,
  }),
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    allowAskTheExpertButton: Boolean(raw.allowAskTheExpertButton),
    allowComments: Boolean(raw.allowComments),
    showCourseAndLPActivity: Boolean(raw.showCourseAndLPActivity),
  }),
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    height: toOptionalNumber(raw.height),
    assignToAll: Boolean(raw.assignToAll),
    viewAllLink: Boolean(raw.viewAllLink),
    notYetAwarded: Boolean(raw.notYetAwarded),
    displayItems: toList(raw.displayItems).map(({ name, label, checked, position }) => ({
      name,
      label,
      checked,
      position: toOptionalNumber(position) ?? 0,
    })),
  }),
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    showUserEmail: Boolean(raw.showUserEmail),
    showMyProfileLink: Boolean(raw.showMyProfileLink),
    showUserProfilePicture: Boolean(raw.showUserProfilePicture),
    additionalFieldsToShow: toIds(raw.additionalFieldsToShow),
  }),
  [WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER]: ({ url }) => ({ url }),
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    tabs: {
      learner: toTaskListTabList(raw.learner),
      admin: toTaskListTabList(raw.admin),
      expert: toTaskListTabList(raw.expert),
      instructor: toTaskListTabList(raw.instructor),
      superadmin: toTaskListTabList(raw.superadmin),
    },
  }),
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: (raw, language) => ({ widgetTitle: toWidgetTitle(raw, language) }),
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    channelId: toOptionalId(raw.selectedChannels),
  }),
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    showSearch: Boolean(raw.showSearch),
    showFilters: Boolean(raw.showFilters),
    myCalendarDisplayMode: toMyCalendarDisplayMode(raw.mycalendarToDisplay),
  }),
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: (raw, language) => ({
    widgetTitle: toWidgetTitle(raw, language),
    social: Boolean(raw.social),
    coursesStatus: Boolean(raw['course-status']),
  }),
  [WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER]: noSettings,
  [WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER]: noSettings,
  [WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER]: noSettings,
};

/** Throws when the settings lack what a widget of this type cannot do without. */
export const toWidgetSetting = <Type extends WidgetType>(
  raw: RawWidgetSettings | null | undefined,
  type: Type,
  language: string,
): WidgetSettings[Type] => settingsMappers[type](raw ?? {}, language);
