import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as FileRepositoryApi from 'App/Api/FileRepositoryApi';
import * as UploadApi from 'App/Api/UploadApi';
import { signIfTrusted } from 'App/Utils/Urls/CdnAccess';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { getGenericFileFromUrl, getGenericFileFromUrlAbort } from '../Download/actions';
import * as Actions from './actions';
import { toFolderKey } from './slice';

const getCourseFilesTreeSagas = platformTask<ActionOf<typeof Actions.getCourseFilesTree>>({
  *run({ payload }, session) {
    const items = yield* call(FileRepositoryApi.getCourseFilesTree, session, payload);
    yield* put(Actions.getCourseFilesTreeSuccess(payload.courseId, payload.nodeId, items));
  },
});

function* findDocument(
  session: SensitiveInfo,
  document: { courseId: string; nodeId: string },
): SagaGenerator<Actions.DocumentSource> {
  const { path, originalFilename } = yield* call(FileRepositoryApi.getCourseFile, session, document);
  const { url } = yield* call(() => UploadApi.getReadUrl(session, { collection: 'coursedocs', filename: path }));
  return { url: signIfTrusted(url, yield* getCdnAccess(session)), originalFilename };
}

const getCourseFileSagas = platformTask<ActionOf<typeof Actions.getCourseFile>>({
  *run({ payload }, session) {
    const source = yield* findDocument(session, payload);
    yield* put(Actions.getCourseFileSuccess());
    return source;
  },
  failure: Actions.getCourseFileFailure,
});

const downloadCourseFileSagas = platformStep<ActionOf<typeof Actions.downloadCourseFile>>({
  *run({ payload: { courseId, nodeId, ...dialogs }, callbacks }, session) {
    const { url: sourceUrl, originalFilename: name } = yield* findDocument(session, { courseId, nodeId });
    yield* put(getGenericFileFromUrl({ ...dialogs, sourceUrl, name, callbacks }));
  },
  failure: Actions.getCourseFileFailure,
});

/** Stops the download that may have followed. */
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
  taskRow({
    on: Actions.DOWNLOAD_COURSE_FILE_REQUEST,
    run: downloadCourseFileSagas,
    cancelOn: [GET_COURSE_FILE_ABORT, FILE_REPOSITORY_RESET],
  }),
  taskRow({ on: [GET_COURSE_FILE_ABORT, FILE_REPOSITORY_RESET], run: getCourseFileAbortSagas }),
];
