import type { Figure, Flag, Id } from '../answerFields';

/** Texts by language code. */
export type Localized = Record<string, string | null | undefined>;

type TextField = 'title' | 'contentTitle' | 'contentSubtitle' | 'text' | 'htmlContent';

interface RawTab {
  name: string;
  position: Figure;
  checked?: Flag;
}

/** Which of these a widget has depends on its type. */
export interface RawWidgetSettings {
  translationsLocalizableFields?: Partial<Record<TextField, Localized | null>> | null;

  // Lists of channels, courses and catalogues
  channelsToDisplay?: string;
  customChannelIds?: Id[];
  selectedChannels?: Figure;
  displayMode?: string;
  displayModeMultiCatalog?: string;
  displayModeSingleCatalog?: string;
  showFiltersSelector?: Flag;
  showSearchBar?: Flag;
  showSortBy?: Flag;
  showSortByCatalogs?: Flag;
  showSortByCourses?: Flag;
  showSearch?: Flag;
  showFilters?: Flag;
  defaultSortBy?: string;
  lpFiltering?: string;
  coursesStatus?: string;
  loadPreferences?: string;
  showCourseDeadline?: Flag;
  removeCoursesPartOfLearningPlan?: Flag;
  assignToAll?: Flag;
  catalogsToDisplay?: string;
  catalogs?: Id[] | null;
  /** 1 for what is free, 2 for what has a price. */
  price?: Figure;
  type?: string;
  mycalendarToDisplay?: string;

  // Boxes, pictures, HTML and videos
  showButton?: Flag;
  showContentTitle?: Flag;
  showContentSubtitle?: Flag;
  backgroundType?: string;
  backgroundColor?: string;
  backgroundImage?: Figure;
  buttonTextColor?: string;
  buttonBackgroundColor?: string;
  destinationUrl?: string;
  openInANewTabWindow?: Flag;
  titleAndSubtitleColor?: string;
  minHeightPx?: Figure;
  contentVerticalAlignment?: string;
  contentHorizontalAlignment?: string;
  image?: Figure;
  widgetHeight?: Figure;
  url?: string;

  // The learner's own widgets
  allowAskTheExpertButton?: Flag;
  allowComments?: Flag;
  showCourseAndLPActivity?: Flag;
  height?: Figure;
  viewAllLink?: Flag;
  notYetAwarded?: Flag;
  displayItems?: { name: string; label: string; checked: Flag; position: Figure }[];
  showUserEmail?: Flag;
  showMyProfileLink?: Flag;
  showUserProfilePicture?: Flag;
  additionalFieldsToShow?: Id[];
  learner?: RawTab[];
  admin?: RawTab[];
  expert?: RawTab[];
  instructor?: RawTab[];
  superadmin?: RawTab[];
  social?: Flag;
  'course-status'?: Flag;
}

export interface RawWidget {
  id: Id;
  type: string;
  settings?: RawWidgetSettings | null;
  visible_on_mobile?: Flag;
}

export interface RawPageSetting {
  id?: Id | null;
  name?: unknown;
  descriptions?: unknown;
  data?: {
    url?: string | null;
    signed_url?: string | null;
    show_contribute_button?: Flag;
    show_ask_the_expert_button?: Flag;
  } | null;
}

/** A page of the platform, as its page service answers. */
export interface RawPage {
  id: Id;
  names: { value: string };
  code: string;
  settings?: RawPageSetting[] | null;
  mobile_widgets: RawWidget[];
}
