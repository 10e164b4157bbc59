import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import {
  LOGOUT_SUCCESS,
  type logoutSuccess,
  REMOVE_OFFLINE_CONTENT_REQUEST,
  type removeOfflineContent,
} from '../Session/actions';
import * as Actions from './actions';

/** Saved on the device as it is, so a renamed field needs a migration. */
export interface DownloadState {
  /** Bytes, by the id of a learning object or an asset. */
  downloadProgress: Record<string, { progress: number; size: number }>;
  /** Files on the device, by learning-object id, with the user who downloaded them. */
  downloadFileCompleted: Record<string, { downloadPath: string; userId: string }>;
  /** By course id. */
  courseLosStatus: Record<string, Actions.LosStatus>;
  losCompleted: string[];
  assetsDownloaded: string[];
  /** 0 to 1. */
  genericFileProgress: number;
}

const initialState: DownloadState = {
  downloadProgress: {},
  downloadFileCompleted: {},
  courseLosStatus: {},
  losCompleted: [],
  assetsDownloaded: [],
  genericFileProgress: 0,
};

const preparing: Actions.LoDownloadStatus = { preparing: true, error: false, progress: 0 };

const layOver = (state: DownloadState, courseId: string, losStatus: Actions.LosStatus) => {
  state.courseLosStatus[courseId] = { ...state.courseLosStatus[courseId], ...losStatus };
};

const dropLoStatus = (state: DownloadState, { courseId, loId }: { courseId: string; loId: string }) => {
  delete state.courseLosStatus[courseId]?.[loId];
};

const without = (ids: string[], id: string) => ids.filter((other) => other !== id);

export const downloadReducer = featureReducer<
  DownloadState,
  ActionsOf<typeof Actions> | ReturnType<typeof logoutSuccess | typeof removeOfflineContent>
>(initialState, (on) => {
  // Files of learning objects

  on(Actions.DOWNLOAD_FILE_PROGRESS, (state, { payload: { loId, progress, size } }) => {
    state.downloadProgress[loId] = { progress, size };
  });
  on(Actions.DOWNLOAD_FILE_SUCCESS, (state, { payload: { downloadCompleted } }) => {
    const { loId, downloadPath, userId } = downloadCompleted;
    state.downloadFileCompleted[loId] = { downloadPath, userId };
    delete state.downloadProgress[loId];
  });
  on(Actions.DOWNLOAD_FILE_FAILURE, (state, { payload }) => {
    delete state.downloadProgress[payload.loId];
  });

  // Courses and learning objects for offline use

  on(Actions.DOWNLOAD_LEARNING_OBJECT_REQUEST, (state, { payload: { courseId, loId } }) => {
    layOver(state, courseId, { [loId]: preparing });
  });
  on(Actions.DOWNLOAD_COURSE_REQUEST, (state, { payload: { courseId, loIds } }) => {
    layOver(state, courseId, Object.fromEntries(loIds.map((loId) => [loId, preparing])));
  });
  on(Actions.DOWNLOAD_LEARNING_OBJECT_SUCCESS, (state, { payload: { courseId, losStatus } }) => {
    layOver(state, courseId, losStatus);
  });
  on(Actions.UPDATE_COURSE_LOS_STATUS, (state, { payload: { courseId, losStatus } }) => {
    state.courseLosStatus[courseId] = losStatus;
  });
  on(Actions.UPDATE_PROGRESS_LO, (state, { payload: { courseId, loStatus } }) => layOver(state, courseId, loStatus));
  on([Actions.DOWNLOAD_COURSE_FAILURE, Actions.DOWNLOAD_LEARNING_OBJECT_FAILURE], (state, { payload }) => {
    const entries = state.courseLosStatus[payload.courseId] ?? {};
    for (const loId of payload.loIds) if (entries[loId]) entries[loId] = Actions.toFailedStatus(payload.message);
  });
  on(Actions.STOP_DOWNLOAD_LO_REQUEST, (state, { payload }) => {
    for (const entries of Object.values(state.courseLosStatus)) delete entries[payload.loId];
  });
  on(REMOVE_OFFLINE_CONTENT_REQUEST, (state, { payload }) => {
    delete state.courseLosStatus[payload.courseId];
  });
  on(Actions.REMOVE_ERROR_STATUS, (state, { payload }) => dropLoStatus(state, payload));
  on(Actions.UPDATE_LOS_COMPLETED, (state, { payload }) => {
    dropLoStatus(state, payload);
    if (!state.losCompleted.includes(payload.loId)) state.losCompleted.push(payload.loId);
  });
  on(Actions.MAP_LOS_DOWNLOADED, (state, { payload }) => {
    state.losCompleted = payload.losDownloaded;
  });

  // Assets

  on(Actions.DOWNLOAD_ASSET_REQUEST, (state, { payload }) => {
    state.downloadProgress[payload.assetId] = { progress: 0, size: 1 };
  });
  on(Actions.DOWNLOAD_ASSET_PROGRESS, (state, { payload: { assetId, progress, size } }) => {
    state.downloadProgress[assetId] = { progress, size };
  });
  on(Actions.DOWNLOAD_ASSET_SUCCESS, (state, { payload }) => {
    delete state.downloadProgress[payload.assetId];
    if (!state.assetsDownloaded.includes(payload.assetId)) state.assetsDownloaded.push(payload.assetId);
  });
  on(Actions.DOWNLOAD_ASSET_FAILURE, (state, { payload }) => {
    delete state.downloadProgress[payload.assetId];
  });
  on(Actions.MAP_ASSETS_DOWNLOADED, (state, { payload }) => {
    state.assetsDownloaded = payload.assetsDownloaded;
  });
  on(Actions.REMOVE_INFORMAL_CONTENT_SUCCESS, (state, { payload }) => {
    state.assetsDownloaded = without(state.assetsDownloaded, payload.assetId);
  });

  // Other files

  on(Actions.GET_GENERIC_FILE_PROGRESS, (state, { payload }) => {
    state.genericFileProgress = payload.progress;
  });
  on(
    [
      Actions.GET_GENERIC_FILE_REQUEST,
      Actions.GET_GENERIC_FILE_SUCCESS,
      Actions.GET_GENERIC_FILE_FAILURE,
      Actions.GET_GENERIC_FILE_ABORT,
    ],
    (state) => {
      state.genericFileProgress = 0;
    },
  );

  // No download outlives the process, but what is on the device stays there.
  on(CLEAN_UP_REDUCERS, (state) => ({ ...state, downloadProgress: {}, courseLosStatus: {} }));
  on(LOGOUT_SUCCESS, () => initialState);
});
