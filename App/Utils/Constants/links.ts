export const PAGE_DEEPLINK_IDENTIFIER = 'pages';
export const CUSTOM_CHANNEL_DEEPLINK_IDENTIFIER = 'channels';
export const LEARN = 'learn';
export const SET_HOME_PAGE = 'SET_HOME_PAGE';

export const DESKTOP_USER_AGENT =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_13_1) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/62.0.3202.94 Safari/537.36';
