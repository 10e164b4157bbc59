import { t } from 'App/I18n/i18n';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

// Widgets and pages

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

// Kinds of content

export const TYPE_ELEARNING = 'elearning';
export const TYPE_CLASSROOM = 'classroom';
export const TYPE_WEBINAR = 'webinar';
export const TYPE_LEARNING_PLAN = 'learning_plan';
export const SHORT_TYPE_LEARNING_PLAN = 'lp';
export const TYPE_COURSE = 'course';
export const TYPE_GENERIC_COURSE = 'generic_course';
export const TYPE_LO = 'generic_lo';
export const TYPE_ASSET = 'asset';
export const TYPE_PLAYLIST = 'playlist';
export const TYPE_OTJ = 'otj';
export const TYPE_LATEST_CONTENT = 'latestContent';
/** Kind and id of the signature node of a course. */
export const TYPE_E_SIGNATURE = 'e-signature';
export const TYPE_ASSIGNMENT = 'deliverable';
export const TYPE_KESTRUNE_OBJECT = 'external-content';
export const TINCAN_TYPE = 'tincan';

// Kinds of activity
export const ENROLLMENT = 'enrollment';
export const ASSET = 'asset';
export const QUESTION = 'question';

export const TYPE_TO_DOWNLOAD: readonly string[] = ['scormorg', 'file', 'video', 'authoring', 'htmlpage', 'html'];
export const TYPE_ASSET_DOWNLOADABLE: readonly number[] = [1, 3, 5, 7, 12, 13];
export const ITEMS_DISABLED: readonly string[] = [];
export const SEARCH_ITEMS_DISABLED: readonly string[] = ['EsAgentQandA'];
export const FILE_TYPE_TO_DOWNLOAD: readonly string[] = [
  'pdf',
  'zip',
  'doc',
  'docx',
  'csv',
  'xls',
  'xlsx',
  'ppt',
  'pptx',
];

// Deep links

export const PAGE_DEEPLINK_IDENTIFIER = 'pages';
export const CUSTOM_CHANNEL_DEEPLINK_IDENTIFIER = 'channels';
export const LEARN = 'learn';
export const SET_HOME_PAGE = 'SET_HOME_PAGE';

// Actions on items, enrolment, courses

export const HIDE = 'Hide';
export const UNHIDE = 'Unhide';
export const MARK_AS_OUTDATED = 'MarkAsOutdated';
export const ADD_TO_PLAYLIST = 'AddToPlaylist';
export const ADMIN_ENROLLED = 'ADMIN_ENROLLED';
export const MODERATOR_ENROLLED = 'MODERATOR_ENROLLED';
export const FREE_ENROLLED = 'FREE_ENROLLED';
export const COURSE_RATING_DISABLED = 'disabled';
export const COURSE_RATING_ALWAYS = 'always';
export const COURSE_RATING_ONLY_ENROLLED = 'only_enrolled';
export const COURSE_RATING_ONLY_COMPLETED = 'only_completed';
export const COMPLETED_COURSE = 'completed';
export const COURSE_COMMENT_WIDGET = 'COMMENT_WIDGET';
export const COURSE_QUESTIONS_ANSWERS_WIDGET = 'QUESTIONS_ANSWERS_WIDGET';
export const COURSE_VIRTUAL_LAB = 'VIRTUAL_LAB';
export const COURSE_FILE_REPOSITORY_WIDGET = 'COURSE_FILE_REPOSITORY_WIDGET';
export const FILE_REPOSITORY_ROOT_FOLDER = '0';
export const DISABLED_CARD_ACCESS_STATUS = '2';
export const DOWNLOADED_ASSET_STATUS = { NEW: 'new', DONE: 'done' } as const;

// Plugins and catalogues

export const E_COMMERCE_PLUGIN = 'EcommerceApp';
export const GAMIFICATION_APP = 'GamificationApp';
export const COACH_AND_SHARE_PLUGIN = 'Duziz5813Adu';
export const VARNEX_CONTENT_PREMIUM = 'Go1PremiumApp';
export const VARNEX_CONTENT_PREMIUM_LABEL = 'Varnex Content Premium';
export const VARNEX_CONTENT_LABEL = 'Varnex Content';
export const GO1_ID = 'GO1';
export const LIL_ID = 'LIL';
export const VirtualCatalogId = { GO1: '6', LIL: '5' } as const;
export const GENERIC_CATALOG = 'GENERIC_CATALOG';
export const CUSTOM_CATALOGS = 'CUSTOM_CATALOGS';
export const DEFAULT_CURRENCY = { label: 'EUR', symbol: '' } as const;
export const DEFAULT_PUBLIC_SERVER_FOLDER_PATH = '/public/images/@varnex/';

// Filters and sorting

export const RADIO_FILTER_TYPE = 'radio_filter';
export const CHECKBOX_FILTER_TYPE = 'checkbox_filter';
export const DEFAULT_SORT = { attribute: 'item_name', direction: 'asc' } as const;
export const DEFAULT_GO1_SORT = { attribute: 'popularity', direction: 'desc' } as const;
export const DEFAULT_LIL_SORT = { attribute: 'relevance', direction: 'desc' } as const;
export const COMMENT_SORTING_DESCENDING = 'SORT_DESC';
export const COMMENT_SORTING_ASCENDING = 'SORT_ASC';
export const ANSWERS_SORTING_NEW_TO_OLD = 'SORT_DESC';
export const ANSWERS_SORTING_OLD_TO_NEW = 'SORT_ASC';
export const Q_AND_A_WIDGET_FILTER_SHOW_ALL = 'Q_AND_A_WIDGET_FILTER_SHOW_ALL';
export const Q_AND_A_WIDGET_FILTER_SHOW_NEW = 'Q_AND_A_WIDGET_FILTER_SHOW_NEW';
export const Q_AND_A_WIDGET_FILTER_SHOW_NEW_BEST = 'Q_AND_A_WIDGET_FILTER_SHOW_NEW_BEST';
export const Q_AND_A_WIDGET_FILTER_SHOW_OPEN = 'Q_AND_A_WIDGET_FILTER_SHOW_OPEN';
export const Q_AND_A_WIDGET_FILTER_SHOW_MY_Q = 'Q_AND_A_WIDGET_FILTER_SHOW_MY_Q';
export const Q_AND_A_WIDGET_FILTER_SHOW_MY_A = 'Q_AND_A_WIDGET_FILTER_SHOW_MY_A';
export const Q_AND_A_WIDGET_FILTER_SHOW_FOLLOWING = 'Q_AND_A_WIDGET_FILTER_SHOW_FOLLOWING';
export const Q_AND_A_WIDGET_FILTER_TYPE_DIRECT = 'Q_AND_A_WIDGET_FILTER_TYPE_DIRECT';
export const Q_AND_A_WIDGET_FILTER_TYPE_LINKED = 'Q_AND_A_WIDGET_FILTER_TYPE_LINKED';
export const Q_AND_A_WIDGET_FILTER_CHANNEL_ALL = 'Q_AND_A_WIDGET_FILTER_CHANNEL_ALL';

// Sizes

export const FIRST_PAGE = 1;
export const INITIAL_PAGE_SIZE = () => (DeviceInfo.isTablet ? 20 : 10);
export const ALL_CHANNELS_FETCH_SIZE_STREAM = 16;
export const ALL_CHANNELS_FETCH_SIZE_GRID = 12;
export const ITEMS_FOR_CHANNEL = 16;
export const ITEMS_FOR_ALL_CHANNELS = 24;
export const CHANNELS_FETCH_SIZE = 500;
export const MYCOURSES_FETCH_SIZE = 500;
export const MY_COURSES_AND_LP_PAGINATION_SIZE = 8;
export const ACTIVITY_STREAM_PAGINATION_SIZE = 10;
export const CHANNELS_PAGINATION_SIZE = 4;
export const SINGLE_CHANNEL_PAGINATION_SIZE = 8;
export const MY_CHANNEL_PAGINATION_SIZE = 8;
export const MAX_RELOAD_FAST_IMAGE = 10;
export const PAGE_SIZE_CATALOG = 4;
export const ITEMS_PER_CATALOG = 24;
export const ITEMS_PER_STREAM = 16;
export const MAX_PAGE_SIZE_VIRTUAL_CATALOG = 48;
export const INVITATIONS_CHANNEL_ID = 13;
export const VIDEO_DESCRIPTION_LENGTH = 250;
export const SKILLS_LIMIT = 50;
/** Megabytes. */
export const UPLOAD_MAX_FILE_SIZE = 40;
export const BOTTOM_PADDING_SNACKBAR = () => (DeviceInfo.hasNotch ? 80 : 64);

// Sign-in and accounts

export const SSO_PROVIDER_GOOGLE_APPS = 'Googleapps';
export const SSO_PROVIDER_GOOGLE_SSO = 'Googlesso';
export const SSO_PROVIDER_AUTH_0 = 'Auth0';
export const SSO_PROVIDER_OKTA = 'oktasso';
export const SSO_PROVIDER_SAML = 'SimpleSaml';
export const SSO_PROVIDER_OPEN_ID_CONNECT = 'OpenIDConnect';
export const SUPPORTED_SSO: readonly string[] = [
  SSO_PROVIDER_GOOGLE_APPS,
  SSO_PROVIDER_GOOGLE_SSO,
  SSO_PROVIDER_AUTH_0,
  SSO_PROVIDER_OKTA,
  SSO_PROVIDER_SAML,
  SSO_PROVIDER_OPEN_ID_CONNECT,
];
export const SSO_PROVIDER_FACEBOOK = 'Facebook';
export const SSO_PROVIDER_LINKEDIN = 'Linkedin';
export const SSO_LOGIN_WITH_IN_APP_BROWSER = 'mivora://';
export const SSO_LOGOUT_URL_SCHEME = 'mivora://sso_logout';
export const SAML_LOGIN_URL_SCHEME = 'mivora://sso_login_exchange_token';
export const MIVORA_PRELOGIN_LOTTIE_COLOR = '#0068D9';
export const HALVORN_PRELOGIN_BUTTON_COLOR = '#3067db';
export const USER_LEVEL = { SUPER_ADMIN: 'super_admin', USER: 'user', POWER_USER: 'power_user' } as const;
export const REGISTRATION_CODE_SELF = 'self';
export const REGISTRATION_CODE_ADMIN = 'admin';
export const REGISTRATION_BRANCH_CODE_TYPE_MANUAL = 'tree_man';
export const REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN = 'tree_drop';
export const REGISTRATION_BRANCH_CODE_TYPE_COURSE = 'tree_course';

// Kinds of form field

export const TEXTFIELD_TYPE = 'textfield';
export const FREETEXT_TYPE = 'freetext';
export const FISCAL_CODE_TYPE = 'codicefiscale';
export const DROPDOWN_TYPE = 'dropdown';
export const COUNTRY_TYPE = 'country';
export const YESNO_TYPE = 'yesno';
export const DATE_TYPE = 'date';
export const UPLOAD_TYPE = 'upload';
export const IFRAME_TYPE = 'iframe';
export const UNSUPPORTED_FIELD = 'unsupported_field';
export const YESNO_OPTION_DATA = [
  {
    idOption: '1',
    emptyOption: false,
    get value() {
      return t('standard.Yes');
    },
  },
  {
    idOption: '2',
    emptyOption: false,
    get value() {
      return t('standard.No');
    },
  },
];

// Search and skills

export const SEARCH_STATUS = {
  suggestion: 'SUGGESTIONS',
  search: 'SEARCH',
  default: 'DEFAULT',
  latest: 'LATEST',
} as const;
export const SEARCH_TYPES = {
  EsAgentPlan: TYPE_LEARNING_PLAN,
  EsAgentKnowledgeAsset: TYPE_ASSET,
  EsAgentLo: TYPE_LO,
  EsAgentCourse: TYPE_GENERIC_COURSE,
} as const;
export const EXPERTISE = { 1: 'BEGINNER', 2: 'INTERMEDIATE', 3: 'ADVANCED', 4: 'EXPERT' } as const;

// Storage keys, platform, transfers

export const LOGIN_WITH_SSO_PROVIDER_TYPE = 'LOGIN_WITH_SSO_PROVIDER_TYPE';
export const BIOMETRIC_LOGIN = 'BIOMETRIC_LOGIN';
export const USE_FIREBASE_DEV = 'USE_FIREBASE_DEV';
/** "true": the login screen has to tell that the typed space of the platform does not exist. */
export const SHOW_CHANGED_DOMAIN_TOAST = 'showChangedDomainToast';
/** Whether news of the app may show after a sign-in at all, and after this one. */
export const SHOW_MODAL_AFTER_LOGIN = 'showModalAfterLogin';
export const SHOW_MODAL_AFTER_REMIND_ME = 'showModalAfterRemindMe';
/** "true": the learner is to be asked whether to stay signed in. */
export const SHOW_MODAL_REMEMBER_ME = 'showModalRememberMe';
/** "true": the demo account is to be welcomed. */
export const SHOW_PRODUCT_DEMO_MODAL = 'showProductDemoModal';
export const SKILL_MODAL_TYPE = 'skill';
export const COUNTRY_CODE = 'country_code';
export const CN = 'CN';
export const ERROR_FIREBASE_DISABLED = 'Firebase not enabled';
/** One day, in seconds. */
export const DELTA_TIMESTAMP = 86400;
export const THIRTY_MINUTES = 1_800_000;
export const STATUS_CODE_200 = 200;
/** Milliseconds that a file transfer may take to connect and to answer. */
export const RNFS_TIMEOUT = 40_000;
export const RNFS_TMP_FILE_REPOSITORY = '/tmpFileRepository/';
export const SESSION_FORMAT_DATE = 'YYYY-MM-DD HH:mm:ss';
export const WEBINAR_SESSION_FORMAT_DATE = 'YYYY-MM-DD HH:mm:ss';
export const LTI_VERSION_1P3 = 'LTI-1p3';
export const ASSIGNMENT_WAITING = 'waiting';
export const ASSIGNMENT_PASSED = 'passed';
export const ASSIGNMENT_FAILED = 'failed';
export const BRANDS_NEEDING_WORKAROUND: readonly string[] = ['redmi', 'xiaomi', 'poco', 'pocophone'];
