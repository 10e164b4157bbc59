import { DeviceInfo } from 'App/Platform/DeviceInfo';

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
