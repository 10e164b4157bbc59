import { AppLinks } from 'App/Platform/AppLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import {
  GOOGLE_DOCS_URL_REGEX,
  GOOGLE_DRIVE_URL_REGEX,
  GOOGLE_SHEETS_URL_REGEX,
  GOOGLE_SLIDES_URL_REGEX,
  GOOGLE_UNSUPPORTED_MOBILE_URLS_REGEX,
} from '../Urls/Regexes';
import { removeUrlProtocol } from '../Urls/UrlHelpers';

const DRIVE_SCHEME = 'googledrive://';

const googleApps = [
  { scheme: 'googledocs://', pattern: GOOGLE_DOCS_URL_REGEX },
  { scheme: 'googlesheets://', pattern: GOOGLE_SHEETS_URL_REGEX },
  { scheme: 'googleslides://', pattern: GOOGLE_SLIDES_URL_REGEX },
  { scheme: DRIVE_SCHEME, pattern: GOOGLE_DRIVE_URL_REGEX },
];

const isAppInstalled = (scheme: string) => AppLinks.canOpen(scheme).catch(() => false);

/** Android finds the app for a web address by itself; iOS has to be asked by the app's scheme. */
const getGoogleAppUrl = async (url: string): Promise<string> => {
  const app = googleApps.find(({ pattern }) => pattern.test(url));
  if (!app || DeviceInfo.system !== 'ios' || GOOGLE_UNSUPPORTED_MOBILE_URLS_REGEX.test(url)) return url;
  if (await isAppInstalled(app.scheme)) return app.scheme + removeUrlProtocol(url);
  return (await isAppInstalled(DRIVE_SCHEME)) ? DRIVE_SCHEME + removeUrlProtocol(url) : url;
};

/** Opens a document of Google's outside the app, and answers whether the system took it. Web addresses only. */
export const openGoogleUrl = async (url: string): Promise<boolean> => {
  if (!/^https?:\/\//i.test(url)) return false;
  try {
    await AppLinks.open(await getGoogleAppUrl(url));
    return true;
  } catch {
    return false;
  }
};
