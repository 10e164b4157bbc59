import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** What the open course player shows. */
export interface LearningObjectState {
  /** An e-signature is being sent. */
  sendingRequest: boolean;
  embeddableLo?: Actions.EmbeddableLo;
  /** By learning-object id. */
  launchParams: Record<string, Actions.LaunchParams>;
  htmlData: { htmlUrl?: string; sendingRequest: boolean };
  googleDriveData: { googleDriveUrl?: string; sendingRequest: boolean };
  loItems: Actions.LoItem[];
  /** One address per running download. */
  loadingAssignmentFiles: string[];
}

const initialState: LearningObjectState = {
  sendingRequest: false,
  launchParams: {},
  htmlData: { sendingRequest: false },
  googleDriveData: { sendingRequest: false },
  loItems: [],
  loadingAssignmentFiles: [],
};

const forgetFiles = (state: LearningObjectState) => {
  state.loadingAssignmentFiles = [];
};

const endFetch = (state: LearningObjectState, { payload }: { payload: { continueRequest: boolean } }) => {
  state.sendingRequest &&= payload.continueRequest;
  forgetFiles(state);
};

export const loReducer = featureReducer<LearningObjectState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on([Actions.FETCH_LAUNCH_PARAMS_REQUEST, Actions.FETCH_EMBEDDABLE_LO_REQUEST], (state) => {
    state.sendingRequest = false;
    forgetFiles(state);
  });
  on(Actions.FETCH_HTML_REQUEST, (state) => {
    state.sendingRequest = false;
    state.htmlData = { sendingRequest: false };
    forgetFiles(state);
  });
  on(Actions.FETCH_GOOGLE_DRIVE_REQUEST, (state) => {
    state.sendingRequest = false;
    state.googleDriveData = { sendingRequest: false };
    forgetFiles(state);
  });

  on(Actions.FETCH_EMBEDDABLE_LO_SUCCESS, (state, action) => {
    state.embeddableLo = action.payload.embeddableLo;
    endFetch(state, action);
  });
  on(Actions.FETCH_LAUNCH_PARAMS_SUCCESS, (state, action) => {
    state.launchParams[action.payload.loId] = action.payload.launchParams;
    endFetch(state, action);
  });
  on(Actions.FETCH_HTML_SUCCESS, (state, action) => {
    state.htmlData = { htmlUrl: action.payload.htmlUrl, sendingRequest: false };
    endFetch(state, action);
  });
  on(Actions.FETCH_GOOGLE_DRIVE_SUCCESS, (state, action) => {
    state.googleDriveData = { googleDriveUrl: action.payload.googleDriveUrl, sendingRequest: false };
    endFetch(state, action);
  });

  on([Actions.SET_LO_ITEMS_SUCCESS, Actions.UPDATE_LO_ITEMS_SUCCESS], (state, { payload }) => {
    state.loItems = payload.loItems;
    forgetFiles(state);
  });
  on(Actions.REMOVE_LO_ITEMS, (state) => {
    state.loItems = [];
    forgetFiles(state);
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
