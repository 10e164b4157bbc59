import type { EmbeddableLo, LaunchParams, LoItem } from 'App/Mappers/LearningObject/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** What the open course player shows. */
interface LearningObjectState {
  /** An e-signature is being sent. */
  sendingRequest: boolean;
  embeddableLo?: EmbeddableLo;
  /** By learning-object id. */
  launchParams: Record<string, LaunchParams>;
  /** Those of `launchParams` that are being read anew, or could not be: the platform may know better. */
  refreshes: Record<string, 'loading' | 'failed'>;
  /** `htmlUrl` is the markup of the page that was fetched last. */
  htmlData: { htmlUrl?: string };
  loItems: LoItem[];
  /** One address per running download. */
  loadingAssignmentFiles: string[];
}

const initialState: LearningObjectState = {
  sendingRequest: false,
  launchParams: {},
  refreshes: {},
  htmlData: {},
  loItems: [],
  loadingAssignmentFiles: [],
};

export const loReducer = featureReducer<LearningObjectState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.FETCH_EMBEDDABLE_LO_SUCCESS, (state, { payload }) => {
    state.embeddableLo = payload.embeddableLo;
  });
  on(Actions.FETCH_LAUNCH_PARAMS_SUCCESS, (state, { payload }) => {
    state.launchParams[payload.loId] = payload.launchParams;
    delete state.refreshes[payload.loId];
  });
  on(Actions.FETCH_LAUNCH_PARAMS_REQUEST, (state, { payload }) => {
    if (payload.isRefresh) state.refreshes[payload.loId] = 'loading';
  });
  on(Actions.FETCH_LAUNCH_PARAMS_FAILURE, (state, { payload }) => {
    if (state.refreshes[payload.loId]) state.refreshes[payload.loId] = 'failed';
  });
  on(Actions.FETCH_HTML_REQUEST, (state) => {
    state.htmlData = {};
  });
  on(Actions.FETCH_HTML_SUCCESS, (state, { payload }) => {
    state.htmlData = payload;
  });
  on(Actions.SET_LO_ITEMS_SUCCESS, (state, { payload }) => {
    state.loItems = payload.loItems;
  });

  on([Actions.ESIGNATURE_SIGN_REQUEST, Actions.ESIGNATURE_RECOVERY_REQUEST], (state) => {
    state.sendingRequest = true;
  });
  on(
    [
      Actions.ESIGNATURE_SIGN_SUCCESS,
      Actions.ESIGNATURE_SIGN_FAILURE,
      Actions.ESIGNATURE_RECOVERY_SUCCESS,
      Actions.ESIGNATURE_RECOVERY_FAILURE,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );

  on(Actions.DOWNLOAD_ASSIGNMENT_FILE_REQUEST, (state, { payload }) => {
    state.loadingAssignmentFiles.push(payload.url);
  });
  on([Actions.DOWNLOAD_ASSIGNMENT_FILE_SUCCESS, Actions.DOWNLOAD_ASSIGNMENT_FILE_FAILURE], (state, { payload }) => {
    const index = state.loadingAssignmentFiles.indexOf(payload.url);
    if (index !== -1) state.loadingAssignmentFiles.splice(index, 1);
  });

  on([Actions.RESET_LO_REDUCER, CLEAN_UP_REDUCERS], () => initialState);
});
