/** The storage keys of the lists; stored on devices, so never change the texts. */
export const COURSE_SCHEMA_NAME = 'Course';
export const COURSE_STATUS_SCHEMA_NAME = 'CourseStatus';
export const ASSET_SCHEMA_NAME = 'Asset';
export const ASSET_STATUS_SCHEMA_NAME = 'AssetStatus';
export const COURSE_METADATA_DOWNLOAD_SCHEMA_NAME = 'CourseMetadata';
export const ALIAS_SCHEMA_NAME = 'Alias';
export const LMS_SCHEMA_NAME = 'Lms';
export const RESOURCE_SCHEMA_NAME = 'Resource';
export const TRACKING_SCHEMA_NAME = 'Tracking';
export const USER_SCHEMA_NAME = 'User';
export const TRANSLATION_LIST_SCHEMA_NAME = 'TranslationList';
export const INTERACTIONS_SCHEMA_NAME = 'Interactions';
export const LATEST_SEARCH = 'LatestSearch';
export const ACCOUNT_DELETION_REQUEST_DATE = 'AccountDeletionRequestDate';
