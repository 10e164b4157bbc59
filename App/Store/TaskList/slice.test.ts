import { expect, test } from 'vitest';

import { taskListActions } from './actions';
import { taskListReducer } from './slice';

const widget = { uidPage: 'page', uidWidget: 'widget' };
const tabs = { learner: ['in_progress'], admin: [], expert: [], instructor: [], superadmin: [] };

test.each([
  ['answer', taskListActions.success(widget, { taskItems: [], showWarning: false })],
  ['failure', taskListActions.failure(widget)],
])('a late %s does not bring back a widget that is gone', (_case, late) => {
  const request = taskListActions.request({ ...widget, query: { tabs }, reason: 'load' });
  expect([request, taskListActions.cancel(widget), late].reduce(taskListReducer, {})).toEqual({});
});
