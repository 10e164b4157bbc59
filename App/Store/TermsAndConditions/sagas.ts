import { call, select } from 'typed-redux-saga';

import * as TermsAndConditionsApi from 'App/Api/TermsAndConditionsApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { requireAcceptance } from '../Policy/requireAcceptance';
import { getUser } from '../Session/actions';
import { getUserSagas } from '../Session/userSession';
import { updateTermsAndConditions } from '../StartUp/consentTexts';
import * as Actions from './actions';

const getTermsAndConditionsSagas = platformTask<ActionOf<typeof Actions.getTermsAndConditions>>({
  run: updateTermsAndConditions,
  failure: Actions.getTermsAndConditionsFailure,
});

const trackTermsAndConditionsAcceptanceSaga = platformStep<ActionOf<typeof Actions.trackTermsAndConditions>>({
  *run({ payload, callbacks }, session) {
    requireAcceptance(yield* call(TermsAndConditionsApi.trackTermsAndConditions, session, payload.request));
    yield* call(getUserSagas, getUser(session.userId, callbacks));
  },
  failure: Actions.trackTermsAndConditionsFailure,
});

const getTrackTermsAndConditionsProfileSagas = platformTask<ActionOf<typeof Actions.getTrackTermsAndConditionsProfile>>(
  {
    *run(_action, session) {
      const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
      return yield* call(TermsAndConditionsApi.getTrackTermsAndConditionsProfile, session, { language });
    },
    failure: Actions.getTrackTermsAndConditionsProfileFailure,
    skipNetworkError: true,
  },
);

const trackTermsAndConditionsProfileSagas = platformTask<ActionOf<typeof Actions.setTrackTermsAndConditionsProfile>>({
  *run({ payload }, session) {
    const { success } = yield* call(TermsAndConditionsApi.setTrackTermsAndConditionsProfile, session, payload.change);
    if (!success) throw new RefusedError();
  },
  failure: Actions.setTrackTermsAndConditionsProfileFailure,
});

export const termsAndConditionsTaskRows = [
  taskRow({ on: Actions.GET_TERMS_AND_CONDITIONS_REQUEST, run: getTermsAndConditionsSagas }),
  taskRow({ on: Actions.TRACK_TERMS_AND_CONDITIONS_REQUEST, run: trackTermsAndConditionsAcceptanceSaga }),
  taskRow({ on: Actions.TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST, run: getTrackTermsAndConditionsProfileSagas }),
  taskRow({ on: Actions.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST, run: trackTermsAndConditionsProfileSagas }),
];
