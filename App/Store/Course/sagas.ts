import { put, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { courseActionRows } from './actionSagas';
import { attachmentRow } from './attachmentSagas';
import { courseFetchRows } from './fetchSagas';

function* updateNowUtcSagas({ payload }: ActionOf<typeof Actions.updateNowUtc>): SagaGenerator<void> {
  yield* put(Actions.updateNowUtcSuccess(payload.courseId, new Date().toISOString()));
}

export const courseTaskRows = [
  ...courseFetchRows,
  ...courseActionRows,
  attachmentRow,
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
    on: Actions.ILT_EVENT_WATCH_RECORDING_REQUEST,
    run: notBuiltYet<typeof Actions.getIltEventWatchRecording>(({ courseId }) =>
      Actions.getIltEventWatchRecordingFailure(courseId),
    ),
  }),
  taskRow({ on: Actions.UPDATE_NOW_UTC_REQUEST, run: updateNowUtcSagas }),
];
