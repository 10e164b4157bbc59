import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const learningObjectTaskRows = [
  taskRow({
    on: Actions.FETCH_EMBEDDABLE_LO_REQUEST,
    run: notBuiltYet<typeof Actions.fetchEmbeddableLo>(Actions.fetchEmbeddableFailure),
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_LAUNCH_PARAMS_REQUEST,
    run: notBuiltYet<typeof Actions.fetchLaunchParams>(Actions.fetchLaunchParamsFailure),
    needsCdn: true,
  }),
  taskRow({
    on: Actions.TRACK_LO_REQUEST,
    run: notBuiltYet<typeof Actions.trackLo>(Actions.trackLoFailure),
    needsCdn: true,
  }),
  taskRow({ on: Actions.TRACK_LO_SUCCESS, run: notBuiltYet<typeof Actions.trackLoSuccess>() }),
  taskRow({
    on: Actions.OFFLINE_TRACKING_LO_REQUEST,
    run: notBuiltYet<typeof Actions.offlineTrackingLo>(),
    mode: 'every',
  }),
  taskRow({ on: Actions.FETCH_HTML_REQUEST, run: notBuiltYet<typeof Actions.getHtml>(Actions.getHtmlFailure) }),
  taskRow({
    on: Actions.FETCH_GOOGLE_DRIVE_REQUEST,
    run: notBuiltYet<typeof Actions.getGoogleDrive>(Actions.getGoogleDriveFailure),
  }),
  taskRow({
    on: Actions.ESIGNATURE_SIGN_REQUEST,
    run: notBuiltYet<typeof Actions.putESignatureOTP>(Actions.putESignatureOTPFailure),
  }),
  taskRow({
    on: Actions.ESIGNATURE_SEND_MAIL_REQUEST,
    run: notBuiltYet<typeof Actions.sendESignatureMail>(Actions.sendESignatureMailFailure),
  }),
  taskRow({
    on: Actions.ESIGNATURE_RECOVERY_REQUEST,
    run: notBuiltYet<typeof Actions.putESignatureRecovery>(Actions.putESignatureRecoveryFailure),
  }),
  taskRow({
    on: Actions.ASSIGNMENT_UPLOAD_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.assignmentUploadFile>(Actions.assignmentUploadFileFailure),
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({
    on: Actions.DOWNLOAD_ASSIGNMENT_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.downloadAssignmentFileRequest>(({ url }) =>
      Actions.downloadAssignmentFileFailure(url),
    ),
    needsCdn: true,
  }),
  taskRow({
    on: [Actions.SET_LO_ITEMS, Actions.UPDATE_LO_ITEMS],
    run: notBuiltYet<typeof Actions.setLoItems | typeof Actions.updateLoItems>(),
    mode: 'every',
  }),
  taskRow({ on: Actions.CACHE_IMAGES, run: notBuiltYet<typeof Actions.cacheImages>(), needsCdn: true }),
];
