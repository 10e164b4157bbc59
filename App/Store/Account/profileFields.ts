import { all, call, put } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import * as RegistrationApi from 'App/Api/RegistrationApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from '../Session/actions';
import { requestUser } from '../Session/signInSteps';

export const saveUserProfileFields = platformTask<ActionOf<typeof Actions.updateUserProfileFields>>({
  *run({ payload: { userFields } }, session) {
    if (!(yield* call(LoginApi.updateUserFields, session, { userFields }))) throw new RefusedError();
    yield* put(Actions.updateUserProfileFieldsSuccess(userFields));
    try {
      const { user, fields } = yield* all({
        user: call(requestUser, session.accessToken),
        fields: call(RegistrationApi.getAdditionalFields, session),
      });
      yield* put(Actions.getUserSuccess(user));
      return fields;
    } catch {
      // They are saved all the same, and the next save must not take this one back.
      return userFields.additionalFields;
    }
  },
});
