import { put, select, type SagaGenerator } from 'typed-redux-saga';

import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import * as Actions from './actions';
import { downloadFileSagas } from './objectFile';
import { DownloadReducerSelectors } from './selectors';

function* stopAllDownloads(): SagaGenerator<void> {
  const { courseLosStatus } = yield* select(DownloadReducerSelectors.getSlice);
  for (const loId of Object.values(courseLosStatus).flatMap(Object.keys))
    yield* put(Actions.stopDownloadLoRequest(loId));
}

export const downloadTaskRows = [
  taskRow({ on: Actions.DOWNLOAD_FILE_REQUEST, run: downloadFileSagas, mode: 'every', needsCdn: true }),
  taskRow({
    on: Actions.GET_BASE64_REQUEST,
    run: notBuiltYet<typeof Actions.getBase64FromImageUrl>(Actions.getBase64FromImageUrlFailure),
  }),
  taskRow({
    on: Actions.GET_GENERIC_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.getGenericFileFromUrl>(Actions.getGenericFileFromUrlFailure),
  }),
  taskRow({
    on: Actions.GET_GENERIC_TMP_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.getGenericTmpFileFromUrl>(Actions.getGenericTmpFileFromUrlFailure),
  }),
  taskRow({
    on: Actions.DOWNLOAD_LEARNING_OBJECT_REQUEST,
    run: notBuiltYet<typeof Actions.downloadLearningObjectRequest>(Actions.downloadLearningObjectFailure),
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({
    on: Actions.DOWNLOAD_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.downloadCourseRequest>(Actions.downloadCourseFailure),
  }),
  taskRow({
    on: Actions.DOWNLOAD_LEARNING_OBJECT_SUCCESS,
    run: notBuiltYet<typeof Actions.downloadLearningObjectSuccess>(Actions.downloadLearningObjectFailure),
    mode: 'every',
  }),
  taskRow({
    on: Actions.DOWNLOAD_COURSE_SUCCESS,
    run: notBuiltYet<typeof Actions.downloadCourseSuccess>(Actions.downloadCourseFailure),
  }),
  taskRow({ on: SessionActions.LOGOUT_REQUEST, run: stopAllDownloads }),
  taskRow({
    on: Actions.DOWNLOAD_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.downloadAssetRequest>(({ assetId }) => Actions.downloadAssetFailure(assetId)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.REMOVE_INFORMAL_CONTENT_REQUEST,
    run: notBuiltYet<typeof Actions.removeInformalContent>(({ assetId }) =>
      Actions.removeInformalContentFailure(assetId),
    ),
    mode: 'every',
  }),
];
