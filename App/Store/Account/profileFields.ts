import { all, call, put, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import * as RegistrationApi from 'App/Api/RegistrationApi';
import type { AdditionalField } from 'App/Mappers/Registration/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { renewUser } from '../Session/userSession';
import * as Actions from './actions';

function* readProfile(session: SensitiveInfo): SagaGenerator<readonly AdditionalField[]> {
  const { fields } = yield* all({
    fields: call(RegistrationApi.getAdditionalFields, session),
    user: call(renewUser, session.accessToken),
  });
  return fields;
}

export const getUserProfileFieldsSagas = platformTask<ActionOf<typeof Actions.getUserProfileFields>>({
  run: (_action, session) => readProfile(session),
});

export const saveUserProfileFields = platformTask<ActionOf<typeof Actions.updateUserProfileFields>>({
  *run({ payload: { userFields } }, session) {
    if (!(yield* call(LoginApi.updateUserFields, session, { userFields }))) throw new RefusedError();
    yield* put(Actions.updateUserProfileFieldsSuccess(userFields));
    try {
      return yield* readProfile(session);
    } catch {
      // They are saved all the same, and the next save must not take this one back.
      return userFields.additionalFields;
    }
  },
});
