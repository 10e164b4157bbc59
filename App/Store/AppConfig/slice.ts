import type { FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import type { RouteName } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';

import * as AccountActions from '../Account/actions';
import { type ActionsOf, featureReducer } from '../core/featureReducer';
import {
  LOGOUT_SUCCESS,
  type logoutSuccess,
  REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS,
  type refreshBootstrapAndSessionSuccess,
} from '../Session/actions';
import * as Actions from './actions';

export interface AppConfigState {
  /** An application-level request is in flight. */
  sendingRequest: boolean;
  /** The platform's own domain. */
  originalDomain?: string | undefined;
  /** The address by which the learner reached the platform. */
  aliasDomain?: string | undefined;
  oemCompany?: string | undefined;
  bootstrap?: Bootstrap | undefined;
  maintenanceModeEnabled: boolean;
  rememberMe: boolean;
  offlineMode: boolean;
  connectionAvailable: boolean;
  rootScreen: RouteName;
  selectedPage?: Actions.PageId | undefined;
  oemAuthUrl?: string | undefined;
  oemEnvironment: Actions.OemEnvironment;
  oemCustomEnvironmentDomain: string;
  deepLinkData?: DeepLinkData | undefined;
  featureToggles: FeatureToggles;
  /** A request was lost. A notice says so, unless a start is under way. */
  haveNetworkIssue: boolean;
  /**
   * When the notice was closed, by the learner or because a check had found the connection. In the time of `performance.now()`:
   * somebody may set the device's clock meanwhile.
   */
  networkNoticeClosedAt?: number | undefined;
  /** The days on which the learner asked from this device, as "YYYY-MM-DD", newest first. */
  accountDeletionRequestDate: readonly string[];
  /** A platform was once named by hand or by a link, so the edition's own one no longer decides. */
  isManualBootstrapExecuted: boolean;
  isInitialLottieVisible: boolean;
  /** The loader of a start covers the screens, or its question does: the start itself tells of a lost connection. */
  isStarting: boolean;
  appIntroShown: boolean;
}

const initialState: AppConfigState = {
  sendingRequest: false,
  originalDomain: undefined,
  aliasDomain: undefined,
  oemCompany: undefined,
  bootstrap: undefined,
  maintenanceModeEnabled: false,
  rememberMe: false,
  offlineMode: false,
  connectionAvailable: true,
  rootScreen: Screen.PRE_LOGIN,
  selectedPage: undefined,
  oemAuthUrl: undefined,
  oemEnvironment: 'release',
  oemCustomEnvironmentDomain: '',
  deepLinkData: undefined,
  featureToggles: {},
  haveNetworkIssue: false,
  accountDeletionRequestDate: [],
  isManualBootstrapExecuted: false,
  isInitialLottieVisible: true,
  isStarting: false,
  appIntroShown: false,
};

type Action =
  | ActionsOf<typeof Actions>
  | ActionsOf<typeof AccountActions>
  | ReturnType<typeof refreshBootstrapAndSessionSuccess | typeof logoutSuccess>;

export const appConfigReducer = featureReducer<AppConfigState, Action>(initialState, (on) => {
  on([Actions.REFRESH_BOOTSTRAP_REQUEST, Actions.GO_TO_LOGIN_REQUEST], (state) => {
    state.sendingRequest = true;
  });
  on(
    [
      Actions.REFRESH_BOOTSTRAP_SUCCESS,
      Actions.REFRESH_BOOTSTRAP_FAILURE,
      Actions.FETCH_OEM_LMS_INFO_FAILURE,
      Actions.GO_TO_LOGIN_FAILURE,
      Actions.AUTO_LOGIN_SUCCESS,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );

  // Platform and its settings
  on(Actions.SET_ALIAS_DOMAIN, (state, { payload }) => {
    state.aliasDomain = payload.aliasDomain;
  });
  on(Actions.UPDATE_BOOTSTRAP, (state, { payload: { bootstrap } }) => ({
    ...state,
    bootstrap,
    originalDomain: bootstrap.originalDomain,
    maintenanceModeEnabled: bootstrap.isMaintenanceModeEnabled ?? false,
    rememberMe: state.rememberMe && bootstrap.settings.rememberMeEnabled === true,
  }));
  on(Actions.UPDATE_FEATURE_TOGGLES, (state, { payload }) => ({ ...state, ...payload }));
  on(REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS, (state, { payload: { bootstrap, featureToggles } }) => ({
    ...state,
    bootstrap,
    featureToggles,
  }));
  on(Actions.RESET_BOOTSTRAP_SUCCESS, (state) => ({
    ...state,
    originalDomain: undefined,
    bootstrap: undefined,
    oemAuthUrl: undefined,
    featureToggles: {},
  }));
  on(Actions.SET_OEM_COMPANY, (state, { payload }) => {
    state.oemCompany = payload.companyName;
  });
  on(Actions.FETCH_OEM_LMS_INFO_REQUEST, (state, { payload }) => {
    state.sendingRequest = true;
    state.oemCompany = payload.company;
    // The address of the company before must not receive this company's passwords.
    state.oemAuthUrl = undefined;
  });
  on(Actions.FETCH_OEM_LMS_INFO_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.oemAuthUrl = payload.oemAuthUrl;
  });
  on(Actions.SET_OEM_ENVIRONMENT, (state, { payload }) => {
    state.oemEnvironment = payload.env;
    state.oemCustomEnvironmentDomain = payload.customEnvDomain;
  });

  // Modes and connection
  on(Actions.SET_ONLINE_MODE, (state) => {
    state.offlineMode = false;
  });
  on(Actions.SET_OFFLINE_MODE, (state) => {
    state.offlineMode = true;
    // Else its notice would come back with the connection, and a link hours after it was pressed.
    state.haveNetworkIssue = false;
    state.deepLinkData = undefined;
  });
  on(Actions.SWITCH_OFFLINE_MODE, (state) => {
    state.offlineMode = !state.offlineMode;
  });
  on(Actions.SET_CONNECTION_AVAILABLE, (state, { payload }) => {
    state.connectionAvailable = payload.connectionAvailable;
  });
  on(Actions.SET_NETWORK_ERROR, (state, { payload }) => {
    state.haveNetworkIssue = payload.haveNetworkIssue;
    state.networkNoticeClosedAt = payload.closedAt ?? state.networkNoticeClosedAt;
  });
  on(Actions.RESUME_REQUESTS, (state, { payload }) => {
    state.haveNetworkIssue = false;
    state.networkNoticeClosedAt = payload.checkedAt ?? state.networkNoticeClosedAt;
  });
  on(Actions.SET_STARTING, (state, { payload }) => {
    state.isStarting = payload.isStarting;
  });
  on(Actions.SET_MAINTENANCE_MODE, (state, { payload }) => {
    state.maintenanceModeEnabled = payload.isEnabled;
  });

  // Start, sign-in and links
  on(Actions.SET_ROOT_SCREEN, (state, { payload }) => {
    state.rootScreen = payload.rootScreen;
    state.selectedPage = payload.selectedPage;
  });
  on(Actions.SET_REMEMBER_ME, (state, { payload }) => {
    state.rememberMe = payload.rememberMe;
  });
  on(Actions.GO_TO_LOGIN_SUCCESS, (state) => {
    state.sendingRequest = false;
    state.isManualBootstrapExecuted = true;
  });
  on(Actions.START_DEEP_LINK_PROCESS, (state, { payload }) => {
    state.deepLinkData = payload.deepLinkData;
    state.isManualBootstrapExecuted = true;
  });
  on(Actions.END_DEEP_LINK_PROCESS, (state) => {
    state.deepLinkData = undefined;
  });
  on(AccountActions.FETCH_ACCOUNT_DELETION_DATE_SUCCESS, (state, { payload }) => {
    state.accountDeletionRequestDate = [...payload.resultAccountDeletionData];
  });
  on([AccountActions.FETCH_ACCOUNT_DELETION_DATE_FAILURE, LOGOUT_SUCCESS], (state, { type }) => {
    state.accountDeletionRequestDate = [];
    if (type === LOGOUT_SUCCESS) state.haveNetworkIssue = false;
  });
  on(Actions.UPDATE_INITIAL_LOTTIE_VISIBILITY, (state, { payload }) => {
    state.isInitialLottieVisible = payload.isInitialLottieVisible;
  });
  on(Actions.SET_APP_INTRO_SHOWN, (state) => {
    state.appIntroShown = true;
  });
  on(Actions.CLEAN_UP_REDUCERS, (state) => ({
    ...state,
    sendingRequest: false,
    deepLinkData: undefined,
    connectionAvailable: true,
    haveNetworkIssue: false,
    networkNoticeClosedAt: undefined,
    accountDeletionRequestDate: [],
    isInitialLottieVisible: true,
    isStarting: false,
  }));
});
