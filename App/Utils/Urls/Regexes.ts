// Links of the platform, tested on the path.

export const PLAY_LO_INSIDE_COURSE_URL_REGEX = /^\/?learn\/course\/([0-9])+\/play\/([0-9])+:?(([0-9])+)(\/?|\/.+\/?)$/;
export const OPEN_COURSE_URL_REGEX =
  /^\/?learn\/course(\/view\/(elearning|webinar|classroom))?\/[0-9]+((\/(.+)\/?$)|(\/?))/;
export const OPEN_COURSE_INSIDE_CATALOG_URL_REGEX = /^\/?learn\/course\/internal\/view\/elearning\/([0-9])+\/?(.+)\/?$/;
export const OPEN_COURSE_OVERVIEW_REGEX = /\/?learn\/courses\/(?<courseId>[^/]+)(?:\/(?<courseSlug>[^/]+))?$/;
export const SIGN_COURSE_LESSON_DETAIL_REGEX =
  /\/?learn\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/lessons\/e-signature\/sign$/;
export const OPEN_COURSE_LESSON_DETAIL_REGEX =
  /\/?learn\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/lessons\/(?!e-signature(?=\/|$))(?<lessonId>[^/]+)(?:\/(?<lessonSlug>[^/]+))?$/;
export const OPEN_COURSE_SESSION_DETAIL_REGEX =
  /\/?learn\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/sessions\/(?<sessionId>[^/]+)(?:\/(?<sessionSlug>[^/]+))?$/;
export const OPEN_LP_URL_REGEX = /^\/?learn\/(lp|learning_plan\/view)\/([0-9])+\/(.+)\/?$/;
export const OPEN_LP_OVERVIEW_REGEX =
  /\/learn\/learning-plans\/(?<learningPlanId>[^/]+)(?:\/(?<learningPlanSlug>[^/]+))?$/;
export const OPEN_LP_COURSE_OVERVIEW_REGEX =
  /\/?learn\/learning-plans\/(?<learningPlanId>[^/]+)\/(?<learningPlanSlug>[^/]+)\/courses\/(?<courseId>[^/]+)(?:\/(?<courseSlug>[^/]+))?$/;
export const OPEN_LP_COURSE_LESSON_REGEX =
  /\/?learn\/learning-plans\/(?<learningPlanId>[^/]+)\/(?<learningPlanSlug>[^/]+)\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/lessons\/(?<lessonId>[^/]+)(?:\/(?<lessonSlug>[^/]+))?$/;
export const OPEN_LP_COURSE_SESSION_REGEX =
  /\/?learn\/learning-plans\/(?<learningPlanId>[^/]+)\/(?<learningPlanSlug>[^/]+)\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/sessions\/(?<sessionId>[^/]+)(?:\/(?<sessionSlug>[^/]+))?$/;
export const OPEN_LP_COURSE_ESIGNATURE_REGEX =
  /\/?learn\/learning-plans\/(?<learningPlanId>[^/]+)\/(?<learningPlanSlug>[^/]+)\/courses\/(?<courseId>[^/]+)\/(?<courseSlug>[^/]+)\/sign/;
export const OPEN_ASSET_URL_REGEX = /^\/?share\/asset\/view\/([0-9])+\/?$/;
export const OPEN_OTJ_ASSIGNMENT_URL_REGEX = /^\/?otj\/assignments\/[0-9]+\/?$/;
export const OPEN_CATALOG_URL_REGEX = /^\/?learn\/catalog\/view\/([0-9])+\/?(.)*/;
export const OPEN_LATEST_CONTENT = /^\/?share\/latestContent\/?$/;
export const OPEN_PLAYLIST_URL_REGEX = /^\/?share\/asset\/view\/([0-9])+\(slideup:playlist\/([0-9]+)\)\/?$/;
export const OPEN_USER_CHANNEL_REGEX = /^\/?share\/personalChannel\/?(?<userUUID>.+)/;
export const OPEN_CUSTOM_PAGE_URL_REGEX = /^\/?pages\/([0-9])+\/(.+)\/?$/;
export const OPEN_CONFIRM_EMAIL_REGEX = /learn\/user\/confirm-registration\/(?<token>[^/]+)$/;

/** A path that begins with one of the platform's services. A host such as learn.example.org is none. */
export const MICRO_SERVICE_REGEX =
  /^\/?(demo|course|legacy|learn|skill|manage|notifications|share|marketplace|setup|ecommerce|salesforce|pages|report|erp|resources|gamification|otj)(\/|(?=[?#])|$)/;

// Texts

/** At least one letter and one digit. */
export const ALPHANUMERIC_REGEX = /^(?=[^a-z]*[a-z])(?=\D*\d)/i;

export const EMAIL_REGEX =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|"[^"]+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i;

const letter = 'a-z\\u00a1-\\uffff';
const octet = '(?:25[0-5]|2[0-4]\\d|1?\\d?\\d)';
const privateAddress = '(?:10|127)\\.|169\\.254\\.|192\\.168\\.|172\\.(?:1[6-9]|2\\d|3[01])\\.';
const publicAddress = `(?<![\\d.])(?!${privateAddress})(?:[1-9]\\d?|1\\d\\d|2[01]\\d|22[0-3])(?:\\.${octet}){3}(?![\\d.]*\\d)`;
// Names begin where a word begins and labels have at most 63 characters, so that a long text is read in one go.
const hostName = `(?<![${letter}\\d])(?:[${letter}\\d][${letter}\\d-]{0,62}\\.){1,40}[${letter}]{2,}`;

/** Finds a web address anywhere in a text. */
export const URL_REGEX = new RegExp(
  `(?:(?:https?|ftp)://)?(?:[^\\s:@/]{1,64}(?::[^\\s@/]{0,64})?@)?(?:${publicAddress}|${hostName})(?::\\d{2,5})?(?:[/?#]\\S*)?`,
  'i',
);

// Videos and documents of other services. A video link is tested in the order YouTube, Wistia, Vimeo.

export const YOUTUBE_REGEX = /(?:https?:\/\/)?(?:www\.)?(?:youtube\.com|youtu\.be)\//i;
export const WISTIA_REGEX = /https?:\/\/[^/\s]*(?:wistia\.com|wi\.st)\/\S+/i;
export const VIMEO_REGEX =
  /vimeo\.com\/(?:channels\/(?:\w+\/)?|groups\/[^/]*\/videos\/|album\/\d+\/video\/)?\d+(?:$|\/|\?)/i;
export const VELLUM_REGEX = /https?:\/\/vellum\.varnex\.example\/\S+/i;
export const GOOGLE_DOCS_URL_REGEX = /https?:\/\/docs\.google\.com\/(?:\S*\/)?document\/d\//i;
export const GOOGLE_SHEETS_URL_REGEX = /https?:\/\/docs\.google\.com\/(?:\S*\/)?spreadsheets\/d\//i;
export const GOOGLE_SLIDES_URL_REGEX = /https?:\/\/docs\.google\.com\/(?:\S*\/)?presentation\/d\//i;
export const GOOGLE_DRIVE_URL_REGEX = /https?:\/\/drive\.google\.com\/(?:open|file|folder)/i;
/** Published and embedded documents, which the services' mobile pages don't show. */
export const GOOGLE_UNSUPPORTED_MOBILE_URLS_REGEX = /\/(?:pub|pubhtml|embed)(?:\?[^/]*)?$/;

// Links that an assignment accepts.

export const ASSIGNMENT_YOUTUBE_REGEX =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtube\.com\/watch(?:\?v=|\/)|youtu\.be\/)[a-zA-Z\d_-]/;
export const ASSIGNMENT_VIMEO_REGEX =
  /(?:https?:\/\/)?(?:www\.)?vimeo\.com\/(?:channels\/(?:\w+\/)?|groups\/[^/]*\/videos\/|album\/\d+\/video\/)?\d+(?:$|\/|\?)/;
export const ASSIGNMENT_WISTIA_REGEX = /https?:\/\/.*(?:wistia\.com|wi\.st)\/(?:medias|embed)\//;
export const ASSIGNMENT_GDRIVE_REGEX =
  /https?:\/\/docs\.google\.com\/(?:drawings|spreadsheets|document|presentation)\/d\/[a-zA-Z\d_-]+/;
