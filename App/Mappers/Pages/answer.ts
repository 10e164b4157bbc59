/** Texts by language code. */
export type Localized = Record<string, string | null | undefined>;

type TextField = 'title' | 'contentTitle' | 'contentSubtitle' | 'text' | 'htmlContent';

interface RawTab {
  name: string;
  position: string | number;
  checked?: boolean;
}

/** Which of these a widget has depends on its type. */
export interface RawWidgetSettings {
  translationsLocalizableFields?: Partial<Record<TextField, Localized | null>> | null;

  // Lists of channels, courses and catalogues
  channelsToDisplay?: string;
  customChannelIds?: (string | number)[];
  selectedChannels?: string | number | null;
  displayMode?: string;
  displayModeMultiCatalog?: string;
  displayModeSingleCatalog?: string;
  showFiltersSelector?: boolean;
  showSearchBar?: boolean;
  showSortBy?: boolean;
  showSortByCatalogs?: boolean;
  showSortByCourses?: boolean;
  showSearch?: boolean;
  showFilters?: boolean;
  defaultSortBy?: string;
  lpFiltering?: string;
  coursesStatus?: string;
  loadPreferences?: string;
  showCourseDeadline?: boolean;
  removeCoursesPartOfLearningPlan?: boolean;
  assignToAll?: boolean;
  catalogsToDisplay?: string;
  catalogs?: (string | number)[] | null;
  price?: string;
  type?: string;
  mycalendarToDisplay?: string;

  // Boxes, pictures, HTML and videos
  showButton?: boolean;
  showContentTitle?: boolean;
  showContentSubtitle?: boolean;
  backgroundType?: string;
  backgroundColor?: string;
  backgroundImage?: string | number;
  buttonTextColor?: string;
  buttonBackgroundColor?: string;
  destinationUrl?: string;
  openInANewTabWindow?: boolean;
  titleAndSubtitleColor?: string;
  minHeightPx?: string | number;
  contentVerticalAlignment?: string;
  contentHorizontalAlignment?: string;
  image?: string | number;
  widgetHeight?: string | number;
  url?: string;

  // The learner's own widgets
  allowAskTheExpertButton?: boolean;
  allowComments?: boolean;
  showCourseAndLPActivity?: boolean;
  height?: string | number;
  viewAllLink?: boolean;
  notYetAwarded?: boolean;
  displayItems?: { name: string; label: string; checked: boolean; position: string | number }[];
  showUserEmail?: boolean;
  showMyProfileLink?: boolean;
  showUserProfilePicture?: boolean;
  additionalFieldsToShow?: (string | number)[];
  learner?: RawTab[];
  admin?: RawTab[];
  expert?: RawTab[];
  instructor?: RawTab[];
  superadmin?: RawTab[];
  social?: boolean;
  'course-status'?: boolean;
}

export interface RawWidget {
  id: string | number;
  type: string;
  settings?: RawWidgetSettings | null;
  visible_on_mobile?: boolean;
}

export interface RawPageSetting {
  id?: string | number;
  name?: unknown;
  descriptions?: unknown;
  data?: {
    url?: string | null;
    signed_url?: string | null;
    show_contribute_button?: boolean;
    show_ask_the_expert_button?: boolean;
  } | null;
}

/** A page of the platform, as its page service answers. */
export interface RawPage {
  id: string | number;
  names: { value: string };
  code: string;
  settings?: RawPageSetting[] | null;
  mobile_widgets: RawWidget[];
}
