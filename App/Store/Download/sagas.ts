import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { clearLeftovers } from 'App/Offline/Downloads/staging';
import { PackageServer } from 'App/Platform/PackageServer';

import type { ActionOf } from '../core/action';
import { safeGetDomains } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import * as Actions from './actions';
import { downloadAssetSagas, removeInformalContentSagas } from './assets';
import { downloadFileSagas } from './objectFile';
import { downloadGenericFileSagas, downloadGenericTmpFileSagas } from './otherFiles';
import { downloadCourseSagas, downloadLearningObjectSagas } from './requests';
import { DownloadReducerSelectors } from './selectors';
import { downloadSagas, type DownloadStart } from './worker';

function* stopAllDownloads(): SagaGenerator<void> {
  const { courseLosStatus } = yield* select(DownloadReducerSelectors.getSlice);
  for (const loId of Object.values(courseLosStatus).flatMap(Object.keys))
    yield* put(Actions.stopDownloadLoRequest(loId));
}

/** Every start with a learner tells the store what is on the device; by then an interrupted download must be undone. */
function* tidyUpSagas(_action: ActionOf<typeof Actions.addLosDownloadAfterLogin>): SagaGenerator<void> {
  yield* call(clearLeftovers, (yield* safeGetDomains()).originalDomain);
}

/** What will serve a SCORM package is fetched along with it. A failure spoils no download: the player tells of it. */
function* preparePackageServerSagas({ payload }: DownloadStart): SagaGenerator<void> {
  if (payload.downloadCourse.los.some(({ type }) => type === 'scormorg'))
    yield* call(() => PackageServer.prepare().catch(() => undefined));
}

// No download of a course or an object ends another.
export const downloadTaskRows = [
  taskRow({ on: Actions.DOWNLOAD_COURSE_REQUEST, run: downloadCourseSagas, mode: 'every' }),
  taskRow({
    on: Actions.DOWNLOAD_LEARNING_OBJECT_REQUEST,
    run: downloadLearningObjectSagas,
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({
    on: [Actions.DOWNLOAD_COURSE_SUCCESS, Actions.DOWNLOAD_LEARNING_OBJECT_SUCCESS],
    run: downloadSagas,
    mode: 'every',
  }),
  taskRow({
    on: [Actions.DOWNLOAD_COURSE_SUCCESS, Actions.DOWNLOAD_LEARNING_OBJECT_SUCCESS],
    run: preparePackageServerSagas,
  }),
  taskRow({ on: SessionActions.LOGOUT_REQUEST, run: stopAllDownloads }),
  taskRow({ on: Actions.MAP_LOS_DOWNLOADED, run: tidyUpSagas }),

  taskRow({ on: Actions.DOWNLOAD_ASSET_REQUEST, run: downloadAssetSagas, mode: 'every' }),
  taskRow({ on: Actions.REMOVE_INFORMAL_CONTENT_REQUEST, run: removeInformalContentSagas, mode: 'every' }),

  taskRow({ on: Actions.DOWNLOAD_FILE_REQUEST, run: downloadFileSagas, mode: 'every', needsCdn: true }),
  taskRow({
    on: Actions.GET_GENERIC_FILE_REQUEST,
    run: downloadGenericFileSagas,
    cancelOn: Actions.GET_GENERIC_FILE_ABORT,
  }),
  taskRow({ on: Actions.GET_GENERIC_TMP_FILE_REQUEST, run: downloadGenericTmpFileSagas }),
];
