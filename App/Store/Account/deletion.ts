import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import { dayjs } from 'App/I18n/dates';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import * as DbUpdate from 'App/Offline/Database/DbUpdate';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import * as Actions from './actions';

const STORED_DAY = 'DD/MM/YYYY';

function* readRequestDays({ originalDomain, userId }: SensitiveInfo): SagaGenerator<void> {
  const record = yield* call(DbSelect.getAccountDeletioRequestDateByKey, { originalDomain, userId });
  const days = (record?.deletionRequestDate ?? []).map((text) => dayjs(text, STORED_DAY).format('YYYY-MM-DD'));
  yield* put(Actions.getAccountDeletionRequestDataSuccess(days.toReversed()));
}

export const getAccountDeletionRequestDataSagas = platformTask<ActionOf<typeof Actions.getAccountDeletionRequestData>>({
  run: (_action, session) => readRequestDays(session),
  failure: Actions.getAccountDeletionRequestDataFailure,
});

/** The platform tells nobody which requests it has, so the device keeps their days. */
export const deleteAccountSagas = platformTask<ActionOf<typeof Actions.deleteAccount>>({
  *run(_action, session) {
    const { status, description, hasArrived } = yield* call(LoginApi.deleteAccount, session, {});
    if (hasArrived) {
      const { originalDomain, userId } = session;
      const accountDeletionRequestDate = dayjs().format(STORED_DAY);
      yield* call(DbUpdate.addAccountDeletionRequestDate, { originalDomain, userId, accountDeletionRequestDate });
      yield* readRequestDays(session);
    }
    if (!status) throw new RefusedError(description);
  },
});
