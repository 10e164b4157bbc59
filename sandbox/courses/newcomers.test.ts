import { expect, test } from 'vitest';

import { getActivityOverviewFromWidget } from 'App/Api/ActivityOverviewApi';
import { getGamificationData, getGamificationSummary } from 'App/Api/GamificationApi';
import { getMyCalendar } from 'App/Api/MyCalendarApi';
import { getMyCoursesAndLPFromWidget } from 'App/Api/MyCoursesApi';
import { getTaskListFromWidget } from 'App/Api/TaskListApi';

import { accountData, issueAccessToken } from '../account/data';
import { startSandbox } from '../server';
import { findCourse, getEnrolments } from './data';
import { getObjects } from './objects';
import { setObjectStatus } from './progress';

const DAY = 86_400_000;
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

const register = async (address: string) => {
  const send = async (path: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetch(address + path, { method: 'POST', headers, body: JSON.stringify(body) });
    expect(answer.status).toBe(200);
  };
  await send('/manage/v1/user/quick_registration', {
    email: 'nadia@tidewell.example',
    policy: { id: '3', answer: 1, sub_policies: [{ id: '31', answer: 1 }] },
    termsConditions: { id: '7', answer: 1 },
  });
};

test('a newcomer has a handful to begin with, and all that counts it agrees, then and later', async () => {
  const sandbox = await startSandbox();
  const { address, data } = sandbox.platforms.classic;
  await register(address);
  const person = data(accountData).people.at(-1)!;
  const session = { baseUrl: address, accessToken: issueAccessToken(data, person.id), userId: String(person.id) };
  const read = async () => {
    const query = { pageSize: 99, excludeLp: false, filterLP: 'all', courseStatus: 'all', filter: {}, sort: {} };
    const learner = ['not_started', 'in_progress', 'upcoming_deadline', 'upcoming_ilt_webinars'];
    const tabs = { learner, admin: [], expert: [], instructor: [], superadmin: [] };
    const days = { startDate: toDay(Date.now()), endDate: toDay(Date.now() + 4 * DAY) };
    const [list, tasks, overview, summary, calendar, { badges }] = await Promise.all([
      getMyCoursesAndLPFromWidget(session, query),
      getTaskListFromWidget(session, { tabs }),
      getActivityOverviewFromWidget(session, { social: true }),
      getGamificationSummary(session),
      getMyCalendar(session, { page: 1, ...days }),
      getGamificationData(session),
    ]);
    return {
      items: list.items.length,
      plan: list.items.find(({ type }) => type === 'learning_plan')?.status,
      tasks: Object.fromEntries(tasks.taskItems.map(({ type, count }) => [type, count])),
      courses: overview.courseEnrollments,
      points: summary.points,
      badges: badges.map(({ name }) => name).toSorted(),
      events: calendar.events.length,
    };
  };
  const upcoming = { upcoming_deadline: 1, upcoming_ilt_webinars: 1 };
  expect(await read()).toEqual({
    items: 7,
    plan: 'subscribed',
    tasks: { not_started: 6, in_progress: 0, ...upcoming },
    courses: { notStarted: 6, inProgress: 0, completed: 0 },
    points: 0,
    badges: [],
    events: 1,
  });

  const learner = { data, person };
  const plan = getEnrolments(data, person.id).find(({ offer }) => offer.kind === 'learning_plan')!;
  for (const id of plan.offer.courseIds)
    for (const object of getObjects(findCourse(data, id))) setObjectStatus(learner, object.id, 'completed');
  expect(await read()).toMatchObject({
    plan: 'completed',
    courses: { notStarted: 2, inProgress: 0, completed: 4 },
    points: 140,
    badges: ['Sip by sip', 'The whole pot'],
  });
  await sandbox.close();
});
