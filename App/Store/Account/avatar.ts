import { call, put } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import * as UploadApi from 'App/Api/UploadApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { upload } from '../core/transfer';
import * as Actions from '../Session/actions';

/** Sends the picture, and hands the caller on to `setAvatarSagas`: only that one can report a success. */
export const uploadAvatarSagas = platformStep<ActionOf<typeof Actions.uploadAvatar>>({
  *run({ payload: { uri, type }, callbacks }, session) {
    const request = { collection: 'avatar', filename: 'avatar.jpg', mime: type } as const;
    const { url, fileNameHashed } = yield* call(UploadApi.getWriteUrl, session, request);
    yield* upload({ url, uri, mimeType: type });
    yield* put(Actions.setAvatarRequest(fileNameHashed, callbacks));
  },
  skipNetworkError: true,
});

export const setAvatarSagas = platformTask<ActionOf<typeof Actions.setAvatarRequest>>({
  *run({ payload: { name } }, session) {
    if (!(yield* call(LoginApi.setAvatar, session, { avatar: name }))) throw new RefusedError();
    yield* put(Actions.getUser(session.userId));
  },
  skipNetworkError: true,
});
