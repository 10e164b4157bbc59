import { call, put, select } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import * as SessionsApi from 'App/Api/CourseSessionsApi';
import { mergeSessions } from 'App/Mappers/Course/mergeSessions';
import { TYPE_WEBINAR } from 'App/Utils/Constants/content';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { requireOnlineMode, type SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { CourseReducerSelectors } from './selectors';

type SessionChange = ActionOf<typeof Actions.changeToClassroomSession>['payload'];

/** The second half of a course's read: completes its sessions with what only their own answer tells. */
const getSessionsDetailsSagas = platformTask<ActionOf<typeof Actions.getSessionsDetails>>({
  *run({ payload: { courseId, type } }, session) {
    const instructors = yield* select(CourseReducerSelectors.getInstructors, { courseId });
    const details =
      type === TYPE_WEBINAR
        ? yield* call(SessionsApi.getWebinarSessionDetails, session, { courseId })
        : yield* call(SessionsApi.getClassroomSessionDetails, session, { courseId, instructors });
    const course = yield* select(CourseReducerSelectors.getCourse, { courseId });
    yield* put(
      course
        ? Actions.getSessionsDetailsSuccess(courseId, mergeSessions(course.sessions, details))
        : Actions.getSessionsDetailsFailure(courseId),
    );
  },
  failure: ({ payload }) => Actions.getSessionsDetailsFailure(payload.courseId),
});

/** The platform refuses a change that it has made, when it is asked again because its answer was lost. */
function* hasChanged({ courseId, newSessionId, oldSessionId }: SessionChange, session: SensitiveInfo) {
  const course = yield* call(CourseApi.getCourse, session, { courseId, cdn: yield* getCdnAccess(session) });
  const own = new Set(course.sessions.filter(({ isEnrolled }) => isEnrolled).map(({ id }) => id));
  return own.has(newSessionId) && !own.has(oldSessionId);
}

const changeClassroomSessionSagas = platformTask<ActionOf<typeof Actions.changeToClassroomSession>>({
  *run({ payload }, session) {
    yield* requireOnlineMode();
    try {
      yield* call(SessionsApi.changeClassroomSession, session, payload);
    } catch (errorCaught) {
      if (!isClientError(getErrorStatus(errorCaught)) || !(yield* hasChanged(payload, session))) throw errorCaught;
    }
  },
  isRepeatable: true,
});

const unenrollClassroomSessionSagas = platformTask<ActionOf<typeof Actions.unenrollToClassroomSession>>({
  *run({ payload }, session) {
    yield* requireOnlineMode();
    yield* call(SessionsApi.unenrollClassroomSession, session, payload);
  },
  isRepeatable: true,
});

const getIltEventWatchRecordingSagas = platformTask<ActionOf<typeof Actions.getIltEventWatchRecording>>({
  *run({ payload: { eventId } }, session) {
    yield* requireOnlineMode();
    return yield* call(SessionsApi.getIltEventWatchRecording, session, { eventId, cdn: yield* getCdnAccess(session) });
  },
  // It is asked for ahead, before the learner wants it.
  skipNetworkError: true,
});

const byCourse = ({ payload }: { payload: { courseId: string } }) => payload.courseId;
const placeChange = { latestBy: byCourse, cancelOn: Actions.PLACE_REQUESTS };

export const courseSessionRows = [
  taskRow({
    on: Actions.FETCH_SESSIONS_DETAILS_REQUEST,
    run: getSessionsDetailsSagas,
    latestBy: byCourse,
    cancelOn: Actions.RESET_COURSE_REDUCER,
  }),
  taskRow({ on: Actions.CHANGE_CLASSROOM_SESSION_REQUEST, run: changeClassroomSessionSagas, ...placeChange }),
  taskRow({ on: Actions.UNENROLL_CLASSROOM_SESSION_REQUEST, run: unenrollClassroomSessionSagas, ...placeChange }),
  taskRow({ on: Actions.ILT_EVENT_WATCH_RECORDING_REQUEST, run: getIltEventWatchRecordingSagas }),
];
