export const PAGE_DEEPLINK_IDENTIFIER = 'pages';
export const CUSTOM_CHANNEL_DEEPLINK_IDENTIFIER = 'channels';
export const LEARN = 'learn';
export const SET_HOME_PAGE = 'SET_HOME_PAGE';
