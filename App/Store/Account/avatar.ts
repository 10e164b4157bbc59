import { call } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import * as UploadApi from 'App/Api/UploadApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { upload } from '../core/transfer';
import * as Actions from '../Session/actions';
import { getUserSagas } from '../Session/userSession';

/** Ends when the learner's record, which everybody takes the picture from, has the new one. */
export const uploadAvatarSagas = platformTask<ActionOf<typeof Actions.uploadAvatar>>({
  *run({ payload: { uri, type } }, session) {
    const request = { collection: 'avatar', filename: 'avatar.jpg', mime: type } as const;
    const { url, fileNameHashed } = yield* call(UploadApi.getWriteUrl, session, request);
    yield* upload({ url, uri, mimeType: type });
    if (!(yield* call(LoginApi.setAvatar, session, { avatar: fileNameHashed }))) throw new RefusedError();
    yield* call(getUserSagas, Actions.getUser(session.userId));
  },
  skipNetworkError: true,
});
