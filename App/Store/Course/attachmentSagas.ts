import { put, type SagaGenerator } from 'typed-redux-saga';

import { Files } from 'App/Platform/Files';
import { toFileUri } from 'App/Utils/Device/FileNames';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';
import { signIfTrusted } from 'App/Utils/Urls/CdnAccess';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { download } from '../core/transfer';
import * as Actions from './actions';

/** An address may carry a signature of its own, which the learner's would spoil; so it is tried as it is first. */
function* downloadAdditionalFile(url: string, uri: string, session: SensitiveInfo): SagaGenerator<string> {
  try {
    return yield* download({ url, uri });
  } catch (error) {
    const signedUrl = signIfTrusted(url, yield* getCdnAccess(session));
    const isRefused = getErrorStatus(error) > 0;
    if (!isRefused || signedUrl === url) throw error;
    return yield* download({ url: signedUrl, uri });
  }
}

const downloadAdditionalFileSagas = platformTask<ActionOf<typeof Actions.downloadAdditionalFileRequest>>({
  *run({ payload: { courseId, url, name } }, session) {
    const uri = yield* downloadAdditionalFile(url, toFileUri(Files.documentsFolder, 'AdditionalFiles', name), session);
    yield* put(Actions.downloadAdditionalFileSuccess(courseId));
    return { uri, name };
  },
  failure: ({ payload }) => Actions.downloadAdditionalFileFailure(payload.courseId),
  // The file's host may be out of reach while the platform is not.
  skipNetworkError: true,
});

export const attachmentRow = taskRow({
  on: Actions.DOWNLOAD_ADDITIONAL_FILE_REQUEST,
  run: downloadAdditionalFileSagas,
  latestBy: ({ payload }) => payload.courseId,
  needsCdn: true,
});
