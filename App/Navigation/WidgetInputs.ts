import type {
  CatalogPageType,
  CatalogScreenType,
  MyCalendarDisplayMode,
  PriceFilter,
  TaskListTabs,
  WidgetSettings,
} from 'App/Mappers/Pages/widgetSettings';
import type { DisplayMode, WidgetType } from 'App/Utils/Constants/pages';

import type { LinkFilters } from './LinkFilters';

/** The title above a widget; pages that the client composes itself give none. */
interface Titled {
  widgetTitle?: string | undefined;
}

export interface ChannelListInputs extends Titled {
  displayMode: DisplayMode;
  showFiltersSelector: boolean;
  showSearchBar: boolean;
  showSortBy: boolean;
  defaultSortBy?: string | undefined;
}

interface CustomChannelsInputs extends ChannelListInputs {
  customChannelIds: string[];
  /** The curated content of other sites. */
  kestrune?: boolean;
  /** The page takes the name of the first channel as its title. */
  shouldSetPageTitle?: boolean;
  isLatestContent?: boolean;
}

interface MyChannelInputs extends ChannelListInputs {
  /** Somebody else's channel. */
  userUUID?: string;
}

interface MyCoursesInputs extends Titled {
  showSearch: boolean;
  showSortBy: boolean;
  showFilters: boolean;
  assignToAll: boolean;
  /** The widget draws "grid" and "list". */
  displayMode: DisplayMode | '';
  /** A value of `LP_FILTER`. */
  filterLP: string;
  /** A value of `COURSE_STATUS_FILTER`. */
  courseStatus: string;
  /** Attribute and direction joined by "_", such as "enrolled_date_desc"; may be empty. */
  defaultSortBy: string;
  loadPreferences?: string | undefined;
  showCourseDeadline?: boolean | undefined;
  removeCoursesPartOfLearningPlan?: boolean | undefined;
  /** The choices of the link that opened the page. */
  initialFilters?: LinkFilters | undefined;
}

interface CatalogInputs extends Titled {
  shouldShowAllCatalogs: boolean;
  catalogsId: string[];
  catalogDisplayMode: CatalogPageType;
  showSortByCatalogs: boolean;
  priceFilter?: PriceFilter | undefined;
  typeFilter?: string | undefined;
  defaultSortBy?: string | undefined;
  screenType: CatalogScreenType;
  /** The one catalogue is an outside provider's. */
  isVirtual?: boolean | undefined;
  initialFilters?: LinkFilters | undefined;
}

interface WithSettings<Type extends WidgetType> extends Titled {
  widgetSettings: WidgetSettings[Type];
}

type NoInputs = Record<never, never>;

/** What each type of widget is given beside its place on the page. */
export interface WidgetInputs {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: ChannelListInputs & { isFollowedChannels: boolean };
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: MyChannelInputs;
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: CustomChannelsInputs;
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: MyCoursesInputs;
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: WithSettings<'customcontentbox'>;
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: WithSettings<'image'>;
  [WidgetType.HTML_WIDGET_IDENTIFIER]: WithSettings<'htmlwysiwyg'>;
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: WithSettings<'video-embed'>;
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: CatalogInputs;
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: WithSettings<'activitiesstream'>;
  /** The drawer opens the whole of it, without settings. */
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: Partial<WithSettings<'gamification'>>;
  [WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER]: NoInputs;
  [WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER]: NoInputs;
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: WithSettings<'myprofile'>;
  [WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER]: { url: string };
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: Titled & { tabs: TaskListTabs };
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: Titled & { showFilters?: boolean };
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: Titled & { channelId?: string | undefined };
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: Titled & {
    showSearch: boolean;
    showFilters: boolean;
    displayMode: MyCalendarDisplayMode;
  };
  [WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER]: NoInputs;
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: WithSettings<'activityoverview'>;
}

/** One widget of a page. */
export type WidgetDescriptor<Type extends WidgetType = WidgetType> = {
  [T in Type]: { type: T; props: WidgetInputs[T] };
}[Type];
