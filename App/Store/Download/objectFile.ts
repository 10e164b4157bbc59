import { call, put } from 'typed-redux-saga';

import * as LoApi from 'App/Api/LoApi';
import { getObjectFile } from 'App/Offline/Downloads/fileLayout';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { download } from '../core/transfer';
import { updateCourse } from '../Course/actions';
import * as Actions from './actions';

/** The document of a learning object of the type "file". */
export const downloadFileSagas = platformTask<ActionOf<typeof Actions.downloadFileRequest>>({
  *run({ payload: { courseId, loId, fileName } }, session) {
    const cdn = yield* getCdnAccess(session);
    const url = yield* call(LoApi.getFileDownloadPath, session, { loId, cdn });
    // Asking for the address has completed the object.
    yield* put(updateCourse(courseId));
    yield* put(Actions.downloadFileProgress(loId, 0, 1));
    const downloadPath = yield* download({
      url,
      uri: getObjectFile(session.aliasDomain, loId, fileName),
      onProgress: ({ transferred, total }) => Actions.downloadFileProgress(loId, transferred, total),
    });
    yield* put(Actions.downloadFileSuccess({ loId, downloadPath, userId: session.userId }));
  },
  failure: ({ payload }) => Actions.downloadFileFailure(payload.loId),
  isRepeatable: true,
});
