import { put, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

function* updateNowUtcSagas({ payload }: ActionOf<typeof Actions.updateNowUtc>): SagaGenerator<void> {
  yield* put(Actions.updateNowUtcSuccess(payload.courseId, new Date().toISOString()));
}

export const courseTaskRows = [
  taskRow({
    on: Actions.FETCH_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.getCourse>(({ courseId }) => Actions.getCourseFailure(courseId)),
    cancelOn: Actions.RESET_COURSE_REDUCER,
    needsCdn: true,
  }),
  taskRow({
    on: Actions.ENROLL_COURSE_SUCCESS,
    run: notBuiltYet<typeof Actions.enrollToCourseSuccess>(({ courseId }) => Actions.getCourseFailure(courseId)),
    needsCdn: true,
  }),
  taskRow({
    on: Actions.RATING_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.ratingCourse>(Actions.ratingCourseFailure),
  }),
  taskRow({
    on: Actions.RATING_COURSE_SUCCESS,
    run: notBuiltYet<typeof Actions.ratingCourseSuccess>(({ courseId }) => Actions.getNewRatingFailure(courseId)),
  }),
  taskRow({
    on: Actions.IMPORT_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.importCourse>(({ courseId }) => Actions.importCourseFailure(courseId)),
  }),
  taskRow({
    on: Actions.ENROLL_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.enrollToCourse>(({ courseId }) => Actions.enrollToCourseFailure(courseId)),
  }),
  taskRow({
    on: Actions.UNENROLL_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.unenrollToCourse>(Actions.unenrollToCourseFailure),
  }),
  taskRow({
    on: Actions.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_REQUEST,
    run: notBuiltYet<typeof Actions.getAdditionalEnrollmentFields>(({ courseId }) =>
      Actions.getAdditionalEnrollmentFieldsFailure(courseId),
    ),
  }),
  taskRow({
    on: Actions.FETCH_WIDGET_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.getWidgetCourse>(({ courseId }) => Actions.getWidgetCourseFailure(courseId)),
  }),
  taskRow({
    on: Actions.FETCH_COMMENTS_AND_QUESTIONS_REQUEST,
    run: notBuiltYet<typeof Actions.getCommentsAndQuestions>(({ courseId }) =>
      Actions.getCommentsAndQuestionsFailure(courseId),
    ),
  }),
  taskRow({
    on: Actions.EDIT_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.editComment>(({ courseId }) => Actions.editCommentFailure(courseId)),
    cancelOn: Actions.EDIT_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.EDIT_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.editQuestion>(({ courseId }) => Actions.editQuestionFailure(courseId)),
    cancelOn: Actions.EDIT_QUESTION_CANCEL,
  }),
  taskRow({
    on: Actions.LIKE_COURSE_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.likeCourseAnswer>(Actions.likeCourseAnswerFailure),
  }),
  taskRow({
    on: Actions.DISLIKE_COURSE_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.dislikeCourseAnswer>(Actions.dislikeCourseAnswerFailure),
  }),
  taskRow({
    on: Actions.SET_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.setComment>(({ courseId }) => Actions.setCommentFailure(courseId)),
    cancelOn: Actions.SET_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.SET_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.setQuestion>(({ courseId }) => Actions.setQuestionFailure(courseId)),
    cancelOn: Actions.SET_QUESTION_CANCEL,
  }),
  taskRow({
    on: Actions.REPLY_COURSE_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.replyCourseQuestion>(Actions.replyCourseQuestionFailure),
    cancelOn: Actions.REPLY_COURSE_QUESTION_CANCEL,
  }),
  taskRow({
    on: Actions.DELETE_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.deleteComment>(({ courseId }) => Actions.deleteCommentFailure(courseId)),
    cancelOn: Actions.DELETE_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.DELETE_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.deleteQuestion>(({ courseId }) => Actions.deleteQuestionFailure(courseId)),
    cancelOn: Actions.DELETE_QUESTION_CANCEL,
  }),
  taskRow({
    on: Actions.MARK_COURSE_BEST_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.markBestAnswer>(({ courseId }) => Actions.markBestAnswerFailure(courseId)),
    cancelOn: Actions.MARK_COURSE_BEST_ANSWER_CANCEL,
  }),
  taskRow({
    on: Actions.UNMARK_COURSE_BEST_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.unmarkBestAnswer>(({ courseId }) => Actions.unmarkBestAnswerFailure(courseId)),
    cancelOn: Actions.UNMARK_COURSE_BEST_ANSWER_CANCEL,
  }),
  taskRow({
    on: Actions.UPDATE_LOS_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.updateCourse>(({ courseId }) => Actions.updateCourseFailure(courseId)),
  }),
  taskRow({
    on: Actions.FETCH_COURSE_LP_REQUEST,
    run: notBuiltYet<typeof Actions.getCourseLP>(Actions.getCourseLPFailure),
  }),
  taskRow({
    on: Actions.HIDE_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.hideCourseRequest>(Actions.hideCourseFailure),
  }),
  taskRow({
    on: Actions.UNHIDE_COURSE_REQUEST,
    run: notBuiltYet<typeof Actions.unhideCourseRequest>(Actions.unhideCourseFailure),
  }),
  taskRow({
    on: Actions.MARK_COURSE_OUTDATED_REQUEST,
    run: notBuiltYet<typeof Actions.markCourseOutdated>(Actions.markCourseOutdatedFailure),
  }),
  taskRow({
    on: Actions.FETCH_SESSIONS_DETAILS_REQUEST,
    run: notBuiltYet<typeof Actions.getSessionsDetails>(({ courseId }) => Actions.getSessionsDetailsFailure(courseId)),
  }),
  taskRow({
    on: Actions.JOIN_WEBINAR_REQUEST,
    run: notBuiltYet<typeof Actions.joinWebinar>(Actions.joinWebinarFailure),
  }),
  taskRow({
    on: Actions.JOIN_WEBTOOL_REQUEST,
    run: notBuiltYet<typeof Actions.joinWebTool>(Actions.joinWebToolFailure),
  }),
  taskRow({
    on: Actions.UNENROLL_CLASSROOM_SESSION_REQUEST,
    run: notBuiltYet<typeof Actions.unenrollToClassroomSession>(Actions.unenrollToClassroomSessionFailure),
  }),
  taskRow({
    on: Actions.CHANGE_CLASSROOM_SESSION_REQUEST,
    run: notBuiltYet<typeof Actions.changeToClassroomSession>(Actions.changeToClassroomSessionFailure),
  }),
  taskRow({
    on: Actions.DOWNLOAD_ADDITIONAL_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.downloadAdditionalFileRequest>(({ courseId }) =>
      Actions.downloadAdditionalFileFailure(courseId),
    ),
  }),
  taskRow({
    on: Actions.ILT_EVENT_WATCH_RECORDING_REQUEST,
    run: notBuiltYet<typeof Actions.getIltEventWatchRecording>(({ courseId }) =>
      Actions.getIltEventWatchRecordingFailure(courseId),
    ),
  }),
  taskRow({ on: Actions.UPDATE_NOW_UTC_REQUEST, run: updateNowUtcSagas }),
];
