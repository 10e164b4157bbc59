import { expect, test } from 'vitest';

import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { gamificationReducer, type GamificationState } from './slice';

const run = (state: GamificationState, ...actions: StoreAction[]) => actions.reduce(gamificationReducer, state);

test('a widget loads until both answers are there, and one that is gone stays gone', () => {
  const asked = run(
    {},
    Actions.getGamificationSummary('page', 'widget', false),
    Actions.getGamificationData('page', 'widget', false),
  );
  const failed = Actions.getGamificationSummaryFailure('page', 'widget', false);
  expect(run(asked, failed).widget?.sendingRequestCounter).toBe(1);
  expect(run(asked, Actions.getAllGamificationDataCancel('page', 'widget'), failed)).toEqual({});
});
