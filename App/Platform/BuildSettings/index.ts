import { readAppManifest } from '../AppManifest';
import { isSwitchedOn } from '../shared/switchValue';
import type { BuildSettings as Contract } from './types';

const { buildSettings } = readAppManifest();
const toText = (name: keyof Contract) => buildSettings[name] ?? '';
const toSwitch = (name: keyof Contract) => isSwitchedOn(buildSettings[name]);

export const BuildSettings: Contract = {
  API_URL: toText('API_URL'),
  FIREBASE_PROD: toSwitch('FIREBASE_PROD'),
  FIREBASE_API_HOST_NAME_PROD: toText('FIREBASE_API_HOST_NAME_PROD'),
  FIREBASE_API_HOST_NAME_DEV: toText('FIREBASE_API_HOST_NAME_DEV'),
  FIREBASE_HOST_NAME_PROD: toText('FIREBASE_HOST_NAME_PROD'),
  FIREBASE_HOST_NAME_DEV: toText('FIREBASE_HOST_NAME_DEV'),
  APP_IN_CHINA_ENABLED: toSwitch('APP_IN_CHINA_ENABLED'),
  AUTOMATION_ENABLED: toSwitch('AUTOMATION_ENABLED'),
  DISABLE_FIREBASE: toSwitch('DISABLE_FIREBASE'),
  OAUTH_CLIENT_SECRET: toText('OAUTH_CLIENT_SECRET'),
  GOOGLE_IOS_CLIENT_ID: toText('GOOGLE_IOS_CLIENT_ID'),
  GOOGLE_WEB_CLIENT_ID: toText('GOOGLE_WEB_CLIENT_ID'),
  GOOGLE_ISSUER_URL: toText('GOOGLE_ISSUER_URL'),
  ADJUST_CONFIG_KEY: toText('ADJUST_CONFIG_KEY'),
  REPORTS_URL: toText('REPORTS_URL'),
  OEM_RELEASE_HOSTNAME: toText('OEM_RELEASE_HOSTNAME'),
  OEM_TEST_HOSTNAME: toText('OEM_TEST_HOSTNAME'),
  OEM_FETCH_LMS_INFO: toText('OEM_FETCH_LMS_INFO'),
  COUNTRY_SERVICE_URL: toText('COUNTRY_SERVICE_URL'),
  ACCOUNT_DELETION_EMAIL: toText('ACCOUNT_DELETION_EMAIL'),
  OFFICE_VIEWER_URL: toText('OFFICE_VIEWER_URL'),
  VIDEO_SERVICES_URL: toText('VIDEO_SERVICES_URL'),
  PACKAGE_SERVER_URL: toText('PACKAGE_SERVER_URL'),
};
