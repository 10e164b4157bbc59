import { expect, test } from 'vitest';

import { testCourse, testSession } from '../shared/testSessions';
import { getFooterLabel, getWarning } from './offer';

test.each([
  ['current', 'enroll', 'free', 'Enroll', undefined],
  ['current', 'enroll', 'full', 'Waiting List', undefined],
  ['current', 'in_waiting_list_enroll', 'free', 'Waiting List', undefined],
  ['current', 'buy', 'free', undefined, 'cannot purchase'],
  ['classic', 'enroll', 'full', 'Enroll', 'seats reached (5)'],
  ['classic', 'play', 'own', undefined, undefined],
] as const)('the %s design, with status %s and a %s session', (design, status, seats, label, warning) => {
  const counts = { count_learner: seats === 'free' ? 2 : 3, count_instructor: 1, count_tutor: 1 };
  const session = testSession('1', [{}], { max_enroll: 5, enrolled: { is_enrolled: seats === 'own', ...counts } });
  const course = testCourse({ enterStatus: { status }, availableSeats: { 1: seats === 'free' ? 1 : 0 } });
  const offer = { course, session, design, isSessionSwitching: false };
  expect([getFooterLabel(offer), getWarning(offer)]).toEqual(
    [label, warning].map((part) => part && expect.stringContaining(part)),
  );
});
