import { call, put, select } from 'typed-redux-saga';

import * as TermsAndConditionsApi from 'App/Api/TermsAndConditionsApi';
import { toSetTrackTermsAndConditionsProfileRequest } from 'App/Mappers/TermsAndConditions/mappers';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { getUser, logout } from '../Session/actions';
import { getUserSagas } from '../Session/userSession';
import { updateTermsAndConditions } from '../StartUp/consentTexts';
import * as Actions from './actions';

const getTermsAndConditionsSagas = platformTask<ActionOf<typeof Actions.getTermsAndConditions>>({
  run: updateTermsAndConditions,
});

const trackTermsAndConditionsAcceptanceSaga = platformStep<ActionOf<typeof Actions.trackTermsAndConditions>>({
  *run({ payload, callbacks }, session) {
    yield* call(TermsAndConditionsApi.trackTermsAndConditions, session, payload.request);
    yield* call(getUserSagas, getUser(session.userId, callbacks));
  },
});

const declineTermsAndConditionsSagas = platformTask<ActionOf<typeof Actions.declineTermsAndConditions>>({
  *run(_action, session) {
    const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
    const record = yield* call(TermsAndConditionsApi.getTrackTermsAndConditionsProfile, session, { language });
    const change = toSetTrackTermsAndConditionsProfileRequest(record, false);
    const { success } = yield* call(TermsAndConditionsApi.setTrackTermsAndConditionsProfile, session, change);
    if (!success) throw new RefusedError();
    yield* put(logout());
  },
});

export const termsAndConditionsTaskRows = [
  taskRow({ on: Actions.GET_TERMS_AND_CONDITIONS_REQUEST, run: getTermsAndConditionsSagas }),
  taskRow({ on: Actions.TRACK_TERMS_AND_CONDITIONS_REQUEST, run: trackTermsAndConditionsAcceptanceSaga }),
  taskRow({ on: Actions.DECLINE_TERMS_AND_CONDITIONS_REQUEST, run: declineTermsAndConditionsSagas }),
];
