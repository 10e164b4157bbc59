import { describe, expect, test, vi } from 'vitest';

import type { CourseExtended } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import * as DbInsert from 'App/Offline/Database/DbInsert';
import { Files } from 'App/Platform/Files';
import { coursesData, findCourse, findEnrolment } from 'sandbox/courses/data';
import { setObjectStatus } from 'sandbox/courses/progress';
import { cdnMedia, media } from 'sandbox/media/library';
import { openSignedInStore } from 'sandbox/signedInStore';

import { setOfflineMode } from '../AppConfig/actions';
import * as Actions from './actions';
import { courseActionRows } from './actionSagas';
import { attachmentRow } from './attachmentSagas';
import { courseFetchRows } from './fetchSagas';
import { CourseReducerSelectors as Selectors } from './selectors';

const open = async () => {
  const client = await openSignedInStore([...courseFetchRows, ...courseActionRows, attachmentRow]);
  const { ask, store, sandbox, person } = client;
  return {
    ...client,
    learner: { data: sandbox.data, person },
    read: (courseId: string, virtualProvider?: string) =>
      ask<CourseExtended>((callbacks) => Actions.getCourse({ courseId, virtualProvider, callbacks })),
    enroll: (courseId: string, enrollmentFields = {}) =>
      ask<CourseExtended>((callbacks) => Actions.enrollToCourse({ courseId, enrollmentFields }, callbacks)),
    getNode: (courseId: string) => Selectors.courseReducerSelectorByCourseId(store.getState(), { courseId }),
  };
};

const getLocks = (course: CourseExtended | undefined) => flattenCourseTree(course).map(({ locked }) => locked);

describe('reading a course', () => {
  test('a refresh unlocks what waited for an object, and keeps the signature at the end', async () => {
    const { read, learner, dispatchUntil, getNode } = await open();
    const course = await read('16');
    expect(course.tree.at(-1)).toMatchObject({ loId: 'e-signature', status: 'locked' });
    expect(getLocks(course)).toEqual([false, false, true, false]);

    setObjectStatus(learner, 16002, 'completed');
    await dispatchUntil(Actions.updateCourse('16'), 'UPDATE_LO_ITEMS');
    expect(getLocks(getNode('16')?.course)).toEqual([false, false, false, false]);
  });

  test('its first learning plan gives the reason, and a plan that fails fails the course', async () => {
    const { read, sandbox, learner, getNode } = await open();
    const id = sandbox.data(coursesData).catalogue[0]?.courseIds[0] ?? 0;
    Object.assign(findEnrolment(learner, id)?.item ?? {}, { status: 'subscribed', can_enter_reason: 'Others first' });
    expect(await read(String(id))).toMatchObject({
      canEnterReason: 'Others first',
      lpEnterStatus: { status: expect.any(String) },
    });

    sandbox.disturb('GET /learn/v1/lp/:id', { status: 500 });
    await expect(read(String(id))).rejects.toMatchObject({ code: 500 });
    expect(getNode(String(id))).toMatchObject({ activity: 'none' });
  });

  test('enrolment fields come before the course, and the course comes without them too', async () => {
    const { read, sandbox, getNode } = await open();
    sandbox.disturb('GET /manage/v1/enrollment_fields', { status: 500, times: 1 });
    expect(await read('21')).toMatchObject({ enterStatus: { status: 'enroll' } });
    expect(getNode('21')?.additionalsEnrollmentFields).toBeUndefined();
    await read('21');
    expect(getNode('21')?.additionalsEnrollmentFields?.items).toHaveLength(4);
  });

  test('a classroom course is not read until its sessions are, whose details outlast a refresh', async () => {
    const { read, actions, store, dispatchUntil, getNode } = await open();
    const { sessions } = await read('30');
    expect(actions.at(-1)).toEqual(Actions.getSessionsDetails('30', 'classroom'));
    expect(getNode('30')?.activity).toBe('reading');

    const detailed = sessions.slice(0, 1);
    store.dispatch(Actions.getSessionsDetailsSuccess('30', detailed));
    await dispatchUntil(Actions.updateCourse('30'), 'UPDATE_LO_ITEMS');
    expect(getNode('30')).toMatchObject({ activity: 'none', course: { sessions: detailed } });
  });

  test('offline it is the downloaded copy with the learner’s own statuses, or a failure', async () => {
    const { read, store, sandbox, dispatchUntil, getNode } = await open();
    const key = { originalDomain: sandbox.host, courseId: '13' };
    const course = await read('13');
    const tree = [{ loId: '13001', status: 'completed', locked: false }];
    await DbInsert.setCourse({ ...course, ...key });
    await DbInsert.setCourseStatus({ ...course, ...key, userId: '101', status: 'in_progress', tree, sessions: [] });
    store.dispatch(setOfflineMode());

    const onSuccess = vi.fn();
    await dispatchUntil(Actions.getCourse({ courseId: '13', callbacks: { onSuccess } }), Actions.FETCH_COURSE_SUCCESS);
    expect(getNode('13')?.course).toMatchObject({
      status: 'in_progress',
      tree: [{ status: 'completed' }, { status: '', locked: false }, { status: '' }],
    });
    await expect(read('12')).rejects.toMatchObject({ code: 0 });
    expect(onSuccess).not.toHaveBeenCalled();
  });
});

describe('an enrolment', () => {
  test.each([
    ['20', {}, 'play', false],
    ['21', { 1: '4711', 2: '12' }, 'play', false],
    ['22', {}, 'in_waiting_list', true],
  ])('in course %s ends with the course as it is now', async (courseId, fields, status, waiting) => {
    const { enroll, sandbox, getNode } = await open();
    expect(await enroll(courseId, fields)).toMatchObject({ enterStatus: { status } });
    expect(getNode(courseId)).toMatchObject({
      enrollCourseResponse: { enrolled: { waiting } },
      activity: 'none',
    });
    expect(sandbox.received('POST /learn/v1/enrollments/:courseId/:userId').map(({ body }) => body)).toEqual([
      { level: '3', enrollment_fields: fields },
    ]);
  });

  test.each([
    ['25', { code: 0, message: expect.stringContaining('pilot group') }],
    ['21', { code: 400, message: expect.stringContaining('Cost centre') }],
  ])('that course %s refuses is a failure with the platform’s reason', async (courseId, failure) => {
    const { enroll, getNode } = await open();
    await expect(enroll(courseId)).rejects.toMatchObject(failure);
    expect(getNode(courseId)).toMatchObject({ activity: 'none' });
  });

  test('can be given up, unless the course is compulsory', async () => {
    const { ask, read } = await open();
    await ask((callbacks) => Actions.unenrollToCourse('12', callbacks));
    expect(await read('12')).toMatchObject({ enrolled: false });
    await expect(ask((callbacks) => Actions.unenrollToCourse('14', callbacks))).rejects.toMatchObject({ code: 403 });
  });
});

test.each([
  ['GO1', '1000101'],
  ['LIL', 'lynda-201'],
])(
  'a course of %s is read from the marketplace, and after its import from the platform',
  async (virtualProvider, courseId) => {
    const { ask, read, actions, sandbox } = await open();
    const offer = await read(courseId, virtualProvider);
    expect(offer).toMatchObject({ courseId, tree: [] });
    const request = {
      courseId,
      courseTitle: offer.name,
      courseDescription: '',
      courseThumbnail: '',
      virtualProvider,
      uidWidget: 'w',
    };
    const importedId = await ask<string>((callbacks) => Actions.importCourse({ ...request, callbacks }));
    expect(actions.at(-1)?.payload).toEqual({ uidWidget: 'w', oldCourseId: courseId, newCourseId: importedId });
    expect((await read(importedId, virtualProvider)).tree).not.toEqual([]);
    expect(findCourse(sandbox.data, importedId).name).toBe(offer.name);
  },
);

test('a rating brings the new average; a second one is refused', async () => {
  const { ask, read, sandbox, dispatchUntil, getNode } = await open();
  findCourse(sandbox.data, 12).rating = 5;
  await read('12');
  await dispatchUntil(Actions.ratingCourse('12', 1), Actions.FETCH_COURSE_RATING_SUCCESS);
  expect(getNode('12')?.course).toMatchObject({ isRating: true, currentRating: 4 });
  await expect(ask((callbacks) => Actions.ratingCourse('12', 5, callbacks))).rejects.toMatchObject({ code: 0 });
});

const openFiles = async () => {
  const client = await open();
  const fetchFile = (url: string, name = 'Report.pdf') =>
    client.ask<{ uri: string; name: string }>((callbacks) =>
      Actions.downloadAdditionalFileRequest('12', url, name, callbacks),
    );
  const getSignatures = () => client.sandbox.received('GET /cdn/media/*').map(({ query }) => query.has('Signature'));
  return { ...client, fetchFile, getSignatures };
};

describe('an attachment', () => {
  test('stays in its folder whatever it is called', async () => {
    const { fetchFile, sandbox } = await openFiles();
    const name = '..%2F../LMSContent/Report.pdf';
    const file = await fetchFile(media(sandbox).pdf, name);
    expect(file).toEqual({ name, uri: `${Files.documentsFolder}/AdditionalFiles/Report.pdf` });
    expect(await Files.readText(file.uri)).toMatch(/^%PDF/);
  });

  test('is asked for with the learner’s signature only after a refusal, and never of a stranger', async () => {
    const { fetchFile, getSignatures, sandbox, getNode } = await openFiles();
    await fetchFile(cdnMedia(sandbox).pdf);
    expect(getSignatures()).toEqual([false, true]);

    const strangers = cdnMedia(sandbox).pdf.replace(sandbox.foreignAddress, sandbox.strangerAddress);
    await expect(fetchFile(strangers)).rejects.toMatchObject({ code: 403 });
    expect(getSignatures()).toEqual([false, true, false]);
    expect(getNode('12')?.sendingAdditionalFileRequest).toBe(false);
  });
});
