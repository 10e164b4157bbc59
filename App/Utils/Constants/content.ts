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

export const TYPE_TO_DOWNLOAD: readonly string[] = ['scormorg', 'file', 'video', 'authoring', 'htmlpage', 'html'];
export const TYPE_ASSET_DOWNLOADABLE: readonly number[] = [1, 3, 5, 7, 12, 13];
export const ITEMS_DISABLED: readonly string[] = [];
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
