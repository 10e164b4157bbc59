import { call, put } from 'typed-redux-saga';

import * as PolicyApi from 'App/Api/PolicyApi';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import { updatePrivacyPolicy } from '../StartUp/consentTexts';
import * as Actions from './actions';

const getPolicySagas = platformTask<ActionOf<typeof Actions.getPolicy>>({
  run: updatePrivacyPolicy,
});

const setTrackPolicyProfileSagas = platformTask<ActionOf<typeof Actions.setTrackPolicyProfile>>({
  *run({ payload }, session) {
    const { success, logout } = yield* call(PolicyApi.setTrackPolicyProfile, session, payload.change);
    if (!success) throw new RefusedError();
    if (logout) yield* put(SessionActions.logout());
    return logout;
  },
});

export const policyTaskRows = [
  taskRow({ on: Actions.GET_POLICY_REQUEST, run: getPolicySagas }),
  taskRow({ on: Actions.SET_TRACK_POLICY_PROFILE_REQUEST, run: setTrackPolicyProfileSagas }),
];
