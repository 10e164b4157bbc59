import type { TermsAndConditionsProfile, TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';

import {
  CLEAN_UP_REDUCERS,
  RESET_BOOTSTRAP_SUCCESS,
  UPDATE_BOOTSTRAP,
  type resetBootstrapSuccess,
  type updateBootstrap,
} from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { INIT_REGISTRATION_SUCCESS, type initRegistrationSuccess } from '../Registration/actions';
import * as Actions from './actions';

export interface TermsAndConditionsState {
  sendingRequest: boolean;
  /** The platform's latest version. */
  termsAndConditions?: TermsAndConditionsResponse | undefined;
  /** What the learner has accepted. */
  termsAndConditionsProfile?: TermsAndConditionsProfile | undefined;
  /** Why the platform refused the last acceptance. */
  messages: string[];
}

const initialState: TermsAndConditionsState = { sendingRequest: false, messages: [] };

type TermsAndConditionsAction =
  | ActionsOf<typeof Actions>
  | ReturnType<typeof initRegistrationSuccess | typeof updateBootstrap | typeof resetBootstrapSuccess>;

export const termsAndConditionsReducer = featureReducer<TermsAndConditionsState, TermsAndConditionsAction>(
  initialState,
  (on) => {
    on(
      [
        Actions.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST,
        Actions.TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST,
        Actions.TRACK_TERMS_AND_CONDITIONS_REQUEST,
        // Busy until the screen is left, so that nothing is sent twice.
        Actions.TRACK_TERMS_AND_CONDITIONS_SUCCESS,
      ],
      (state) => {
        state.sendingRequest = true;
        state.messages = [];
      },
    );
    on(Actions.TRACK_TERMS_AND_CONDITIONS_PROFILE_SUCCESS, (state, { payload }) => {
      state.sendingRequest = false;
      state.termsAndConditionsProfile = payload.termsAndConditionsProfile;
    });
    on(
      [
        Actions.TRACK_TERMS_AND_CONDITIONS_PROFILE_FAILURE,
        Actions.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_SUCCESS,
        Actions.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_FAILURE,
        INIT_REGISTRATION_SUCCESS,
        CLEAN_UP_REDUCERS,
      ],
      (state) => {
        state.sendingRequest = false;
      },
    );
    on([Actions.TRACK_TERMS_AND_CONDITIONS_FAILURE, Actions.RESET_TRACK_TERMS_AND_CONDITIONS_REDUCER], (state) => {
      state.sendingRequest = false;
      state.messages = [];
    });
    on(Actions.TRACK_TERMS_AND_CONDITIONS_ERROR_MSG, (state, { payload }) => {
      state.sendingRequest = false;
      state.messages = payload.messages;
    });

    on(Actions.UPDATE_TERMS_AND_CONDITIONS, (state, { payload }) => {
      state.sendingRequest = false;
      state.termsAndConditions = payload.termsAndConditions;
      state.messages = [];
    });
    on([UPDATE_BOOTSTRAP, RESET_BOOTSTRAP_SUCCESS], (state) => {
      state.sendingRequest = false;
      state.termsAndConditions = undefined;
      state.messages = [];
    });
  },
);
