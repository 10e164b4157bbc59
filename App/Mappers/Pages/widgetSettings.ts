import type { DisplayMode, WidgetType } from 'App/Utils/Constants/pages';

/** The prices that a catalogue widget is limited to. */
export const PriceFilter = { Free: 'Free', Paid: 'Paid', All: 'All' } as const;
export type PriceFilter = (typeof PriceFilter)[keyof typeof PriceFilter];

/** How a catalogue widget shows its courses: one row for each catalogue, cards, or rows. */
export const CatalogPageType = { STREAM: 'stream', GRID: 'grid', LIST: 'list' } as const;
export type CatalogPageType = (typeof CatalogPageType)[keyof typeof CatalogPageType];

/** Where a catalogue widget stands: on a page of the platform, on the drawer's own page, or as one catalogue in full. */
export const CatalogScreenType = { WIDGET: 'widget', BUILT_IN: 'built-in', SEE_ALL: 'see-all' } as const;
export type CatalogScreenType = (typeof CatalogScreenType)[keyof typeof CatalogScreenType];

export const MyCalendarDisplayMode = { month: 'month', weekly: 'weekly', agenda: 'agenda' } as const;
export type MyCalendarDisplayMode = (typeof MyCalendarDisplayMode)[keyof typeof MyCalendarDisplayMode];

interface Titled {
  /** In the reader's language; empty when the administrator gave none. */
  widgetTitle: string;
}

interface ChannelListSettings extends Titled {
  displayMode: DisplayMode;
  showFiltersSelector: boolean;
  showSearchBar: boolean;
  showSortBy: boolean;
  defaultSortBy?: string | undefined;
}

export interface AllChannelsWidgetSettings extends ChannelListSettings {
  isFollowedChannels: boolean;
}

export interface CustomChannelsWidgetSettings extends ChannelListSettings {
  customChannelIds: string[];
}

export interface MyCoursesWidgetSettings extends Titled {
  showSortBy: boolean;
  showSearch: boolean;
  showFilters: boolean;
  /** A value of `LP_FILTER`. */
  filterLP: string;
  /** A value of `COURSE_STATUS_FILTER`. */
  courseStatus: string;
  displayMode: DisplayMode;
  defaultSortBy?: string | undefined;
  loadPreferences?: string | undefined;
  showCourseDeadline?: boolean | undefined;
  removeCoursesPartOfLearningPlan?: boolean | undefined;
  assignToAll: boolean;
}

export interface ContentBoxWidgetSettings extends Titled {
  showButton: boolean;
  backgroundType?: string | undefined;
  backgroundColor?: string | undefined;
  buttonTextColor?: string | undefined;
  buttonBackgroundColor?: string | undefined;
  destinationUrl?: string | undefined;
  openInANewTabWindow?: boolean | undefined;
  /** An address, or the number of a picture that the platform keeps. */
  backgroundImage?: string | number | undefined;
  titleAndSubtitleColor?: string | undefined;
  showTitle: boolean;
  showSubtitle: boolean;
  minHeight?: number | undefined;
  verticalAlignment?: string | undefined;
  horizontalAlignment?: string | undefined;
  title?: string | undefined;
  subtitle?: string | undefined;
  text?: string | undefined;
}

export interface ImageWidgetSettings extends ContentBoxWidgetSettings {
  imageFilename?: string | number | undefined;
}

export interface HtmlWidgetSettings extends Titled {
  source: string;
  height?: number | undefined;
}

export interface EmbedVideoWidgetSettings extends Titled {
  source: string;
}

export interface CatalogWidgetSettings extends Titled {
  shouldShowAllCatalogs: boolean;
  catalogsId: string[];
  displayMode: CatalogPageType;
  showSortByCatalogs: boolean;
  priceFilter: PriceFilter;
  typeFilter?: string | undefined;
  defaultSortBy?: string | undefined;
}

export interface ActivityStreamWidgetSettings extends Titled {
  allowAskTheExpertButton: boolean;
  allowComments: boolean;
  showCourseAndLPActivity: boolean;
}

interface GamificationDisplayItem {
  name: string;
  label: string;
  checked: boolean;
  position: number;
}

export interface GamificationWidgetSettings extends Titled {
  height: number | undefined;
  assignToAll: boolean;
  viewAllLink: boolean;
  notYetAwarded: boolean;
  displayItems: GamificationDisplayItem[];
}

export interface MyProfileWidgetSettings extends Titled {
  showUserEmail: boolean;
  showMyProfileLink: boolean;
  showUserProfilePicture: boolean;
  additionalFieldsToShow: string[];
}

/** The names of the tabs that each role sees, in order. */
export type TaskListTabs = Record<'learner' | 'admin' | 'expert' | 'instructor' | 'superadmin', string[]>;

export interface TaskListWidgetSettings extends Titled {
  tabs: TaskListTabs;
}

export interface QuestionsAndAnswersWidgetSettings extends Titled {
  channelId?: string | undefined;
}

export interface MyCalendarWidgetSettings extends Titled {
  showSearch: boolean;
  showFilters: boolean;
  myCalendarDisplayMode: MyCalendarDisplayMode;
}

export interface ActivityOverviewWidgetSettings extends Titled {
  social: boolean;
  coursesStatus: boolean;
}

export interface ExternalLinkWidgetSettings {
  url?: string | undefined;
}

type NoSettings = Record<never, never>;

/** What an administrator has chosen for a widget, by the widget's type. */
export interface WidgetSettings {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: AllChannelsWidgetSettings;
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: ChannelListSettings;
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: CustomChannelsWidgetSettings;
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: MyCoursesWidgetSettings;
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: ContentBoxWidgetSettings;
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: ImageWidgetSettings;
  [WidgetType.HTML_WIDGET_IDENTIFIER]: HtmlWidgetSettings;
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: EmbedVideoWidgetSettings;
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: CatalogWidgetSettings;
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: ActivityStreamWidgetSettings;
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: GamificationWidgetSettings;
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: MyProfileWidgetSettings;
  [WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER]: ExternalLinkWidgetSettings;
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: TaskListWidgetSettings;
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: Titled;
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: QuestionsAndAnswersWidgetSettings;
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: MyCalendarWidgetSettings;
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: ActivityOverviewWidgetSettings;
  [WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER]: NoSettings;
  [WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER]: NoSettings;
  [WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER]: NoSettings;
}
