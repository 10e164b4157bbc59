import { call } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import * as UploadApi from 'App/Api/UploadApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { upload } from '../core/transfer';
import { getUser } from '../Session/actions';
import { getUserSagas } from '../Session/userSession';
import type { uploadAvatar } from './actions';

/** Ends when the learner's record, which everybody takes the picture from, has the new one. */
export const uploadAvatarSagas = platformTask<ActionOf<typeof uploadAvatar>>({
  *run({ payload: { uri, type } }, session) {
    const request = { collection: 'avatar', filename: 'avatar.jpg', mime: type } as const;
    const { url, fileNameHashed } = yield* call(UploadApi.getWriteUrl, session, request);
    yield* upload({ url, uri, mimeType: type });
    if (!(yield* call(LoginApi.setAvatar, session, { avatar: fileNameHashed }))) throw new RefusedError();
    yield* call(getUserSagas, getUser(session.userId));
  },
  skipNetworkError: true,
});
