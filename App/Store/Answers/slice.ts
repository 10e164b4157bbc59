import type { CommentItem } from 'App/Mappers/Comments/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { withoutChange, type ThreadChange } from '../Comments/changes';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface AnswersEntry {
  /** Absent until a fetch has brought them. */
  answers?: CommentItem[];
  changes: ThreadChange[];
}

/** By the key of the screen that shows them. */
export type AnswersState = Record<string, AnswersEntry>;

export const answersReducer = featureReducer<AnswersState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.GET_ANSWERS_REQUEST, (state, { payload }) => {
    state[payload.screenKey] ??= { changes: [] };
  });
  on(Actions.GET_ANSWERS_SUCCESS, (state, { payload: { screenKey, answers } }) => {
    state[screenKey] = { answers, changes: [] };
  });
  on(Actions.GET_ANSWERS_CANCEL, (state, { payload }) => {
    delete state[payload.screenKey];
  });
  on(Actions.CHANGE_ANSWERS_REQUEST, (state, { payload }) => {
    state[payload.screenKey]?.changes.push(payload.change);
  });
  on(Actions.CHANGE_ANSWERS_FAILURE, (state, { payload }) => {
    const entry = state[payload.screenKey];
    if (entry) entry.changes = withoutChange(entry.changes, payload.changeId);
  });
  on(CLEAN_UP_REDUCERS, () => ({}));
});
