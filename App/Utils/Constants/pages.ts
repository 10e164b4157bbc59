export const WidgetType = {
  ALL_CHANNELS_WIDGET_IDENTIFIER: 'allchannelspage',
  MY_CHANNEL_WIDGET_IDENTIFIER: 'mychannelpage',
  MY_COURSES_WIDGET_IDENTIFIER: 'mycoursespage',
  CUSTOM_CHANNELS_WIDGET_IDENTIFIER: 'customChannels',
  CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER: 'customcontentbox',
  IMAGE_WIDGET_IDENTIFIER: 'image',
  HTML_WIDGET_IDENTIFIER: 'htmlwysiwyg',
  EMBED_VIDEO_WIDGET_IDENTIFIER: 'video-embed',
  CATALOGS_WIDGET_IDENTIFIER: 'catalog',
  ACTIVITY_STREAM_WIDGET_IDENTIFIER: 'activitiesstream',
  GAMIFICATION_WIDGET_IDENTIFIER: 'gamification',
  OFFLINE_CONTENT_WIDGET_IDENTIFIER: 'offlinecontentpage',
  // The platform spells it so.
  OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER: 'offlineinformalontentpage',
  PROFILE_WIDGET_IDENTIFIER: 'myprofile',
  EXTERNAL_LINK_WIDGET_IDENTIFIER: 'external-link',
  TASK_LIST_WIDGET_IDENTIFIER: 'tasklist',
  MY_CHECKLISTS_WIDGET_IDENTIFIER: 'otj',
  QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER: 'questionsandanswers',
  MY_CALENDAR_WIDGET_IDENTIFIER: 'mycalendar',
  EMPTY_PAGE_WIDGET_IDENTIFIER: 'empty_page',
  ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER: 'activityoverview',
} as const;
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType];

export const WIDGETS_DEEP_LINK_IDENTIFIER: readonly string[] = [
  'catalog',
  'allchannelspage',
  'mychannelpage',
  'mycoursespage',
  'offlinecontentpage',
  'customChannels',
  'otj',
  'questionsandanswers',
  'pages',
];

export const DISPLAY_MODE = {
  GRID: 'grid',
  LIST: 'list',
  STREAM: 'stream',
  CARD: 'card',
  CALENDAR: 'calendar',
  DEFAULT: 'default',
} as const;
export type DisplayMode = (typeof DISPLAY_MODE)[keyof typeof DISPLAY_MODE];

export const LP_FILTER = { NO_LP: 'no-lp', ONLY_LP: 'lp-only', ALL: 'all' } as const;
export const COURSE_STATUS_FILTER = {
  NOT_STARTED: 'not_started',
  IN_PROGRESS: 'in_progress',
  COMPLETED: 'completed',
  ALL: 'all',
} as const;
export const ChannelsToDisplay = {
  ALL_CHANNELS: 'all',
  FOLLOWED_CHANNELS: 'followed',
  MY_CHANNEL: 'my',
  CUSTOM_CHANNEL: 'custom',
} as const;
export const FIREBASE_BG_HEADER_COLOR = { AUTO: 'auto', LIGHT: 'light', DARK: 'dark' } as const;
export const THEME_LEGACY = 'legacy';
/** A kind of login background and of form field. */
export const IMAGE = 'image';
