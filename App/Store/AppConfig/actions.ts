import type { FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { WebinarTools } from 'App/Mappers/ConfigurationService/mappers';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import type { RouteName } from 'App/Navigation/RouteInputs';
import type { BuiltInPageId } from 'App/Navigation/Screens';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** A built-in page or the id of a custom page. */
export type PageId = (typeof BuiltInPageId)[keyof typeof BuiltInPageId] | (string & {});
export type OemEnvironment = 'release' | 'test' | 'custom';

export const setAliasDomain = (aliasDomain: string | undefined) => storeAction(Types.SET_ALIAS_DOMAIN, { aliasDomain });
export const setOemCompany = (companyName: string) => storeAction(Types.SET_OEM_COMPANY, { companyName });
/** Offline mode leaves all that is open, so who has something unsent there is asked first. `onSuccess` hears of those who go. */
export const goOffline = (callbacks?: ActionCallbacks) => requestAction(Types.GO_OFFLINE_REQUEST, {}, callbacks);
export const setOfflineMode = () => storeAction(Types.SET_OFFLINE_MODE);
export const setOnlineMode = () => storeAction(Types.SET_ONLINE_MODE);
export const switchOfflineMode = () => storeAction(Types.SWITCH_OFFLINE_MODE);
export const setConnectionAvailable = (connectionAvailable: boolean) =>
  storeAction(Types.SET_CONNECTION_AVAILABLE, { connectionAvailable });
export const setNetworkError = (haveNetworkIssue: boolean, closedAt?: number) =>
  storeAction(Types.SET_NETWORK_ERROR, { haveNetworkIssue, closedAt });
/** By the learner, who is not shown the notice again at once. */
export const closeNetworkNotice = () => setNetworkError(false, performance.now());
/**
 * Takes the notice away and does again what has waited below it. `checkedAt`: a check has found the connection; whatever gets
 * no answer even so doesn't bring the notice back at once.
 */
export const resumeRequests = (checkedAt?: number) => storeAction(Types.RESUME_REQUESTS, { checkedAt });
export const setStarting = (isStarting: boolean) => storeAction(Types.SET_STARTING, { isStarting });
export const setMaintenanceMode = (isEnabled: boolean) => storeAction(Types.SET_MAINTENANCE_MODE, { isEnabled });

export const getSyncing = () => storeAction(Types.SYNCING_REQUEST);
export const putSyncingData = () => storeAction(Types.PUT_SYNCING_REQUEST);
export const syncingFailure = (error: unknown, courseId?: string) =>
  storeAction(Types.SYNCING_FAILURE, { error, courseId });

export const refreshBootstrap = (aliasDomain: string | undefined, callbacks?: ActionCallbacks) =>
  requestAction(Types.REFRESH_BOOTSTRAP_REQUEST, { aliasDomain }, callbacks);
export const refreshBootstrapSuccess = () => storeAction(Types.REFRESH_BOOTSTRAP_SUCCESS);
export const refreshBootstrapFailure = () => storeAction(Types.REFRESH_BOOTSTRAP_FAILURE);
export const resetBootstrap = () => storeAction(Types.RESET_BOOTSTRAP_REQUEST);
export const resetBootstrapSuccess = () => storeAction(Types.RESET_BOOTSTRAP_SUCCESS);
export const updateBootstrap = (bootstrap: Bootstrap) => storeAction(Types.UPDATE_BOOTSTRAP, { bootstrap });
export const updateFeatureToggles = (featureToggles: FeatureToggles) =>
  storeAction(Types.UPDATE_FEATURE_TOGGLES, { featureToggles });

export const setRootScreen = (rootScreen: RouteName, selectedPage?: PageId) =>
  storeAction(Types.SET_ROOT_SCREEN, { rootScreen, selectedPage });
export const setRememberMe = (rememberMe: boolean) => storeAction(Types.SET_REMEMBER_ME, { rememberMe });

export const fetchOemLmsInfo = (company: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_OEM_LMS_INFO_REQUEST, { company }, callbacks);
export const fetchOemLmsInfoSuccess = ({
  oemAuthUrl,
  callbacks,
}: {
  oemAuthUrl: string;
  callbacks?: ActionCallbacks;
}) => requestAction(Types.FETCH_OEM_LMS_INFO_SUCCESS, { oemAuthUrl }, callbacks);
export const fetchOemLmsInfoFailure = () => storeAction(Types.FETCH_OEM_LMS_INFO_FAILURE);
export const setOemEnvironment = (env: OemEnvironment, customEnvDomain = '') =>
  storeAction(Types.SET_OEM_ENVIRONMENT, { env, customEnvDomain });

/** Keeps a link until it has been followed. */
export const startDeepLinkProcess = (deepLinkData: DeepLinkData) =>
  storeAction(Types.START_DEEP_LINK_PROCESS, { deepLinkData });
export const endDeepLinkProcess = () => storeAction(Types.END_DEEP_LINK_PROCESS);

export const getWebinarTools = (webinarToolId: string, callbacks?: ActionCallbacks<WebinarTools>) =>
  requestAction(Types.GET_WEBINAR_TOOLS, { webinarToolId }, callbacks);

export const disableBiometricLogin = (callbacks?: ActionCallbacks) =>
  requestAction(Types.DISABLE_BIOMETRIC_LOGIN, {}, callbacks);
export const enableBiometricLogin = (callbacks?: ActionCallbacks) =>
  requestAction(Types.ENABLE_BIOMETRIC_LOGIN, {}, callbacks);

export const initApp = (modalDialogContext: ModalDialogFunctions, callbacks?: ActionCallbacks) =>
  requestAction(Types.INIT_APP, { modalDialogContext }, callbacks);
interface GoToLoginCallbacks extends ActionCallbacks {
  /** The platform has answered; the way to its first screen may still take a while. */
  onStart?: () => void;
}

export const goToLogin = ({ domain, callbacks }: { domain: string; callbacks?: GoToLoginCallbacks }) =>
  requestAction(Types.GO_TO_LOGIN_REQUEST, { domain }, callbacks);
export const goToLoginSuccess = () => storeAction(Types.GO_TO_LOGIN_SUCCESS);
export const goToLoginFailure = () => storeAction(Types.GO_TO_LOGIN_FAILURE);
export const autoLoginSuccess = () => storeAction(Types.AUTO_LOGIN_SUCCESS);
export const updateInitialLottieVisibility = (isInitialLottieVisible: boolean) =>
  storeAction(Types.UPDATE_INITIAL_LOTTIE_VISIBILITY, { isInitialLottieVisible });
export const setAppIntroShown = () => storeAction(Types.SET_APP_INTRO_SHOWN);

/** Dispatched once per start, when the saved slices are loaded: clears what must not outlive the last run. */
export const cleanUpReducers = () => storeAction(Types.CLEAN_UP_REDUCERS);
