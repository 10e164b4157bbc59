import { expect, test } from 'vitest';

import { at, enrolled, testCourse, testSession } from '../../Sessions/shared/testSessions';
import { getClassroomButton } from './classroomRules';

const sessions = {
  no: [],
  open: [testSession('1', [{ date: '2027-04-01' }])],
  running: [testSession('1')],
  own: [testSession('1', [{ date: '2027-04-01' }], enrolled())],
};

test.each([
  ['current', 'enroll', 'open', {}, 'catalog.Enroll', 'chooseSession'],
  ['current', 'enroll', 'no', {}, 'catalog.Enroll', 'enroll'],
  ['current', 'in_waiting_list_enroll', 'open', {}, 'mobile.browse sessions', 'chooseSession'],
  ['current', 'in_waiting_list_play', 'open', {}, undefined, undefined],
  ['current', 'buy', 'open', {}, 'mobile.browse sessions', 'chooseSession'],
  ['current', 'buy', 'no', {}, undefined, undefined],
  ['current', 'play', 'running', {}, 'mobile.choose session', 'chooseSession'],
  ['current', 'play', 'own', {}, undefined, undefined],
  ['current', 'play', 'own', { canJoinEvent: true }, 'standard.join the webinar', 'join'],
  ['current', 'enroll', 'own', { canJoinEvent: true, isStaff: true }, 'standard.join the webinar', 'join'],
  ['current', 'enroll', 'no', { isStaff: true }, 'catalog.Enroll', 'enroll'],
  ['classic', 'enroll', 'open', {}, 'mobile.choose session', 'chooseSession'],
  ['classic', 'enroll', 'running', {}, 'catalog.Enroll', 'chooseSession'],
  ['classic', 'play', 'running', {}, undefined, undefined],
  ['classic', 'in_waiting_list_enroll', 'open', {}, undefined, undefined],
] as const)('the %s button for status %s with %s sessions and %o', (design, status, kind, more, label, action) => {
  const course = testCourse({ enterStatus: { status }, enrolled: status === 'play', sessions: [...sessions[kind]] });
  const situation = { course, design, now: at('2027-03-05 10:00:00'), isStaff: false, canJoinEvent: false, ...more };
  expect(getClassroomButton(situation)).toEqual(label && { label, action });
});
