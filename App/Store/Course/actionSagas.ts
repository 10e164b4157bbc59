/*
 * Carries out what a learner does to a course: enrolling, leaving, importing and rating. An answer
 * that denies an enrolment, an import or a rating becomes a RefusedError, so no success action
 * follows it. An enrolment goes on to read the course again through readCourse, and a successful
 * rating sets off a second task that fetches the new rating.
 */
import { call, put } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import { getRefusalReason } from 'App/Mappers/Course/enrolmentMappers';
import { isOnWaitingList } from 'App/Mappers/Course/statuses';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { updateImportedCourseIdNew } from '../Catalogs/actions';
import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { requireOnlineMode, type SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { discardOfflineContent } from '../Session/actions';
import * as Actions from './actions';
import { readCourse } from './fetchSagas';

type Enrolment = ActionOf<typeof Actions.enrollToCourse>['payload'];

/**
 * The learner's place in a course or in one of its sessions. The platform refuses whoever is in already, and she may not know
 * that she is: the answer to her first request was lost.
 */
function* findPlace({ courseId, sessionId }: Enrolment, session: SensitiveInfo) {
  // Asks the platform rather than the store, whose course may date from before the lost answer.
  const course = yield* call(CourseApi.getCourse, session, { courseId, cdn: yield* getCdnAccess(session) });
  // Both conditions must hold: a place in another session of the same course is no place in this
  // one.
  const own = course.sessions.find(({ id, isEnrolled }) => isEnrolled && id === sessionId);
  const waiting = isOnWaitingList(course) || own?.enrollment?.status === 'waiting';
  // With a session id only that session counts; without one, being enrolled or waiting in the
  // course is enough. A learner who is in the course and in session 1 but asks for session 2 has
  // no own session here, so the result is undefined and the refusal stands.
  const isIn = sessionId ? own : course.enrolled || waiting;
  return isIn ? { userId: session.userId, courseId, waiting } : undefined;
}

/** Answers with the course as it is then. */
const enrollCourseSagas = platformTask<ActionOf<typeof Actions.enrollToCourse>>({
  *run({ payload }, session) {
    yield* requireOnlineMode();
    const answer = yield* call(CourseApi.enrollCourse, session, payload);
    // The search runs only when the answer holds no place, so a plain success skips it.
    const enrolled = answer.enrolled ?? (yield* findPlace(payload, session));
    if (!enrolled) throw new RefusedError(getRefusalReason(answer.errors));
    // Put before the course is read again, so the success goes out even if that read then fails.
    yield* put(Actions.enrollToCourseSuccess({ ...answer, enrolled }, payload.courseId));
    return yield* readCourse(payload, session);
  },
  failure: ({ payload }) => Actions.enrollToCourseFailure(payload.courseId),
  isRepeatable: true,
});

const importCourseSagas = platformTask<ActionOf<typeof Actions.importCourse>>({
  *run({ payload }, session) {
    const { courseId, uidWidget } = payload;
    yield* requireOnlineMode();
    const importedCourseId = yield* call(CourseApi.importCourse, session, {
      courseId,
      title: payload.courseTitle,
      description: payload.courseDescription,
      thumbnail: payload.courseThumbnail,
      providerId: payload.virtualProvider ?? '',
    });
    // A missing id counts as a refusal, and the widget below is then left as it was.
    if (!importedCourseId) throw new RefusedError();
    if (uidWidget) yield* put(updateImportedCourseIdNew(uidWidget, courseId, importedCourseId));
    return importedCourseId;
  },
});

const unenrollCourseSagas = platformTask<ActionOf<typeof Actions.unenrollToCourse>>({
  *run({ payload: { courseId } }, session) {
    yield* requireOnlineMode();
    yield* call(CourseApi.unenrollCourse, session, { courseId });
    // Reached only once the platform has accepted; if the call throws, the offline content stays.
    yield* put(discardOfflineContent(courseId));
  },
  isRepeatable: true,
});

const ratingCourseSagas = platformTask<ActionOf<typeof Actions.ratingCourse>>({
  *run({ payload }, session) {
    // Without the success action below, getCourseNewRatingSagas doesn't start either, so a refused
    // rating costs no further request.
    if (!(yield* call(CourseApi.rating, session, payload))) throw new RefusedError();
    yield* put(Actions.ratingCourseSuccess(payload.courseId));
  },
});

const getCourseNewRatingSagas = platformTask<ActionOf<typeof Actions.ratingCourseSuccess>>({
  *run({ payload: { courseId } }, session) {
    const rating = yield* call(CourseApi.getNewRating, session, { courseId });
    yield* put(Actions.getNewRatingSuccess(rating, courseId));
  },
});

/**
 * Gives the rows their key; the payload of each request below must therefore carry a course id.
 */
const byCourse = ({ payload }: { payload: { courseId: string } }) => payload.courseId;

export const courseActionRows = [
  taskRow({
    on: Actions.ENROLL_COURSE_REQUEST,
    run: enrollCourseSagas,
    latestBy: byCourse,
    cancelOn: [...Actions.PLACE_REQUESTS, Actions.RESET_COURSE_REDUCER],
    needsCdn: true,
  }),
  taskRow({ on: Actions.IMPORT_COURSE_REQUEST, run: importCourseSagas, latestBy: byCourse }),
  taskRow({
    on: Actions.UNENROLL_COURSE_REQUEST,
    run: unenrollCourseSagas,
    latestBy: byCourse,
    cancelOn: Actions.PLACE_REQUESTS,
  }),
  taskRow({ on: Actions.RATING_COURSE_REQUEST, run: ratingCourseSagas, latestBy: byCourse }),
  taskRow({ on: Actions.RATING_COURSE_SUCCESS, run: getCourseNewRatingSagas, latestBy: byCourse }),
];
