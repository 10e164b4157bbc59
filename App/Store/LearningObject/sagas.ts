import { taskRow } from '../core/taskRow';
import { uploadFieldRow } from '../core/uploadFieldRow';
import * as Actions from './actions';
import { downloadAssignmentFileSagas } from './assignmentFiles';
import { putESignatureOTPSagas, putESignatureRecoverySagas } from './eSignature';
import { setLosItemsSagas } from './itemList';
import { getEmbeddableSagas, getHtmlUrlSagas, getLaunchParamsSagas } from './launch';
import { cacheImagesSagas } from './slideImages';
import { offlineTrackingSagas, trackLoSagas, trackLoSuccessSagas } from './tracking';

export const learningObjectTaskRows = [
  taskRow({ on: Actions.FETCH_EMBEDDABLE_LO_REQUEST, run: getEmbeddableSagas, needsCdn: true }),
  taskRow({
    on: Actions.FETCH_LAUNCH_PARAMS_REQUEST,
    run: getLaunchParamsSagas,
    latestBy: ({ payload }) => payload.loId,
    needsCdn: true,
  }),
  taskRow({ on: Actions.TRACK_LO_REQUEST, run: trackLoSagas, mode: 'every', needsCdn: true }),
  taskRow({ on: Actions.TRACK_LO_SUCCESS, run: trackLoSuccessSagas }),
  taskRow({
    on: Actions.OFFLINE_TRACKING_LO_REQUEST,
    run: offlineTrackingSagas,
    mode: 'every',
  }),
  taskRow({ on: Actions.FETCH_HTML_REQUEST, run: getHtmlUrlSagas }),
  taskRow({ on: Actions.ESIGNATURE_SIGN_REQUEST, run: putESignatureOTPSagas }),
  taskRow({ on: Actions.ESIGNATURE_RECOVERY_REQUEST, run: putESignatureRecoverySagas }),
  uploadFieldRow({
    on: Actions.ASSIGNMENT_UPLOAD_FILE_REQUEST,
    abortOn: [Actions.ASSIGNMENT_UPLOAD_FILE_ABORT],
    collection: 'deliverable',
  }),
  taskRow({
    on: Actions.DOWNLOAD_ASSIGNMENT_FILE_REQUEST,
    run: downloadAssignmentFileSagas,
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({ on: [Actions.SET_LO_ITEMS, Actions.UPDATE_LO_ITEMS], run: setLosItemsSagas, mode: 'every' }),
  taskRow({ on: Actions.CACHE_IMAGES, run: cacheImagesSagas, needsCdn: true }),
];
