import { describe, expect, test, vi } from 'vitest';

import type { ClassroomSession, EventRecording } from 'App/Mappers/Course/sessionRecords';
import { openSignedInStore } from 'sandbox/signedInStore';

import * as Actions from './actions';
import { courseTaskRows } from './sagas';

const open = async () => {
  const client = await openSignedInStore(courseTaskRows);
  const getNode = (courseId: string) => client.store.getState().courseReducer[courseId];
  const read = async (courseId: string) => {
    await client.ask<unknown>((callbacks) => Actions.getCourse({ courseId, callbacks }));
    await vi.waitUntil(() => getNode(courseId)?.activity === 'none', { timeout: 10_000, interval: 5 });
    return getNode(courseId)?.course?.sessions ?? [];
  };
  const readPlaces = async (courseId: string) =>
    (await read(courseId)).flatMap(({ id, enrollment }) => (enrollment?.isEnrolled ? [[id, enrollment.status]] : []));
  return { ...client, getNode, read, readPlaces };
};

describe('the sessions of a course', () => {
  test('are made of both answers', async () => {
    const { read } = await open();
    const [session] = (await read('33')) as ClassroomSession[];
    expect(session).toMatchObject({
      sources: ['course', 'details'],
      maxEnroll: 16,
      evaluation: { passed: true, score: 86 },
      locations: [{ id: '1', address: expect.stringMatching(/Milano - Italy$/), photos: { length: 3 } }, { id: '4' }],
    });
    expect(session?.dates[0]).toMatchObject({ id: '3311', timeBegin: '09:00:00', classroomLocationId: '11' });
    expect(session?.classroomLocations[0]).toMatchObject({ id: '11', name: 'Sala Arabica' });
    const instructors = session?.instructors ?? [];
    expect(new Set(instructors.map(({ username }) => username)).size).toBe(instructors.length);
    expect(instructors.every(({ avatarUrl }) => avatarUrl)).toBe(true);
  });

  test('stay as the course tells them when their details fail, until a later read brings those', async () => {
    const { read, sandbox, getNode } = await open();
    sandbox.disturb('GET /learn/v1/courses/:id/sessions', { status: 500, times: 1 });
    expect((await read('33'))[0]).toMatchObject({ sources: ['course'], dates: { length: 5 } });
    expect(getNode('33')).toMatchObject({ activity: 'none', lacksSessionDetails: true });
    await read('33');
    expect(getNode('33')?.lacksSessionDetails).toBe(false);
  });

  test('do not bring back a course that has been left', async () => {
    const { store, sandbox, ask, read, getNode } = await open();
    let answer: (() => void) | undefined;
    const until = new Promise<void>((resolve) => (answer = resolve));
    sandbox.disturb('GET /learn/v1/courses/:id/sessions', { until, times: 1 });
    await ask<unknown>((callbacks) => Actions.getCourse({ courseId: '34', callbacks }));
    await vi.waitFor(() => expect(sandbox.received('GET /learn/v1/courses/:id/sessions')).toHaveLength(1));
    store.dispatch(Actions.resetCourseReducer('34'));
    answer?.();
    await read('33');
    expect(getNode('34')).toBeUndefined();
  });
});

test('a learner takes a seat or waits for one, changes the session and leaves it', async () => {
  const { ask, readPlaces, getNode } = await open();
  await ask<unknown>((callbacks) =>
    Actions.enrollToCourse({ courseId: '35', sessionId: '351', enrollmentFields: {} }, callbacks),
  );
  expect(await readPlaces('35')).toEqual([['351', 'waiting']]);

  await ask((callbacks) =>
    Actions.changeToClassroomSession({ courseId: '35', newSessionId: '352', oldSessionId: '351' }, callbacks),
  );
  expect(await readPlaces('35')).toEqual([['352', 'subscribed']]);
  expect(getNode('35')?.course?.availableSeats).toEqual({ 351: 0, 352: 20 });

  await ask((callbacks) => Actions.unenrollToClassroomSession('35', '352', callbacks));
  expect(await readPlaces('35')).toEqual([]);

  await expect(
    ask((callbacks) =>
      Actions.changeToClassroomSession({ courseId: '33', newSessionId: '333', oldSessionId: '331' }, callbacks),
    ),
  ).rejects.toMatchObject({ message: 'The last seat of this session has been taken' });
});

test('only a recording at the platform’s CDN is signed', async () => {
  const { ask } = await open();
  const getRecording = (id: string) =>
    ask<EventRecording>((callbacks) => Actions.getIltEventWatchRecording(id, callbacks));
  // Reading a course fetches the signature.
  await ask<unknown>((callbacks) => Actions.getCourse({ courseId: '33', callbacks }));
  expect((await fetch((await getRecording('3311')).url)).status).toBe(200);
  expect(await getRecording('3312')).toEqual({ type: 'link', url: expect.stringMatching(/\/recording$/) });
});
