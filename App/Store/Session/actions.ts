import type { FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { Bootstrap, SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';
import type { Login, MultiDomain, User } from 'App/Mappers/Session/records';
import type { UnsentProgress } from 'App/Offline/Downloads/removal';
import type { PushMessage } from 'App/Platform/PushMessages/types';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { LoadedPage } from '../Pages/actions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface SessionCallbacks extends ActionCallbacks {
  /** The calling screen. Some tasks navigate, or ask the identity provider, only when it is there. */
  onNavigate?: { navigation: object; route: object };
}

// Login kinds

interface PasswordLogin {
  username: string;
  password: string;
  callbacks?: SessionCallbacks;
  performingDemoLogin?: boolean;
  shouldAskToEnableBiometric?: boolean;
}

export const login = ({ callbacks, ...payload }: PasswordLogin) =>
  requestAction(Types.LOGIN_REQUEST, payload, callbacks);
export const loginSuccess = ({
  callbacks,
  ...payload
}: {
  user: User;
  performingDemoLogin?: boolean;
  callbacks?: SessionCallbacks;
}) => requestAction(Types.LOGIN_SUCCESS, payload, callbacks);
export const loginFailure = () => storeAction(Types.LOGIN_FAILURE);
/** Ends the sign-in that runs, whatever its kind. */
export const cancelLogin = () => storeAction(Types.LOGIN_CANCEL);
export const loginJwt = (jwtToken: string) => storeAction(Types.LOGIN_JWT_REQUEST, { jwtToken });
export const loginOem = (username: string, password: string, callbacks?: SessionCallbacks) =>
  requestAction(Types.LOGIN_OEM_REQUEST, { username, password }, callbacks);
export const loginOemSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.LOGIN_OEM_SUCCESS, { user }, callbacks);
export const loginOemFailure = () => storeAction(Types.LOGIN_OEM_FAILURE);
export const googleLogin = (callbacks?: SessionCallbacks) => requestAction(Types.GOOGLE_LOGIN_REQUEST, {}, callbacks);
export const googleLoginSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.GOOGLE_LOGIN_SUCCESS, { user }, callbacks);
export const googleLoginFailure = () => storeAction(Types.GOOGLE_LOGIN_FAILURE);
export const auth0Login = (callbacks?: SessionCallbacks) => requestAction(Types.AUTH0_LOGIN_REQUEST, {}, callbacks);
export const auth0LoginSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.AUTH0_LOGIN_SUCCESS, { user }, callbacks);
export const auth0LoginFailure = () => storeAction(Types.AUTH0_LOGIN_FAILURE);
export const ssoLogin = (token: Login, providerId: string, callbacks?: SessionCallbacks) =>
  requestAction(Types.SSO_LOGIN_REQUEST, { login: token, providerId }, callbacks);
export const ssoLoginSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.SSO_LOGIN_SUCCESS, { user }, callbacks);
export const ssoLoginFailure = () => storeAction(Types.SSO_LOGIN_FAILURE);
export const ssoSamlLogin = (ssoProvider: SsoProviderSettings, callbacks?: SessionCallbacks) =>
  requestAction(Types.SSO_SAML_LOGIN_REQUEST, { ssoProvider }, callbacks);
export const ssoSamlLoginSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.SSO_SAML_LOGIN_SUCCESS, { user }, callbacks);
export const ssoSamlLoginFailure = () => storeAction(Types.SSO_SAML_LOGIN_FAILURE);
export const biometricLogin = (callbacks?: SessionCallbacks) =>
  requestAction(Types.BIOMETRIC_LOGIN_REQUEST, {}, callbacks);
export const biometricLoginSuccess = (user: User, callbacks?: SessionCallbacks) =>
  requestAction(Types.BIOMETRIC_LOGIN_SUCCESS, { user }, callbacks);
export const biometricFailure = () => storeAction(Types.BIOMETRIC_LOGIN_FAILURE);
export const externalLogin = ({ callbacks }: { callbacks?: SessionCallbacks }) =>
  requestAction(Types.EXTERNAL_LOGIN_REQUEST, {}, callbacks);
export const externalLoginSuccess = (user: User) => storeAction(Types.EXTERNAL_LOGIN_SUCCESS, { user });
export const externalLoginFailure = () => storeAction(Types.EXTERNAL_LOGIN_FAILURE);
export const quickRegistrationLoginSuccess = (user: User) =>
  storeAction(Types.QUICK_REGISTRATION_LOGIN_SUCCESS, { user });

// Session upkeep

export const getUser = (userId?: string, callbacks?: SessionCallbacks) =>
  requestAction(Types.GET_USER_REQUEST, { userId }, callbacks);
export const getUserSuccess = (user: User) => storeAction(Types.GET_USER_SUCCESS, { user });
export const getUserFailure = () => storeAction(Types.GET_USER_FAILURE);
export const refreshToken = () => storeAction(Types.REFRESH_TOKEN_REQUEST);
export const refreshTokenSuccess = () => storeAction(Types.REFRESH_TOKEN_SUCCESS);
/** `isUnreachable`: the platform did not answer, or could not, so it has not refused anything. */
export const refreshTokenFailure = (isUnreachable = false) =>
  storeAction(Types.REFRESH_TOKEN_FAILURE, { isUnreachable });

interface LogoutOptions {
  /** The session ends on the device only. */
  avoidLogoutApi: boolean;
  /** A copy of the browser's tab may have renewed the tokens that the platform has refused here, and goes on. */
  sparesCopies?: boolean;
}

export const logout = (payload: LogoutOptions = { avoidLogoutApi: false }, callbacks?: SessionCallbacks) =>
  requestAction(Types.LOGOUT_REQUEST, payload, callbacks);
export const logoutSuccess = () => storeAction(Types.LOGOUT_SUCCESS);
export const logoutFailure = () => storeAction(Types.LOGOUT_FAILURE);
export interface KnownPage {
  pageId: string;
  page: LoadedPage;
  /** The release of the app that has kept it, the only one that reads it. */
  release: string;
}

/** For the next start, which draws it at once. */
export const keepHomePage = (homePage: KnownPage | undefined) => storeAction(Types.KEEP_HOME_PAGE, { homePage });
export const refreshBootstrapAndSession = (callbacks?: SessionCallbacks) =>
  requestAction(Types.REFRESH_BOOTSTRAP_AND_SESSION, {}, callbacks);
export const refreshBootstrapAndSessionSuccess = (bootstrap: Bootstrap, featureToggles: FeatureToggles, user: User) =>
  storeAction(Types.REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS, { bootstrap, featureToggles, user });
export const refreshBootstrapAndSessionFailure = () => storeAction(Types.REFRESH_BOOTSTRAP_AND_SESSION_FAILURE);
export const updateIsLoggedInFlag = (isLoggedIn: boolean) =>
  storeAction(Types.UPDATE_IS_LOGGED_IN_FLAG, { isLoggedIn });
export const startKeepAlive = (courseId: string) => storeAction(Types.START_KEEP_ALIVE, { courseId });
export const stopKeepAlive = () => storeAction(Types.STOP_KEEP_ALIVE);

// Platform spaces

export const saveMultiDomainsInfo = (multiDomainsInfo: readonly MultiDomain[]) =>
  storeAction(Types.SAVE_MULTI_DOMAINS_INFO, { multiDomainsInfo });
export const changeMultiDomain = (multiDomain: MultiDomain, callbacks?: SessionCallbacks) =>
  requestAction(Types.CHANGE_MULTI_DOMAIN_REQUEST, { multiDomain }, callbacks);
export const changeMultiDomainSuccess = () => storeAction(Types.CHANGE_MULTI_DOMAIN_SUCCESS);
export const changeMultiDomainFailure = (error: unknown) => storeAction(Types.CHANGE_MULTI_DOMAIN_FAILURE, { error });

// Push messages

export const receiveNotificationOnForeground = (notification: PushMessage) =>
  storeAction(Types.RECEIVE_NOTIFICATION_ON_FOREGROUND, { notification });
export const receiveNotificationOnBackground = (notification: PushMessage, callbacks?: SessionCallbacks) =>
  requestAction(Types.RECEIVE_NOTIFICATION_ON_BACKGROUND, { notification }, callbacks);
export const receiveNotificationOnInactive = (notification: PushMessage, callbacks?: SessionCallbacks) =>
  requestAction(Types.RECEIVE_NOTIFICATION_ON_INACTIVE, { notification }, callbacks);

// Steps, dialogs and notices after the sign-in

export const setPostLoginTotalSteps = (totalNumberOfSteps: number) =>
  storeAction(Types.POST_LOGIN_TOTAL_STEPS, { totalNumberOfSteps });
export const setPostLoginCurrentSteps = (currentNumberOfSteps: number) =>
  storeAction(Types.POST_LOGIN_CURRENT_STEPS, { currentNumberOfSteps });
/** The learner owes no step, or has taken the last. */
export const setPostLoginStepsPassed = () => storeAction(Types.POST_LOGIN_STEPS_PASSED);
export const goToNextStepPostLogin = () => storeAction(Types.GO_TO_NEXT_STEP);
export const abortCurrentStepPostLogin = () => storeAction(Types.ABORT_CURRENT_STEP);
export const showPostLoginLoader = () => storeAction(Types.POST_LOGIN_SHOW_LOADER);
export const hidePostLoginLoader = () => storeAction(Types.POST_LOGIN_HIDE_LOADER);
export const addModalToShow = (modalType: string, callbacks?: SessionCallbacks) =>
  requestAction(Types.ADD_MODAL_TO_SHOW, { modalType }, callbacks);
export const setModalsDisplayed = (modalType: string, callbacks?: SessionCallbacks) =>
  requestAction(Types.MODAL_DISPLAYED, { modalType }, callbacks);
export const setInlineNotificationPasswordSentViaEmailVisible = (
  isInlineNotificationPasswordSentViaEmailVisible: boolean,
) => storeAction(Types.INLINE_NOTIFICATION_PASSWORD_SENT_BY_EMAIL, { isInlineNotificationPasswordSentViaEmailVisible });
/** The learner has chosen a password of her own. */
export const resetTempPassword = () => storeAction(Types.RESET_TEMPORARY_PASSWORD);

// Lists of downloaded content

export const getOfflineContent = (callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_OFFLINE_CONTENT_REQUEST, {}, callbacks);
export const getOfflineContentSuccess = (offlineContent: readonly DownloadedCourse[]) =>
  storeAction(Types.GET_OFFLINE_CONTENT_SUCCESS, { offlineContent });
export const getOfflineContentFailure = () => storeAction(Types.GET_OFFLINE_CONTENT_FAILURE);
/** The learner frees space; progress that has not been sent stays until it has. */
export const removeOfflineContent = (
  courseId: string,
  callbacks?: ActionCallbacks<{ message?: string }>,
  unsent: UnsentProgress = 'keep',
) => requestAction(Types.REMOVE_OFFLINE_CONTENT_REQUEST, { courseId, unsent }, callbacks);
/** The learner has lost the course, so the platform would take no progress. */
export const discardOfflineContent = (courseId: string) => removeOfflineContent(courseId, undefined, 'discard');
export const getOfflineInformalContent = (callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_OFFLINE_INFORMAL_CONTENT_REQUEST, {}, callbacks);
export const getOfflineInformalContentSuccess = (offlineInformalContent: readonly DownloadedAsset[]) =>
  storeAction(Types.GET_OFFLINE_INFORMAL_CONTENT_SUCCESS, { offlineInformalContent });
export const getOfflineInformalContentFailure = () => storeAction(Types.GET_OFFLINE_INFORMAL_CONTENT_FAILURE);

export const updateBuiltInCatalogType = (builtInCatalogType: string) =>
  storeAction(Types.UPDATE_BUILT_IN_CATALOG_TYPE, { builtInCatalogType });
