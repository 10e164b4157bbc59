import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const policyTaskRows = [
  taskRow({
    on: Actions.TRACK_POLICY_REQUEST,
    run: notBuiltYet<typeof Actions.trackPolicy>(Actions.trackPolicyFailure),
  }),
  taskRow({
    on: Actions.GET_TRACK_POLICY_PROFILE_REQUEST,
    run: notBuiltYet<typeof Actions.getTrackPolicyProfile>(Actions.getTrackPolicyProfileFailure),
  }),
  taskRow({
    on: Actions.SET_TRACK_POLICY_PROFILE_REQUEST,
    run: notBuiltYet<typeof Actions.setTrackPolicyProfile>(() => Actions.setTrackPolicyProfileFailure()),
  }),
];
