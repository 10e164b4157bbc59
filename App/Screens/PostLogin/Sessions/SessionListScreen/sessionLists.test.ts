import { expect, test } from 'vitest';

import { Screen } from 'App/Navigation/Screens';

import { at, enrolled, testCourse, testSession } from '../shared/testSessions';
import { listSessions, sessionLists } from './sessionLists';

const later = [{ date: '2027-04-01' }];
const course = testCourse({
  sessions: [
    testSession('running'),
    testSession('over', [{ date: '2027-03-04' }]),
    testSession('closed', later, { last_subscription_date: '2027-03-01 12:00:00' }),
    testSession('Room (A)', later, { locations: [{ id_location: 1, address: 'Via Appia 3, Rome' }] }),
    testSession('full', later, { last_subscription_date: '0000-00-00 00:00:00' }),
    { ...testSession('details only', later), sources: ['details'] },
    testSession('mine', later, enrolled()),
    testSession('mine too', later, enrolled()),
  ],
  availableSeats: { running: 1, 'Room (A)': 2, full: 0, 'details only': 3 },
});
const now = at('2027-03-05 10:00:00');

const list = (route: keyof typeof sessionLists, filter = '', offered = course) =>
  listSessions(offered, { list: sessionLists[route], filter, now, oldSessionId: 'mine too' });
const getNames = ({ rows }: ReturnType<typeof list>) =>
  rows.map(({ session, isLocked }) => session.name + (isLocked ? ', locked' : ''));

test.each([
  [Screen.CHOOSE_SESSION, ['Room (A)', 'full', 'mine', 'mine too']],
  [Screen.ILT_CHOOSE_SESSION, ['running', 'Room (A)', 'full, locked', 'details only', 'mine', 'mine too']],
  [Screen.SWITCH_SESSION, ['Room (A)', 'full', 'details only']],
  [Screen.ILT_SWITCH_SESSION, ['Room (A)', 'full, locked', 'details only']],
])('%s offers its sessions', (route, names) => {
  expect(getNames(list(route))).toEqual(names);
});

test('a full session is open where there is a waiting list', () => {
  expect(getNames(list(Screen.ILT_CHOOSE_SESSION, 'full', { ...course, allowOverbooking: true }))).toEqual(['full']);
});

test.each(['m (a', 'ROME'])('the plain text "%s" finds a session', (filter) => {
  expect(getNames(list(Screen.ILT_CHOOSE_SESSION, filter))).toEqual(['Room (A)']);
});

test('of two sessions, the one shown as being changed is the one that the learner came from', () => {
  expect(list(Screen.ILT_SWITCH_SESSION).enrolledSession?.name).toBe('mine too');
});
