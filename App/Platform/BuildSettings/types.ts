/** Values fixed when an edition is built. An absent text is empty, an absent switch off. */
export interface BuildSettings {
  readonly API_URL: string;
  readonly FIREBASE_PROD: boolean;
  readonly FIREBASE_API_HOST_NAME_PROD: string;
  readonly FIREBASE_API_HOST_NAME_DEV: string;
  readonly FIREBASE_HOST_NAME_PROD: string;
  readonly FIREBASE_HOST_NAME_DEV: string;
  readonly APP_IN_CHINA_ENABLED: boolean;
  readonly AUTOMATION_ENABLED: boolean;
  readonly DISABLE_FIREBASE: boolean;
  /** With which the app asks the platform for a new access token. */
  readonly OAUTH_CLIENT_SECRET: string;
  readonly GOOGLE_IOS_CLIENT_ID: string;
  readonly GOOGLE_WEB_CLIENT_ID: string;
  /** Where the browser client signs in with Google; phones have Google's own package. */
  readonly GOOGLE_ISSUER_URL: string;
  readonly ADJUST_CONFIG_KEY: string;
  /** Takes usage events, errors and performance traces of the browser client; phones report to Firebase. */
  readonly REPORTS_URL: string;
  readonly OEM_RELEASE_HOSTNAME: string;
  readonly OEM_TEST_HOSTNAME: string;
  readonly OEM_FETCH_LMS_INFO: string;
  readonly COUNTRY_SERVICE_URL: string;
  /** Where learners in mainland China write to have their account deleted. */
  readonly ACCOUNT_DELETION_EMAIL: string;
  readonly OFFICE_VIEWER_URL: string;
  /** Stands in for YouTube, Vimeo and Wistia. */
  readonly VIDEO_SERVICES_URL: string;
  /** The second origin, on which a browser plays downloaded packages. */
  readonly PACKAGE_SERVER_URL: string;
}
