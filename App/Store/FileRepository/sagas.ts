import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as FileRepositoryApi from 'App/Api/FileRepositoryApi';
import * as UploadApi from 'App/Api/UploadApi';
import { signIfTrusted } from 'App/Utils/Urls/CdnAccess';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { getGenericFileFromUrlAbort } from '../Download/actions';
import * as Actions from './actions';
import { toFolderKey } from './slice';

const getCourseFilesTreeSagas = platformTask<ActionOf<typeof Actions.getCourseFilesTree>>({
  *run({ payload }, session) {
    const items = yield* call(FileRepositoryApi.getCourseFilesTree, session, payload);
    yield* put(Actions.getCourseFilesTreeSuccess(payload.courseId, payload.nodeId, items));
  },
});

const getCourseFileSagas = platformTask<ActionOf<typeof Actions.getCourseFile>>({
  *run({ payload }, session) {
    const { path, originalFilename } = yield* call(FileRepositoryApi.getCourseFile, session, payload);
    const { url } = yield* call(() => UploadApi.getReadUrl(session, { collection: 'coursedocs', filename: path }));
    const signedUrl = signIfTrusted(url, yield* getCdnAccess(session));
    yield* put(Actions.getCourseFileSuccess(payload.isDownload));
    return { url: signedUrl, originalFilename };
  },
  failure: Actions.getCourseFileFailure,
});

const getCourseLinkSagas = platformTask<ActionOf<typeof Actions.getCourseLink>>({
  *run({ payload }, session) {
    return yield* call(FileRepositoryApi.getCourseFile, session, payload);
  },
});

/** Stops the download that may have followed the fetch. */
function* getCourseFileAbortSagas(): SagaGenerator<void> {
  yield* put(getGenericFileFromUrlAbort());
}

const { FILE_REPOSITORY_RESET, GET_COURSE_FILE_ABORT } = Actions;

export const fileRepositoryTaskRows = [
  taskRow({
    on: Actions.GET_COURSE_FILES_TREE_REQUEST,
    run: getCourseFilesTreeSagas,
    latestBy: ({ payload }) => toFolderKey(payload.courseId, payload.nodeId),
    cancelOn: FILE_REPOSITORY_RESET,
  }),
  taskRow({
    on: Actions.GET_COURSE_FILE_REQUEST,
    run: getCourseFileSagas,
    cancelOn: [GET_COURSE_FILE_ABORT, FILE_REPOSITORY_RESET],
  }),
  taskRow({ on: [GET_COURSE_FILE_ABORT, FILE_REPOSITORY_RESET], run: getCourseFileAbortSagas }),
  taskRow({ on: Actions.GET_COURSE_LINK_REQUEST, run: getCourseLinkSagas, cancelOn: FILE_REPOSITORY_RESET }),
];
