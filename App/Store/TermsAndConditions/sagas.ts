import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const termsAndConditionsTaskRows = [
  taskRow({
    on: Actions.TRACK_TERMS_AND_CONDITIONS_REQUEST,
    run: notBuiltYet<typeof Actions.trackTermsAndConditions>(Actions.trackTermsAndConditionsFailure),
  }),
  taskRow({
    on: Actions.TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST,
    run: notBuiltYet<typeof Actions.getTrackTermsAndConditionsProfile>(
      Actions.getTrackTermsAndConditionsProfileFailure,
    ),
  }),
  taskRow({
    on: Actions.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST,
    run: notBuiltYet<typeof Actions.setTrackTermsAndConditionsProfile>(() =>
      Actions.setTrackTermsAndConditionsProfileFailure(),
    ),
  }),
];
