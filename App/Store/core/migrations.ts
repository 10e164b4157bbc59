import { screenFromHomePage } from 'App/Navigation/BuiltInPages';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import * as DbUpdate from 'App/Offline/Database/DbUpdate';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { bindToHost } from 'App/Utils/Urls/PlatformAddress';
import {
  buildUrlWithProtocol,
  fromHttpToHttps,
  removeTrailingSlashes,
  removeUrlScheme,
} from 'App/Utils/Urls/UrlHelpers';

import type { AppConfigState } from '../AppConfig/slice';
import { SecureStorage } from '../Session/SecureStorage';
import type { SessionState } from '../Session/slice';

/** Number of the last step that this device has run. */
const GATE = 'migrationVersion';

/** The saved slices as an older release may have left them. */
export interface SavedState {
  appConfigReducer?: Omit<Partial<AppConfigState>, 'rootScreen'> & { rootScreen?: string };
  sessionReducer?: Partial<SessionState>;
  [slice: string]: object | undefined;
}

interface Migration {
  state: SavedState & Required<Pick<SavedState, 'appConfigReducer'>>;
  /** As the device had it before the first step; the steps decide by it. */
  stored: {
    rootScreen?: string | undefined;
    aliasDomain?: string | undefined;
    originalDomain?: string | undefined;
    username?: string | undefined;
    isSignedIn: boolean;
  };
}

interface Step {
  /** Runs once, on devices whose gate is lower. Without a number it runs at every start. */
  number?: number;
  /** Answers whether there was anything to do; `false` leaves the gate as it is. */
  run: (migration: Migration) => boolean | Promise<boolean>;
}

/** The root screen's names before they were route names. */
const getFormerRootScreens = (): Record<string, string> => {
  const isOem = RemoteConfig.get('OEM_ENABLED');
  return {
    APPINTRO: 'AppIntroScreen',
    PRELOGIN: isOem ? 'PreLoginOemScreen' : 'PreLoginScreen',
    LOGIN: isOem ? 'LoginOemScreen' : 'LoginScreen',
    ALL_CHANNELS: 'AllChannelsScreen',
    MY_PROFILE: 'MyProfileScreen',
    POLICY_AND_TERMS_PROFILE: 'PolicyAndTermsProfileScreen',
    MY_COURSES_AND_LPS: 'MyCoursesAndLpsScreen',
    MY_CHANNEL: 'MyChannelScreen',
    FORCE_SET_PASSWORD: 'ChangePasswordScreen',
    CONTRIBUTE_LINK: 'ContributeLinkNewScreen',
    CONTRIBUTE_MEDIA: 'ContributeMediaNewScreen',
    NO_CONNECTION: 'NoConnectionScreen',
    LOGIN_OEM: 'LoginOemScreen',
    FORGOT_PASSWORD: 'ResetPwdScreen',
    SAML: 'SsoLmsScreen',
    ADVANCED_OPTIONS_OEM: 'AdvancedOptionsOemScreen',
  };
};
const formerHomePages: Record<string, string> = {
  AllChannelsScreen: 'all_channels',
  MyCoursesAndLpsScreen: 'my_courses',
};

const moveToPage =
  (formerScreen: string, selectedPage: BuiltInPageId): Step['run'] =>
  ({ state: { appConfigReducer }, stored }) => {
    if (stored.rootScreen !== formerScreen) return false;
    Object.assign(appConfigReducer, { rootScreen: Screen.PAGE_SCREEN, selectedPage });
    return true;
  };

/** Deletes what is left of the former local database. */
const removeRealmFiles = async (): Promise<void> => {
  for (const { name, uri } of await Files.list(Files.documentsFolder)) {
    if (name.includes('realm')) await Files.remove(uri);
  }
};

const steps: readonly Step[] = [
  {
    number: 119,
    run({ state: { appConfigReducer }, stored }) {
      const rootScreen = getOwn(getFormerRootScreens(), stored.rootScreen ?? '');
      if (!rootScreen) return false;
      appConfigReducer.rootScreen = rootScreen;
      return true;
    },
  },
  {
    number: 124,
    run({ state: { appConfigReducer }, stored }) {
      if (stored.rootScreen !== 'CatalogsScreen') return false;
      appConfigReducer.rootScreen = Screen.PAGE_SCREEN;
      return true;
    },
  },
  {
    number: 140,
    run({ state: { appConfigReducer }, stored }) {
      const { bootstrap } = appConfigReducer;
      const storedHomePage = bootstrap?.brandingElements?.homePage ?? '';
      const homePage = getOwn(formerHomePages, storedHomePage) ?? storedHomePage;
      const target = screenFromHomePage(homePage);
      if (!stored.isSignedIn || !bootstrap || !target) return false;
      Object.assign(appConfigReducer, {
        rootScreen: target.rootScreen,
        selectedPage: target.selectedPage,
        bootstrap: { ...bootstrap, brandingElements: { ...bootstrap.brandingElements, homePage } },
      });
      return true;
    },
  },
  { number: 142, run: moveToPage('MyChannelScreen', BuiltInPageId.MY_CHANNEL_PAGEID) },
  { number: 145, run: moveToPage('MyCoursesAndLpsScreen', BuiltInPageId.MY_COURSE_AND_LP_PAGEID) },
  {
    // An edition that is fixed to one platform may have moved to another address.
    async run({ state: { appConfigReducer }, stored: { aliasDomain, originalDomain, username } }) {
      const API_URL = removeTrailingSlashes(BuildSettings.API_URL);
      if (!API_URL || !aliasDomain || removeUrlScheme(API_URL) === removeUrlScheme(aliasDomain)) return false;
      Object.assign(appConfigReducer, { aliasDomain: buildUrlWithProtocol(API_URL), offlineMode: false });
      if (originalDomain && username) await SecureStorage.clear(bindToHost(originalDomain, aliasDomain), username);
      return true;
    },
  },
  {
    number: 330,
    async run() {
      if (await Files.exists(`${Files.documentsFolder}/Db.realm`)) await removeRealmFiles();
      return true;
    },
  },
  {
    number: 351,
    async run({ state: { appConfigReducer } }) {
      await DbUpdate.updateFromHttpToHttps();
      if (appConfigReducer.aliasDomain) appConfigReducer.aliasDomain = fromHttpToHttps(appConfigReducer.aliasDomain);
      return true;
    },
  },
  {
    number: 370,
    async run() {
      await DbUpdate.removeInteractionsAndSessions();
      return true;
    },
  },
  {
    number: 6000,
    run({ state }) {
      if (KeyValueStorage.getItem('INTRO')) {
        state.appConfigReducer.appIntroShown = true;
        KeyValueStorage.removeItem('INTRO');
      }
      delete state.virtualCoachReducer;
      return true;
    },
  },
];

/** A gate that is no number, or cannot be read, holds every numbered step back. */
const readGate = (): number => {
  try {
    return Number.parseInt(KeyValueStorage.getItem(GATE) || '0', 10);
  } catch (error) {
    CrashReports.recordError(error);
    return Number.NaN;
  }
};

/** On a new device no older release has left anything: the gate opens at once, and the first screen waits for no look at files. */
const openGateOfNewDevice = (saved: SavedState | undefined): boolean => {
  try {
    if (saved || KeyValueStorage.getItem(GATE) !== null || KeyValueStorage.getItem('INTRO') !== null) return false;
    KeyValueStorage.setItem(GATE, String(steps.at(-1)?.number));
    return true;
  } catch {
    return false;
  }
};

/** Brings the state that an older release saved up to date. A step that fails is reported and skipped. */
export const migrate = async (saved?: SavedState): Promise<SavedState> => {
  if (openGateOfNewDevice(saved)) return {};
  const { appConfigReducer = {}, sessionReducer } = saved ?? {};
  const migration: Migration = {
    state: { ...saved, appConfigReducer: { ...appConfigReducer } },
    stored: {
      rootScreen: appConfigReducer.rootScreen,
      aliasDomain: appConfigReducer.aliasDomain,
      originalDomain: appConfigReducer.originalDomain,
      username: sessionReducer?.user?.username,
      isSignedIn: Boolean(sessionReducer?.user),
    },
  };
  const gate = readGate();

  for (const { number, run } of steps) {
    if (number !== undefined && !(gate < number)) continue;
    try {
      const hasRun = await run(migration);
      if (hasRun && number !== undefined) KeyValueStorage.setItem(GATE, String(number));
    } catch (error) {
      CrashReports.recordError(error);
    }
  }
  return migration.state;
};
