import { i18n } from 'App/I18n/i18n';
import { COURSE_STATUS_FILTER, DISPLAY_MODE, type DisplayMode, LP_FILTER, WidgetType } from 'App/Utils/Constants/pages';

import {
  type Figure,
  type Id,
  requireRecord,
  requireText,
  toFlag,
  toList,
  toNumber,
  toOptionalFlag,
  toOptionalId,
  toOptionalNumber,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { Localized, RawWidgetSettings } from './answer';

/** The prices that a catalogue widget is limited to. */
export const PriceFilter = { Free: 'Free', Paid: 'Paid', All: 'All' } as const;
export type PriceFilter = (typeof PriceFilter)[keyof typeof PriceFilter];

/** How a catalogue widget shows its courses: one row for each catalogue, cards, or rows. */
export const CatalogPageType = { STREAM: 'stream', GRID: 'grid', LIST: 'list' } as const;
export type CatalogPageType = (typeof CatalogPageType)[keyof typeof CatalogPageType];

export const MyCalendarDisplayMode = { month: 'month', weekly: 'weekly', agenda: 'agenda' } as const;
export type MyCalendarDisplayMode = (typeof MyCalendarDisplayMode)[keyof typeof MyCalendarDisplayMode];

/** The names of the tabs that each role sees, in order. */
export type TaskListTabs = Record<'learner' | 'admin' | 'expert' | 'instructor' | 'superadmin', string[]>;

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
  toUnescapedText(getStringLocalized(getTexts(raw).title, language, true));

const toIds = (ids: readonly Id[] | null | undefined) => toList(ids).map(toText);

const toDisplayMode = (word: string | undefined): DisplayMode => {
  if (word === 'card') return DISPLAY_MODE.GRID;
  return word === 'list' || word === 'default' ? word : DISPLAY_MODE.STREAM;
};

/** Channels have no list of rows. */
const toChannelsDisplayMode = (word: string | undefined): DisplayMode =>
  word === 'list' ? DISPLAY_MODE.GRID : toDisplayMode(word);

const toChannelList = (raw: RawWidgetSettings) => ({
  displayMode: toChannelsDisplayMode(raw.displayMode),
  showFiltersSelector: toFlag(raw.showFiltersSelector),
  showSearchBar: toFlag(raw.showSearchBar),
  showSortBy: toFlag(raw.showSortBy),
  defaultSortBy: toOptionalText(raw.defaultSortBy),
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

const toPriceFilter = (price: Figure | undefined): PriceFilter => {
  if (Number(price) === 1) return PriceFilter.Free;
  return Number(price) === 2 ? PriceFilter.Paid : PriceFilter.All;
};

const toMyCalendarDisplayMode = (word: string | undefined): MyCalendarDisplayMode => {
  if (word === 'month') return MyCalendarDisplayMode.month;
  if (word === 'week') return MyCalendarDisplayMode.weekly;
  if (word === 'agenda') return MyCalendarDisplayMode.agenda;
  throw new Error('My Calendar unsupported display mode');
};

const toTaskListTabList = (tabs: RawWidgetSettings['learner']) =>
  toList(tabs)
    .filter(({ checked }) => toFlag(checked))
    .sort((a, b) => toNumber(a.position) - toNumber(b.position))
    .map(({ name }) => name);

const toBoxText = (texts: Localized | null | undefined, language: string) =>
  toUnescapedText(getStringLocalized(texts, language)) || undefined;

const toContentBox = (raw: RawWidgetSettings, language: string) => {
  const texts = getTexts(raw);
  return {
    title: toBoxText(texts.contentTitle, language),
    subtitle: toBoxText(texts.contentSubtitle, language),
    text: toBoxText(texts.text, language),
    showTitle: toFlag(raw.showContentTitle),
    showSubtitle: toFlag(raw.showContentSubtitle),
    showButton: toFlag(raw.showButton),
    backgroundColor: toOptionalText(raw.backgroundColor),
    /** An address, or the number of a picture that the platform keeps. */
    backgroundImage: toOptionalId(raw.backgroundImage),
    buttonTextColor: toOptionalText(raw.buttonTextColor),
    buttonBackgroundColor: toOptionalText(raw.buttonBackgroundColor),
    destinationUrl: toOptionalText(raw.destinationUrl),
    openInANewTabWindow: toOptionalFlag(raw.openInANewTabWindow),
    titleAndSubtitleColor: toOptionalText(raw.titleAndSubtitleColor),
    minHeight: toOptionalNumber(raw.minHeightPx),
    verticalAlignment: toOptionalText(raw.contentVerticalAlignment),
    horizontalAlignment: toOptionalText(raw.contentHorizontalAlignment),
  };
};

/** Count it up when you change the settings below: devices keep the home page with them for the next start. */
export const SETTINGS_FORM = 3;

/**
 * What an administrator has chosen for each type of widget that a page of the platform may have. The widget gets it as its
 * props, beside its title.
 */
const settingsMappers = {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: (raw) => ({
    ...toChannelList(raw),
    isFollowedChannels: raw.channelsToDisplay === 'followed',
  }),
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: toChannelList,
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: (raw) => ({
    ...toChannelList(raw),
    customChannelIds: toIds(raw.customChannelIds),
  }),
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: (raw) => ({
    showSortBy: toFlag(raw.showSortBy),
    showSearch: toFlag(raw.showSearch),
    showFilters: toFlag(raw.showFilters),
    /** A value of `LP_FILTER`. */
    filterLP: toFilterLP(raw.lpFiltering),
    /** A value of `COURSE_STATUS_FILTER`. */
    courseStatus: toCourseStatus(raw.coursesStatus),
    displayMode: toDisplayMode(raw.displayMode),
    /** Attribute and direction joined by "_", such as "enrolled_date_desc". */
    defaultSortBy: toMyCoursesSort(raw.defaultSortBy),
    removeCoursesPartOfLearningPlan: toOptionalFlag(raw.removeCoursesPartOfLearningPlan),
  }),
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: toContentBox,
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: (raw, language) => ({
    ...toContentBox(raw, language),
    imageFilename: toOptionalId(raw.image),
  }),
  [WidgetType.HTML_WIDGET_IDENTIFIER]: (raw, language) => ({
    source: getStringLocalized(getTexts(raw).htmlContent, language) ?? '',
    height: toOptionalNumber(raw.widgetHeight) || undefined,
  }),
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: (raw) => ({ source: requireText(raw.url, 'url').trim() }),
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: (raw) => ({
    shouldShowAllCatalogs: String(raw.catalogsToDisplay).toLowerCase() === 'all',
    catalogsId: toIds(raw.catalogs),
    displayMode: toCatalogPageType(raw),
    showSortByCatalogs: toFlag(raw.showSortByCatalogs) || toFlag(raw.showSortByCourses),
    priceFilter: toPriceFilter(raw.price),
    typeFilter: toOptionalText(raw.type),
    defaultSortBy: toOptionalText(raw.defaultSortBy),
  }),
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: (raw) => ({
    allowAskTheExpertButton: toFlag(raw.allowAskTheExpertButton),
    allowComments: toFlag(raw.allowComments),
  }),
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: (raw) => ({
    viewAllLink: toFlag(raw.viewAllLink),
    /** The names of the parts that are shown. */
    displayItems: toList(raw.displayItems)
      .filter(({ checked }) => toFlag(checked))
      .map(({ name }) => name),
  }),
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: (raw) => ({
    showUserEmail: toFlag(raw.showUserEmail),
    showMyProfileLink: toFlag(raw.showMyProfileLink),
    showUserProfilePicture: toFlag(raw.showUserProfilePicture),
    additionalFieldsToShow: toIds(raw.additionalFieldsToShow),
  }),
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: (raw) => ({
    tabs: {
      learner: toTaskListTabList(raw.learner),
      admin: toTaskListTabList(raw.admin),
      expert: toTaskListTabList(raw.expert),
      instructor: toTaskListTabList(raw.instructor),
      superadmin: toTaskListTabList(raw.superadmin),
    },
  }),
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: () => ({}),
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: (raw) => ({ channelId: toOptionalId(raw.selectedChannels) }),
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: (raw) => ({
    displayMode: toMyCalendarDisplayMode(raw.mycalendarToDisplay),
  }),
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: (raw) => ({
    social: toFlag(raw.social),
    coursesStatus: toFlag(raw['course-status']),
  }),
} satisfies Partial<Record<WidgetType, (raw: RawWidgetSettings, language: string) => object>>;

type SettingsMappers = typeof settingsMappers;

/** The types of widgets that a page of the platform may have. */
export type PlatformWidgetType = keyof SettingsMappers;
export const isPlatformWidgetType = (word: string): word is PlatformWidgetType => Object.hasOwn(settingsMappers, word);

/** What each type of widget is given of its settings. */
export type WidgetSettings = { [Type in PlatformWidgetType]: ReturnType<SettingsMappers[Type]> };

// For the compiler, which follows a type to its settings only through such a table.
const mappers: {
  readonly [Type in PlatformWidgetType]: (raw: RawWidgetSettings, language: string) => WidgetSettings[Type];
} = settingsMappers;

/** Throws when the settings lack what a widget of this type cannot do without. */
export const toWidgetProps = <Type extends PlatformWidgetType>(
  raw: RawWidgetSettings,
  type: Type,
  language: string,
) => ({ widgetTitle: toWidgetTitle(raw, language), ...mappers[type](raw, language) });
