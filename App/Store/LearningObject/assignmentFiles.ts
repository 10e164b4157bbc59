import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { Files } from 'App/Platform/Files';
import { getFileExtensionFromUrl } from 'App/Utils/Device/FileHelpers';
import { toFileUri } from 'App/Utils/Device/FileNames';
import { startDownload } from 'App/Utils/Device/transfers';
import { type CdnAccess, signIfTrusted } from 'App/Utils/Urls/CdnAccess';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

/** By address: a second request for a file joins the first. */
const running = new Map<string, Promise<string>>();

function* downloadAssignmentFile(url: string, name: string, cdn: CdnAccess): SagaGenerator<string> {
  const earlier = running.get(url);
  if (earlier) return yield* call(() => earlier);
  const { result, cancel } = startDownload({
    url: signIfTrusted(buildUrlWithProtocol(url), cdn),
    uri: toFileUri(Files.documentsFolder, 'AssignmentFiles', `${name}.${getFileExtensionFromUrl(url)}`),
  });
  running.set(url, result);
  try {
    return yield* call(() => result);
  } finally {
    running.delete(url);
    cancel();
  }
}

/** Saves a file that was handed in, or that came with an evaluation, so that it can be opened. */
export const downloadAssignmentFileSagas = platformTask<ActionOf<typeof Actions.downloadAssignmentFileRequest>>({
  *run({ payload: { url, name } }, session) {
    const uri = yield* downloadAssignmentFile(url, name, yield* getCdnAccess(session));
    yield* put(Actions.downloadAssignmentFileSuccess(url));
    return { uri, name };
  },
  failure: ({ payload }) => Actions.downloadAssignmentFileFailure(payload.url),
  // The file's host may be out of reach while the platform is not.
  skipNetworkError: true,
});
