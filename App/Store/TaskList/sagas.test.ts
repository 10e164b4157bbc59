import { expect, test } from 'vitest';

import type { TaskListTabs } from 'App/Mappers/Pages/widgetSettings';
import type { TaskList } from 'App/Mappers/TaskList/records';
import type { TaskKind } from 'App/Utils/Constants/taskList';
import { getTakenCourses } from 'sandbox/courses/progress';
import { openSignedInStore } from 'sandbox/signedInStore';

import { getHeld } from '../core/widgetSlice';
import { taskListDetailsActions, type TaskPages } from '../TaskListDetails/actions';
import { taskListDetailsTaskRows } from '../TaskListDetails/sagas';
import { TaskListDetailsReducerSelectors } from '../TaskListDetails/selectors';
import { taskListActions } from './actions';
import { taskListTaskRows } from './sagas';

const TASKS = 'GET /zeph/widget/v1/task';
const none: TaskListTabs = { learner: [], admin: [], expert: [], instructor: [], superadmin: [] };

const start = async (username?: string) => {
  const opened = await openSignedInStore([...taskListTaskRows, ...taskListDetailsTaskRows], { username });
  const { ask, sandbox, store } = opened;
  const getEntry = () => TaskListDetailsReducerSelectors.getEntry(store.getState(), 'screen');
  return {
    ...opened,
    askCounts: (tabs: Partial<TaskListTabs>) =>
      ask<TaskList>((callbacks) =>
        taskListActions.request(
          { uidPage: 'page', uidWidget: 'widget', reason: 'load', query: { tabs: { ...none, ...tabs } } },
          callbacks,
        ),
      ),
    getAsked: () => {
      const [request] = sandbox.received(TASKS).slice(-1);
      return [...(request?.query.keys() ?? [])].filter((key) => key.endsWith('[page]'));
    },
    /** What the screen holds after the answer. */
    askDetails: async (type: TaskKind, reason: 'load' | 'more' = 'load') => {
      const question = { uidPage: 'screen', uidWidget: 'screen', query: { type }, reason };
      const held = getEntry() && getHeld(getEntry(), question.query);
      await ask<TaskPages>((callbacks) => taskListDetailsActions.request({ ...question, held }, callbacks));
      return getEntry()?.data as TaskPages;
    },
  };
};

test.each<[string, string | undefined, Partial<TaskListTabs>, string[], Partial<TaskList>]>([
  [
    'a learner is asked about nothing but learning',
    undefined,
    { learner: ['in_progress', 'checklist_requiring_action'], admin: ['overdue_courses'], expert: ['review_assets'] },
    ['tabs[in_progress][page]', 'tabs[checklist_requiring_action][page]'],
    { showWarning: false },
  ],
  [
    'what both levels name is asked once, as the learner’s',
    'priya.raman',
    {
      learner: ['upcoming_ilt_webinars'],
      admin: ['pending_users', 'overdue_courses'],
      instructor: ['upcoming_ilt_webinars'],
      superadmin: ['ecommerce_transactions'],
    },
    ['tabs[upcoming_ilt_webinars][page]', 'tabs[pending_user][page]', 'tabs[overdue_courses][page]'],
    { showWarning: true },
  ],
  [
    'an administrator without learning of their own sees that there is more at the desk',
    'jonas.okafor',
    { admin: ['pending_enrollment_approvals', 'unknown'], superadmin: ['ecommerce_transactions'] },
    ['tabs[pending_enrollment_approvals][page]', 'tabs[ecommerce_transactions][page]'],
    { taskItems: [] },
  ],
  [
    'nobody is asked about nothing',
    undefined,
    { admin: ['overdue_courses'] },
    [],
    { taskItems: [], showWarning: false },
  ],
])('%s', async (_case, username, tabs, asked, answer) => {
  const { askCounts, getAsked } = await start(username);
  expect(await askCounts(tabs)).toMatchObject(answer);
  expect(getAsked()).toEqual(asked);
});

test('every count is that of the list behind it, and a completed course leaves both', async () => {
  const { askCounts, askDetails, sandbox, person } = await start();
  const kinds = [
    'upcoming_ilt_webinars',
    'upcoming_deadline',
    'assignments_to_check',
    'not_started',
    'in_progress',
  ] as const;
  const readAll = async () => {
    const { taskItems } = await askCounts({ learner: [...kinds] });
    expect(taskItems.map(({ type }) => type)).toEqual(kinds);
    for (const type of kinds) {
      const { totalCount } = await askDetails(type);
      expect(taskItems).toContainEqual({ type, count: totalCount });
      expect(totalCount, type).toBeGreaterThan(0);
    }
    return Object.fromEntries(taskItems.map(({ type, count }) => [type, count]));
  };
  const before = await readAll();
  const course = getTakenCourses({ data: sandbox.data, person }).find(({ item }) => item.status === 'in_progress');
  if (course) course.item.status = 'completed';
  expect(await readAll()).toMatchObject({
    in_progress: (before.in_progress ?? 0) - 1,
    not_started: before.not_started,
  });
});

test('coming back reads all pages that are loaded, with the new total; the next page follows them', async () => {
  const { askDetails, sandbox, person } = await start();
  await askDetails('in_progress');
  await askDetails('in_progress', 'more');
  const { items, totalCount } = await askDetails('in_progress', 'more');
  expect(items).toHaveLength(30);

  const done = getTakenCourses({ data: sandbox.data, person }).find(({ offer }) => String(offer.id) === items[0]?.id);
  if (done) done.item.status = 'completed';
  const again = await askDetails('in_progress');
  expect(again).toMatchObject({ currentPage: 3, totalCount: totalCount - 1, items: { length: 30 } });
  expect(again.items[0]).toEqual(items[1]);

  const longer = await askDetails('in_progress', 'more');
  expect(new Set(longer.items.map(({ id }) => id)).size).toBe(40);
});
