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
export const SSO_LOGIN_WITH_IN_APP_BROWSER = 'mivora://';
export const SSO_LOGOUT_URL_SCHEME = 'mivora://sso_logout';
export const SAML_LOGIN_URL_SCHEME = 'mivora://sso_login_exchange_token';
export const MIVORA_PRELOGIN_LOTTIE_COLOR = '#0068D9';
export const HALVORN_PRELOGIN_BUTTON_COLOR = '#3067db';
export const USER_LEVEL = { SUPER_ADMIN: 'super_admin', USER: 'user', POWER_USER: 'power_user' } as const;
export const REGISTRATION_CODE_SELF = 'self';
export const REGISTRATION_CODE_MODERATE = 'moderate';
export const REGISTRATION_CODE_ADMIN = 'admin';
export const REGISTRATION_BRANCH_CODE_TYPE_MANUAL = 'tree_man';
export const REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN = 'tree_drop';
export const REGISTRATION_BRANCH_CODE_TYPE_COURSE = 'tree_course';
