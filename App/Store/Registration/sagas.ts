import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as RegistrationApi from 'App/Api/RegistrationApi';
import { REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN } from 'App/Utils/Constants/accounts';
import { getErrorStatus, isPassing, RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask, platformTask } from '../core/platformTask';
import { getPlatformHost, safeGetDomains } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { uploadFieldRow } from '../core/uploadFieldRow';
import { quickRegistrationLoginSuccess, setInlineNotificationPasswordSentViaEmailVisible } from '../Session/actions';
import { SecureStorage } from '../Session/SecureStorage';
import { SessionReducerSelectors } from '../Session/selectors';
import { completeSsoLogin } from '../Session/signInSteps';
import { updatePrivacyPolicy, updateTermsAndConditions } from '../StartUp/consentTexts';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { askToTryAgain, getFailureTexts } from '../StartUp/startFailure';
import * as Actions from './actions';

const initRegistrationSagas = appTask<ActionOf<typeof Actions.initRegistration>>({
  *run() {
    yield* call(updatePrivacyPolicy);
    yield* call(updateTermsAndConditions);
    const host = yield* getPlatformHost();
    const codeType = yield* select(AppConfigReducerSelectors.getRegistrationSettingsCodeUsageType);
    if (codeType === REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN) {
      const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
      const branches = yield* call(RegistrationApi.getDropdownBranchCode, host, { language });
      yield* put(Actions.initRegistrationSuccess(branches, []));
    } else {
      yield* put(Actions.initRegistrationSuccess([], yield* call(RegistrationApi.getRegistrationFields, host, {})));
    }
  },
  skipNetworkError: true,
});

type GetFields = ActionOf<typeof Actions.getAdditionalFields>;

const getOwnFields = platformTask<GetFields>({
  *run(_action, session) {
    const fields = yield* call(RegistrationApi.getAdditionalFields, session);
    yield* put(Actions.getAdditionalFieldsSuccess(fields));
    return fields;
  },
  failure: Actions.getAdditionalFieldsFailure,
});

const getVisitorsFields = appTask<GetFields>({
  *run({ payload }) {
    const fields = yield* call(RegistrationApi.getRegistrationFields, yield* getPlatformHost(), payload);
    yield* put(Actions.getAdditionalFieldsSuccess(fields));
    return fields;
  },
  failure: Actions.getAdditionalFieldsFailure,
});

function* getAdditionalFieldsSaga(action: GetFields): SagaGenerator<void> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  yield* user ? getOwnFields(action) : getVisitorsFields(action);
}

const setAdditionalFieldsSaga = platformTask<ActionOf<typeof Actions.setAdditionalFields>>({
  *run({ payload: { update } }, session) {
    if (!(yield* call(RegistrationApi.setAdditionalFields, session, update))) throw new RefusedError();
    yield* put(Actions.setAdditionalFieldsSuccess(update));
  },
});

/** Of the temporary password only the digest is kept, for a sign-in without a connection. */
function* signInNewcomer(accessToken: string, tempPassword: string | undefined): SagaGenerator<void> {
  try {
    const user = yield* completeSsoLogin({ accessToken });
    if (tempPassword) {
      const { originalDomain } = yield* safeGetDomains();
      const digest = yield* call(SecureStorage.hashPassword, originalDomain, user.username, tempPassword);
      yield* call(SecureStorage.updateHashedPassword, originalDomain, user.username, digest);
    }
    yield* put(quickRegistrationLoginSuccess(user));
  } catch (error) {
    // The account exists all the same, and its password has gone out by e-mail.
    if (isPassing(getErrorStatus(error)) && (yield* call(askToTryAgain, getFailureTexts(error))))
      yield* signInNewcomer(accessToken, tempPassword);
    return;
  }
  yield* put(setInlineNotificationPasswordSentViaEmailVisible(true));
  yield* call(handlePostLoginFlow);
}

const quickRegisterSaga = appTask<ActionOf<typeof Actions.quickRegister>>({
  *run({ payload }) {
    const { message, accessToken, tempPassword } = yield* call(
      RegistrationApi.quickRegister,
      yield* getPlatformHost(),
      payload.request,
    );
    if (message.length === 0 && accessToken) yield* signInNewcomer(accessToken, tempPassword);
    // The e-mail with the password is all the confirmation that this way knows.
    return { message, confirmationNeeded: false };
  },
  skipNetworkError: true,
});

export const registrationTaskRows = [
  taskRow({ on: Actions.INIT_REGISTRATION_REQUEST, run: initRegistrationSagas }),
  taskRow({ on: Actions.GET_ADDITIONAL_FIELDS_REQUEST, run: getAdditionalFieldsSaga }),
  taskRow({ on: Actions.SET_ADDITIONAL_FIELDS_REQUEST, run: setAdditionalFieldsSaga }),
  taskRow({ on: Actions.QUICK_REGISTER_REQUEST, run: quickRegisterSaga }),
  uploadFieldRow({
    on: Actions.UPLOAD_FILE_ADDITIONAL_FIELDS_REQUEST,
    abortOn: [Actions.UPLOAD_FILE_ADDITIONAL_FIELDS_ABORT],
    collection: 'field',
  }),
];
