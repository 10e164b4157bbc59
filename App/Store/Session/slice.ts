import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';
import type { MultiDomain, User } from 'App/Mappers/Session/records';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import { UPDATE_USER_PROFILE_FIELDS_SUCCESS, type updateUserProfileFieldsSuccess } from '../Account/actions';
import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import type { ActionOf } from '../core/action';
import { type ActionsOf, featureReducer } from '../core/featureReducer';
import { SET_ADDITIONAL_FIELDS_SUCCESS, type setAdditionalFieldsSuccess } from '../Registration/actions';
import * as Actions from './actions';

export interface SessionState {
  sendingRequest: boolean;
  user?: User | undefined;
  offlineContent: readonly DownloadedCourse[];
  /** New whenever the list is replaced, so that a list keyed on it redraws. */
  offlineContentUUID: string;
  offlineInformalContent: readonly DownloadedAsset[];
  offlineInformalContentUUID: string;
  multiDomainsInfo?: readonly MultiDomain[] | undefined;
  /** The flow after the sign-in has ended, and the signed-in stack is up. */
  isLoggedIn: boolean;
  isLoggedInViaSSO: boolean;
  builtInCatalogType?: string | undefined;
  /** The learner's home page as the platform described it last. */
  homePage?: Actions.KnownPage | undefined;
  modalsToShown: readonly string[];
  modalsDisplayed: readonly string[];
  isDemoMode: boolean;
  totalNumberOfSteps: number;
  currentNumberOfSteps: number;
  /** Since the client started, the platform has been asked for its mandatory steps, and none is left. */
  hasPassedSteps?: boolean;
  isInlineNotificationPasswordSentViaEmailVisible: boolean;
}

const initialState: SessionState = {
  sendingRequest: false,
  user: undefined,
  offlineContent: [],
  offlineContentUUID: generateUUID(),
  offlineInformalContent: [],
  offlineInformalContentUUID: generateUUID(),
  multiDomainsInfo: undefined,
  isLoggedIn: false,
  isLoggedInViaSSO: false,
  builtInCatalogType: undefined,
  modalsToShown: [],
  modalsDisplayed: [],
  isDemoMode: false,
  totalNumberOfSteps: 0,
  currentNumberOfSteps: 0,
  isInlineNotificationPasswordSentViaEmailVisible: false,
};

type Action =
  | ActionsOf<typeof Actions>
  | ActionOf<typeof setAdditionalFieldsSuccess | typeof updateUserProfileFieldsSuccess>;

export const sessionReducer = featureReducer<SessionState, Action>(initialState, (on) => {
  // Sign-in
  on(
    [
      Actions.LOGIN_REQUEST,
      Actions.LOGIN_JWT_REQUEST,
      Actions.LOGIN_OEM_REQUEST,
      Actions.GOOGLE_LOGIN_REQUEST,
      Actions.AUTH0_LOGIN_REQUEST,
      Actions.SSO_SAML_LOGIN_REQUEST,
      Actions.BIOMETRIC_LOGIN_REQUEST,
      Actions.EXTERNAL_LOGIN_REQUEST,
    ],
    (state) => ({
      ...state,
      sendingRequest: true,
      user: undefined,
      homePage: undefined,
      isLoggedInViaSSO: false,
      isDemoMode: false,
    }),
  );
  on(Actions.LOGIN_SUCCESS, (state, { payload: { user, performingDemoLogin = false } }) => ({
    ...state,
    user,
    sendingRequest: true,
    isLoggedInViaSSO: false,
    isDemoMode: performingDemoLogin,
  }));
  on([Actions.BIOMETRIC_LOGIN_SUCCESS, Actions.EXTERNAL_LOGIN_SUCCESS], (state, { payload: { user } }) => ({
    ...state,
    user,
    sendingRequest: true,
    isLoggedInViaSSO: false,
    isDemoMode: false,
  }));
  on(
    [
      Actions.SSO_SAML_LOGIN_SUCCESS,
      Actions.GOOGLE_LOGIN_SUCCESS,
      Actions.AUTH0_LOGIN_SUCCESS,
      Actions.LOGIN_OEM_SUCCESS,
    ],
    (state, { payload: { user } }) => ({
      ...state,
      user,
      sendingRequest: true,
      isLoggedInViaSSO: true,
      isDemoMode: false,
    }),
  );
  on([Actions.SSO_LOGIN_REQUEST, Actions.SSO_LOGIN_FAILURE], (state) => {
    state.user = undefined;
  });
  on(Actions.SSO_LOGIN_SUCCESS, (state, { payload: { user } }) => ({
    ...state,
    user,
    isLoggedInViaSSO: true,
    isDemoMode: false,
  }));
  on(Actions.QUICK_REGISTRATION_LOGIN_SUCCESS, (state, { payload }) => ({
    ...state,
    user: { ...payload.user, forceChange: true },
    sendingRequest: false,
    isLoggedInViaSSO: false,
    isDemoMode: false,
  }));
  on(
    [
      Actions.LOGIN_FAILURE,
      Actions.GOOGLE_LOGIN_FAILURE,
      Actions.AUTH0_LOGIN_FAILURE,
      Actions.SSO_SAML_LOGIN_FAILURE,
      Actions.LOGIN_OEM_FAILURE,
      Actions.BIOMETRIC_LOGIN_FAILURE,
      Actions.EXTERNAL_LOGIN_FAILURE,
    ],
    (state) => ({
      ...state,
      sendingRequest: false,
      user: undefined,
      isLoggedIn: false,
      isLoggedInViaSSO: false,
      isDemoMode: false,
    }),
  );

  // A learner who went back gave up a sign-in that runs, but not one that has succeeded meanwhile.
  on(Actions.LOGIN_CANCEL, (state) => {
    if (!state.user) state.sendingRequest = false;
  });
  on(Actions.LOGOUT_SUCCESS, () => initialState);

  // Session
  on(Actions.KEEP_HOME_PAGE, (state, { payload: { homePage } }) => ({ ...state, homePage }));
  on([Actions.GET_USER_SUCCESS, Actions.REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS], (state, { payload: { user } }) => ({
    ...state,
    user,
    sendingRequest: false,
  }));
  on(
    [
      Actions.GET_USER_REQUEST,
      Actions.REFRESH_TOKEN_REQUEST,
      Actions.GET_OFFLINE_CONTENT_REQUEST,
      Actions.GET_OFFLINE_INFORMAL_CONTENT_REQUEST,
      Actions.CHANGE_MULTI_DOMAIN_REQUEST,
      Actions.POST_LOGIN_SHOW_LOADER,
    ],
    (state) => {
      state.sendingRequest = true;
    },
  );
  on(
    [
      Actions.GET_USER_FAILURE,
      Actions.REFRESH_TOKEN_SUCCESS,
      Actions.REFRESH_TOKEN_FAILURE,
      Actions.LOGOUT_FAILURE,
      Actions.GET_OFFLINE_CONTENT_FAILURE,
      Actions.GET_OFFLINE_INFORMAL_CONTENT_FAILURE,
      // The list of spaces stays: the learner may try another, or the same again.
      Actions.CHANGE_MULTI_DOMAIN_FAILURE,
      Actions.POST_LOGIN_HIDE_LOADER,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );
  on(CLEAN_UP_REDUCERS, (state) => {
    state.sendingRequest = false;
    delete state.hasPassedSteps;
  });
  on(Actions.UPDATE_IS_LOGGED_IN_FLAG, (state, { payload }) => {
    state.isLoggedIn = payload.isLoggedIn;
    state.sendingRequest = false;
  });
  on(Actions.LOGOUT_REQUEST, (state) => ({
    ...state,
    sendingRequest: state.user !== undefined,
    isLoggedInViaSSO: false,
    isDemoMode: false,
    multiDomainsInfo: undefined,
    builtInCatalogType: undefined,
    offlineInformalContent: [],
    modalsToShown: [],
    modalsDisplayed: [],
  }));
  on(Actions.SAVE_MULTI_DOMAINS_INFO, (state, { payload }) => {
    state.multiDomainsInfo = [...payload.multiDomainsInfo];
    state.sendingRequest = false;
  });
  on(Actions.CHANGE_MULTI_DOMAIN_SUCCESS, (state) => {
    state.multiDomainsInfo = undefined;
    state.sendingRequest = false;
  });
  on(Actions.UPDATE_BUILT_IN_CATALOG_TYPE, (state, { payload }) => {
    state.builtInCatalogType = payload.builtInCatalogType;
  });

  // Downloaded content
  on(Actions.GET_OFFLINE_CONTENT_SUCCESS, (state, { payload }) => {
    state.offlineContent = [...payload.offlineContent];
    state.offlineContentUUID = generateUUID();
    state.sendingRequest = false;
  });
  on(Actions.GET_OFFLINE_INFORMAL_CONTENT_SUCCESS, (state, { payload }) => {
    state.offlineInformalContent = [...payload.offlineInformalContent];
    state.offlineInformalContentUUID = generateUUID();
    state.sendingRequest = false;
  });

  // Steps, dialogs and notices after the sign-in
  on(Actions.POST_LOGIN_TOTAL_STEPS, (state, { payload }) => {
    state.totalNumberOfSteps = payload.totalNumberOfSteps;
  });
  on(Actions.POST_LOGIN_CURRENT_STEPS, (state, { payload }) => {
    state.currentNumberOfSteps = payload.currentNumberOfSteps;
  });
  on(Actions.POST_LOGIN_STEPS_PASSED, (state) => {
    state.hasPassedSteps = true;
  });
  on(Actions.GO_TO_NEXT_STEP, (state) => {
    state.currentNumberOfSteps += 1;
  });
  on(Actions.ADD_MODAL_TO_SHOW, (state, { payload }) => {
    if (!state.modalsToShown.includes(payload.modalType)) state.modalsToShown.push(payload.modalType);
  });
  on(Actions.MODAL_DISPLAYED, (state, { payload }) => {
    if (!state.modalsDisplayed.includes(payload.modalType)) state.modalsDisplayed.push(payload.modalType);
  });
  on(Actions.INLINE_NOTIFICATION_PASSWORD_SENT_BY_EMAIL, (state, { payload }) => {
    state.isInlineNotificationPasswordSentViaEmailVisible = payload.isInlineNotificationPasswordSentViaEmailVisible;
  });
  on(Actions.RESET_TEMPORARY_PASSWORD, (state) => {
    if (state.user) state.user.forceChange = false;
  });
  on(UPDATE_USER_PROFILE_FIELDS_SUCCESS, ({ user }, { payload }) => {
    if (user) Object.assign(user, payload);
  });
  on(SET_ADDITIONAL_FIELDS_SUCCESS, ({ user }, { payload }) => {
    if (!user) return;
    user.hasUnfilledFields = false;
    user.firstname = payload.firstname ?? user.firstname;
    user.lastname = payload.lastname ?? user.lastname;
  });
});
