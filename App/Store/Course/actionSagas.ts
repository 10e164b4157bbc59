import { call, put } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import { getRefusalReason } from 'App/Mappers/Course/enrolmentMappers';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { updateImportedCourseIdNew } from '../Catalogs/actions';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { requireOnlineMode } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { discardOfflineContent } from '../Session/actions';
import * as Actions from './actions';
import { getCourseSagas } from './fetchSagas';

/** Ends with a new read of the course, which calls the caller's `onSuccess`. */
const enrollCourseSagas = platformStep<ActionOf<typeof Actions.enrollToCourse>>({
  *run({ payload, callbacks }, session) {
    yield* requireOnlineMode();
    const response = yield* call(CourseApi.enrollCourse, session, payload);
    if (!response.enrolled) throw new RefusedError(getRefusalReason(response.errors));
    const success = Actions.enrollToCourseSuccess(response, payload.courseId, callbacks);
    yield* put(success);
    yield* call(getCourseSagas, success);
  },
  failure: ({ payload }) => Actions.enrollToCourseFailure(payload.courseId),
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
    if (!importedCourseId) throw new RefusedError();
    if (uidWidget) yield* put(updateImportedCourseIdNew(uidWidget, courseId, importedCourseId));
    return importedCourseId;
  },
});

const unenrollCourseSagas = platformTask<ActionOf<typeof Actions.unenrollToCourse>>({
  *run({ payload: { courseId } }, session) {
    yield* requireOnlineMode();
    yield* call(CourseApi.unenrollCourse, session, { courseId });
    yield* put(discardOfflineContent(courseId));
  },
});

const ratingCourseSagas = platformTask<ActionOf<typeof Actions.ratingCourse>>({
  *run({ payload }, session) {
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

const byCourse = ({ payload }: { payload: { courseId: string } }) => payload.courseId;

export const courseActionRows = [
  taskRow({
    on: Actions.ENROLL_COURSE_REQUEST,
    run: enrollCourseSagas,
    latestBy: byCourse,
    cancelOn: Actions.RESET_COURSE_REDUCER,
    needsCdn: true,
  }),
  taskRow({ on: Actions.IMPORT_COURSE_REQUEST, run: importCourseSagas, latestBy: byCourse }),
  taskRow({ on: Actions.UNENROLL_COURSE_REQUEST, run: unenrollCourseSagas, latestBy: byCourse }),
  taskRow({ on: Actions.RATING_COURSE_REQUEST, run: ratingCourseSagas, latestBy: byCourse }),
  taskRow({ on: Actions.RATING_COURSE_SUCCESS, run: getCourseNewRatingSagas, latestBy: byCourse }),
];
