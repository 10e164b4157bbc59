import { expect, test, vi } from 'vitest';

import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { makeGate } from 'sandbox/makeGate';
import { openSignedInStore } from 'sandbox/signedInStore';

import { closeNetworkNotice, resumeRequests } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import * as PlanActions from '../LearningPlan/actions';
import { learningPlanTaskRows } from '../LearningPlan/sagas';
import * as Actions from './actions';
import { courseTaskRows } from './sagas';
import { CourseReducerSelectors } from './selectors';

const ENROLMENT = 'POST /learn/v1/enrollments/:courseId/:userId';
const LEAVING = 'DELETE /learn/v1/enrollments/:courseId/:userId';

test('the platform does once what it is asked for twice, as its first answer was lost', async () => {
  const { sandbox, store, ask } = await openSignedInStore([...courseTaskRows, ...learningPlanTaskRows]);
  const askTwice = async (
    endpoint: Parameters<typeof sandbox.disturb>[0],
    create: Parameters<typeof ask<object | void>>[0],
  ) => {
    const mend = sandbox.disturb(endpoint, { dropAnswer: true });
    const answer = ask<object | void>(create);
    await vi.waitUntil(() => AppConfigReducerSelectors.hasNetworkNotice(store.getState()));
    mend();
    store.dispatch(resumeRequests());
    const asked = sandbox.received(endpoint).length;
    const result = await answer;
    expect(sandbox.received(endpoint)).toHaveLength(asked + 1);
    return result;
  };
  const enroll = async (courseId: string, sessionId?: string) => {
    const course = await askTwice(ENROLMENT, (callbacks) =>
      Actions.enrollToCourse({ courseId, sessionId, enrollmentFields: {} }, callbacks),
    );
    return { course, news: CourseReducerSelectors.getEnrollment(store.getState(), { courseId }) };
  };
  expect(await enroll('20')).toMatchObject({ course: { enterStatus: { status: 'play' } }, news: { waiting: false } });
  expect(await enroll('22')).toMatchObject({
    course: { enterStatus: { status: 'in_waiting_list' } },
    news: { waiting: true },
  });
  expect(await enroll('35', '351')).toMatchObject({
    course: { enterStatus: { status: 'play' } },
    news: { waiting: true },
  });
  await askTwice('PUT /learn/v1/courses/switch_sessions', (callbacks) =>
    Actions.changeToClassroomSession({ courseId: '35', newSessionId: '352', oldSessionId: '351' }, callbacks),
  );
  await askTwice('DELETE /learn/v1/enrollments/:courseId/:userId/session/:sessionId', (callbacks) =>
    Actions.unenrollToClassroomSession('35', '352', callbacks),
  );
  await askTwice(LEAVING, (callbacks) => Actions.unenrollToCourse('20', callbacks));
  expect(
    await askTwice('POST /learn/v1/lp/enroll', (callbacks) => PlanActions.enrollToLp('403', callbacks)),
  ).toMatchObject({ newLp: { enterStatus: { status: 'play' } } });
});

const rate = (callbacks: ActionCallbacks) => Actions.ratingCourse('12', 4, callbacks);

test('a rating that has arrived unanswered counts at another try', async () => {
  const { sandbox, store, ask } = await openSignedInStore(courseTaskRows);
  store.dispatch(closeNetworkNotice());
  sandbox.disturb('POST /learn/v1/courses/:id/rating', { dropAnswer: true, times: 1 });
  await expect(ask(rate)).rejects.toMatchObject({ code: -2 });
  await ask(rate);
  await expect(ask(rate)).rejects.toMatchObject({ code: 0 });
});

test('nothing that still waits for its answer can undo later what the learner does next', async () => {
  const { sandbox, store, ask } = await openSignedInStore(courseTaskRows);
  const silence = makeGate();
  sandbox.disturb(LEAVING, { drop: true, until: silence.isOpen });
  const [onEnd, onOtherEnd] = [vi.fn(), vi.fn()];
  store.dispatch({ ...Actions.unenrollToCourse('20'), onEnd });
  store.dispatch({ ...Actions.unenrollToCourse('12'), onEnd: onOtherEnd });
  await ask<CourseExtended>((callbacks) => Actions.enrollToCourse({ courseId: '20', enrollmentFields: {} }, callbacks));
  expect([onEnd.mock.calls.length, onOtherEnd.mock.calls.length]).toEqual([1, 0]);
  silence.open();
});
