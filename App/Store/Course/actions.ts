import type { CommentItem, CommentItemType, Mention } from 'App/Mappers/Comments/records';
import type * as Records from 'App/Mappers/Course/records';
import type { CourseSession, EventRecording } from 'App/Mappers/Course/sessionRecords';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

// `continueRequest` keeps the spinner on: a later step of the same flow ends it.

// Read, refresh, reset

interface CourseRequest {
  courseId: string;
  /** The marketplace that offers the course. */
  virtualProvider?: string | undefined;
}

export const getCourse = ({ callbacks, ...payload }: WithCallbacks<CourseRequest, Records.CourseExtended>) =>
  requestAction(Types.FETCH_COURSE_REQUEST, payload, callbacks);
export const getCourseSuccess = (course: Records.CourseExtended, courseId: string, continueRequest = false) =>
  storeAction(Types.FETCH_COURSE_SUCCESS, { course, courseId, continueRequest });
export const getCourseFailure = (courseId: string) => storeAction(Types.FETCH_COURSE_FAILURE, { courseId });
export const updateCourse = (courseId: string) => storeAction(Types.UPDATE_LOS_COURSE_REQUEST, { courseId });
export const updateCourseSuccess = (course: Records.CourseExtended, courseId: string, continueRequest = false) =>
  storeAction(Types.UPDATE_LOS_COURSE_SUCCESS, { course, courseId, continueRequest });
export const updateCourseFailure = (courseId: string) => storeAction(Types.UPDATE_LOS_COURSE_FAILURE, { courseId });
export const resetCourseReducer = (courseId: string) => storeAction(Types.RESET_COURSE_REDUCER, { courseId });
export const getCourseLP = (courseId: string, callbacks?: ActionCallbacks<Records.CourseExtended>) =>
  requestAction(Types.FETCH_COURSE_LP_REQUEST, { courseId }, callbacks);
export const getCourseLPSuccess = (course: Records.CourseExtended, courseId: string, continueRequest = false) =>
  storeAction(Types.FETCH_COURSE_LP_SUCCESS, { course, courseId, continueRequest });

// Enrolment

interface Enrolment {
  courseId: string;
  enrollmentFields: Records.EnrollmentAnswers;
  sessionId?: string | undefined;
}

export const getAdditionalEnrollmentFields = (
  courseId: string,
  continueRequest = false,
  callbacks?: ActionCallbacks<Records.AdditionalEnrollmentFields>,
) => requestAction(Types.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_REQUEST, { courseId, continueRequest }, callbacks);
export const getAdditionalEnrollmentFieldsSuccess = (
  additionalsEnrollmentFields: Records.AdditionalEnrollmentFields,
  courseId: string,
  continueRequest = false,
) =>
  storeAction(Types.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_SUCCESS, {
    additionalsEnrollmentFields,
    courseId,
    continueRequest,
  });
export const getAdditionalEnrollmentFieldsFailure = (courseId: string) =>
  storeAction(Types.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_FAILURE, { courseId });
export const enrollToCourse = (payload: Enrolment, callbacks?: ActionCallbacks<Records.CourseExtended>) =>
  requestAction(Types.ENROLL_COURSE_REQUEST, payload, callbacks);
/** Starts a new read of the course, which calls the callbacks of the enrolment. */
export const enrollToCourseSuccess = (
  enrollCourseResponse: Records.EnrollCourseResponse,
  courseId: string,
  callbacks?: ActionCallbacks<Records.CourseExtended>,
  continueRequest = false,
) => requestAction(Types.ENROLL_COURSE_SUCCESS, { enrollCourseResponse, courseId, continueRequest }, callbacks);
export const enrollToCourseFailure = (courseId: string) => storeAction(Types.ENROLL_COURSE_FAILURE, { courseId });
export const unenrollToCourse = (courseId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNENROLL_COURSE_REQUEST, { courseId }, callbacks);
export const unenrollToCourseSuccess = (courseId: string) => storeAction(Types.UNENROLL_COURSE_SUCCESS, { courseId });
export const unenrollToCourseFailure = () => storeAction(Types.UNENROLL_COURSE_FAILURE);

// Import of marketplace courses

interface CourseImport {
  courseId: string;
  courseTitle: string;
  courseDescription: string;
  courseThumbnail: string;
  virtualProvider?: string | undefined;
  /** The catalogue widget whose card is to lead to the imported course. */
  uidWidget?: string | undefined;
}

/** `onSuccess` receives the id of the course that the import has made. */
export const importCourse = ({ callbacks, ...payload }: WithCallbacks<CourseImport, string>) =>
  requestAction(Types.IMPORT_COURSE_REQUEST, payload, callbacks);
export const importCourseFailure = (courseId: string) => storeAction(Types.IMPORT_COURSE_FAILURE, { courseId });

// Rating

export const ratingCourse = (courseId: string, stars: number, callbacks?: ActionCallbacks) =>
  requestAction(Types.RATING_COURSE_REQUEST, { courseId, stars }, callbacks);
export const ratingCourseSuccess = (courseId: string, ratingResult: { success: boolean }, continueRequest = false) =>
  storeAction(Types.RATING_COURSE_SUCCESS, { courseId, ratingResult, continueRequest });
export const ratingCourseFailure = () => storeAction(Types.RATING_COURSE_FAILURE);
export const getNewRatingSuccess = (rating: Records.CourseRating, courseId: string, continueRequest = false) =>
  storeAction(Types.FETCH_COURSE_RATING_SUCCESS, { rating, courseId, continueRequest });
export const getNewRatingFailure = (courseId: string) => storeAction(Types.FETCH_COURSE_RATING_FAILURE, { courseId });

// Widgets of the course, comments and questions

interface NewComment {
  courseId: string;
  text: string;
  newItem: CommentItem;
  sortDirection?: string;
}

interface NewQuestion {
  courseId: string;
  learningObjectId?: string;
  newItem: CommentItem;
  sortDirection?: string;
}

interface QuestionReply {
  courseId: string;
  questionId: string;
  text: string;
  newSubComment: CommentItem;
  /** Set when the reply answers an answer. */
  answerId?: string;
}

export const getWidgetCourse = (courseId: string, onlyLast: boolean, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_WIDGET_COURSE_REQUEST, { courseId, onlyLast }, callbacks);
export const getWidgetCourseSuccess = (courseId: string, widgetResponse: Records.CourseWidget[]) =>
  storeAction(Types.FETCH_WIDGET_COURSE_SUCCESS, { courseId, widgetResponse });
export const getWidgetCourseFailure = (courseId: string) =>
  storeAction(Types.FETCH_WIDGET_COURSE_FAILURE, { courseId });
export const getCommentsAndQuestions = (courseId: string, onlyLast: boolean, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_COMMENTS_AND_QUESTIONS_REQUEST, { courseId, onlyLast }, callbacks);
export const getCommentsAndQuestionsSuccess = (
  courseId: string,
  type: CommentItemType,
  commentsOrQuestions: CommentItem[],
  forumId?: string,
) => storeAction(Types.FETCH_COMMENTS_AND_QUESTIONS_SUCCESS, { courseId, type, commentsOrQuestions, forumId });
export const getAllCommentsAndQuestionsSuccess = (courseId: string) =>
  storeAction(Types.FETCH_ALL_COMMENTS_AND_QUESTION_SUCCESS, { courseId });
export const getCommentsAndQuestionsFailure = (courseId: string) =>
  storeAction(Types.FETCH_COMMENTS_AND_QUESTIONS_FAILURE, { courseId });
export const getCommentsAndQuestionsCancel = (courseId: string) =>
  storeAction(Types.FETCH_COMMENTS_AND_QUESTIONS_CANCEL, { courseId });

export const setComment = (payload: NewComment, callbacks?: ActionCallbacks<CommentItem>) =>
  requestAction(Types.SET_COMMENT_REQUEST, payload, callbacks);
export const setCommentSuccess = (comment: CommentItem, courseId: string, continueRequest = false) =>
  storeAction(Types.SET_COMMENT_SUCCESS, { comment, courseId, continueRequest });
export const setCommentFailure = (courseId: string) => storeAction(Types.SET_COMMENT_FAILURE, { courseId });
export const setCommentCancel = (courseId: string) => storeAction(Types.SET_COMMENT_CANCEL, { courseId });
export const setQuestion = (payload: NewQuestion, callbacks?: ActionCallbacks<CommentItem>) =>
  requestAction(Types.SET_QUESTION_REQUEST, payload, callbacks);
export const setQuestionSuccess = (comment: CommentItem, courseId: string, continueRequest = false) =>
  storeAction(Types.SET_QUESTION_SUCCESS, { comment, courseId, continueRequest });
export const setQuestionFailure = (courseId: string) => storeAction(Types.SET_QUESTION_FAILURE, { courseId });
export const setQuestionCancel = (courseId: string) => storeAction(Types.SET_QUESTION_CANCEL, { courseId });

export const editComment = (
  payload: { courseId: string; commentId: string; type: CommentItemType; text: string },
  callbacks?: ActionCallbacks,
) => requestAction(Types.EDIT_COMMENT_REQUEST, payload, callbacks);
export const editCommentFailure = (courseId: string) => storeAction(Types.EDIT_COMMENT_FAILURE, { courseId });
export const editCommentCancel = (courseId: string) => storeAction(Types.EDIT_COMMENT_CANCEL, { courseId });
export const editQuestion = (
  payload: { courseId: string; questionId: string; type: CommentItemType; text: string; mentions: Mention[] },
  callbacks?: ActionCallbacks,
) => requestAction(Types.EDIT_QUESTION_REQUEST, payload, callbacks);
export const editQuestionFailure = (courseId: string) => storeAction(Types.EDIT_QUESTION_FAILURE, { courseId });
export const editQuestionCancel = (courseId: string) => storeAction(Types.EDIT_QUESTION_CANCEL, { courseId });

export const deleteComment = (
  courseId: string,
  commentId: string,
  type: CommentItemType,
  callbacks?: ActionCallbacks,
) => requestAction(Types.DELETE_COMMENT_REQUEST, { courseId, commentId, type }, callbacks);
export const deleteCommentFailure = (courseId: string) => storeAction(Types.DELETE_COMMENT_FAILURE, { courseId });
export const deleteCommentCancel = (courseId: string) => storeAction(Types.DELETE_COMMENT_CANCEL, { courseId });
export const deleteQuestion = (
  courseId: string,
  questionId: string,
  type: CommentItemType,
  callbacks?: ActionCallbacks,
) => requestAction(Types.DELETE_QUESTION_REQUEST, { courseId, questionId, type }, callbacks);
export const deleteQuestionFailure = (courseId: string) => storeAction(Types.DELETE_QUESTION_FAILURE, { courseId });
export const deleteQuestionCancel = (courseId: string) => storeAction(Types.DELETE_QUESTION_CANCEL, { courseId });

export const replyCourseQuestion = (payload: QuestionReply, callbacks?: ActionCallbacks) =>
  requestAction(Types.REPLY_COURSE_QUESTION_REQUEST, payload, callbacks);
export const replyCourseQuestionFailure = () => storeAction(Types.REPLY_COURSE_QUESTION_FAILURE);
export const replyCourseQuestionCancel = () => storeAction(Types.REPLY_COURSE_QUESTION_CANCEL);
export const setQuestionAssignableContent = (courseId: string, assignableContents: Records.AssignableContent[]) =>
  storeAction(Types.SET_QUESTION_ASSIGNABLE_CONTENT_REQUEST, { courseId, assignableContents });

// Best answers and likes

export const markBestAnswer = (courseId: string, answerId: string, parentId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.MARK_COURSE_BEST_ANSWER_REQUEST, { courseId, answerId, parentId }, callbacks);
export const markBestAnswerSuccess = (courseId: string, answerId: string) =>
  storeAction(Types.MARK_COURSE_BEST_ANSWER_SUCCESS, { courseId, answerId });
export const markBestAnswerFailure = (courseId: string) =>
  storeAction(Types.MARK_COURSE_BEST_ANSWER_FAILURE, { courseId });
export const markBestAnswerCancel = (courseId: string) =>
  storeAction(Types.MARK_COURSE_BEST_ANSWER_CANCEL, { courseId });
export const unmarkBestAnswer = (courseId: string, answerId: string, parentId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNMARK_COURSE_BEST_ANSWER_REQUEST, { courseId, answerId, parentId }, callbacks);
export const unmarkBestAnswerSuccess = (courseId: string, answerId: string) =>
  storeAction(Types.UNMARK_COURSE_BEST_ANSWER_SUCCESS, { courseId, answerId });
export const unmarkBestAnswerFailure = (courseId: string) =>
  storeAction(Types.UNMARK_COURSE_BEST_ANSWER_FAILURE, { courseId });
export const unmarkBestAnswerCancel = (courseId: string) =>
  storeAction(Types.UNMARK_COURSE_BEST_ANSWER_CANCEL, { courseId });
export const likeCourseAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.LIKE_COURSE_ANSWER_REQUEST, { answerId }, callbacks);
export const likeCourseAnswerFailure = () => storeAction(Types.LIKE_COURSE_ANSWER_FAILURE);
export const dislikeCourseAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DISLIKE_COURSE_ANSWER_REQUEST, { answerId }, callbacks);
export const dislikeCourseAnswerFailure = () => storeAction(Types.DISLIKE_COURSE_ANSWER_FAILURE);

// Hiding and reporting, from the menu of a card

export const hideCourseRequest = (id: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.HIDE_COURSE_REQUEST, { id }, callbacks);
export const hideCourseFailure = () => storeAction(Types.HIDE_COURSE_FAILURE);
export const unhideCourseRequest = (id: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNHIDE_COURSE_REQUEST, { id }, callbacks);
export const unhideCourseFailure = () => storeAction(Types.UNHIDE_COURSE_FAILURE);
export const markCourseOutdated = (id: string, callbacks?: ActionCallbacks<Records.MarkOutdatedResult>) =>
  requestAction(Types.MARK_COURSE_OUTDATED_REQUEST, { id }, callbacks);
export const markCourseOutdatedFailure = () => storeAction(Types.MARK_COURSE_OUTDATED_FAILURE);

// Classroom and webinar sessions

export const getSessionsDetails = (courseId: string, type: string) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_REQUEST, { courseId, type });
export const getSessionsDetailsSuccess = (courseId: string, sessions: CourseSession[]) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_SUCCESS, { courseId, sessions });
export const getSessionsDetailsFailure = (courseId: string) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_FAILURE, { courseId });
export const unenrollToClassroomSession = (courseId: string, sessionId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNENROLL_CLASSROOM_SESSION_REQUEST, { courseId, sessionId }, callbacks);
export const unenrollToClassroomSessionFailure = () => storeAction(Types.UNENROLL_CLASSROOM_SESSION_FAILURE);
export const changeToClassroomSession = (
  courseId: string,
  newSessionId: string,
  oldSessionId: string,
  callbacks?: ActionCallbacks,
) => requestAction(Types.CHANGE_CLASSROOM_SESSION_REQUEST, { courseId, newSessionId, oldSessionId }, callbacks);
export const changeToClassroomSessionFailure = () => storeAction(Types.CHANGE_CLASSROOM_SESSION_FAILURE);
export const joinWebinar = (
  courseId: string,
  sessionId: string,
  sessionDateId: string,
  callbacks?: ActionCallbacks<{ url: string }>,
) => requestAction(Types.JOIN_WEBINAR_REQUEST, { courseId, sessionId, sessionDateId }, callbacks);
export const joinWebinarFailure = () => storeAction(Types.JOIN_WEBINAR_FAILURE);
export const joinWebTool = (eventId: string, callbacks?: ActionCallbacks<{ url: string }>) =>
  requestAction(Types.JOIN_WEBTOOL_REQUEST, { eventId }, callbacks);
export const joinWebToolFailure = () => storeAction(Types.JOIN_WEBTOOL_FAILURE);
export const getIltEventWatchRecording = (courseId: string, eventId: string) =>
  storeAction(Types.ILT_EVENT_WATCH_RECORDING_REQUEST, { courseId, eventId });
export const getIltEventWatchRecordingSuccess = (courseId: string, recording: EventRecording) =>
  storeAction(Types.ILT_EVENT_WATCH_RECORDING_SUCCESS, { courseId, recording });
export const getIltEventWatchRecordingFailure = (courseId: string) =>
  storeAction(Types.ILT_EVENT_WATCH_RECORDING_FAILURE, { courseId });
export const updateNowUtc = (courseId: string) => storeAction(Types.UPDATE_NOW_UTC_REQUEST, { courseId });
export const updateNowUtcSuccess = (courseId: string, time: string) =>
  storeAction(Types.UPDATE_NOW_UTC_SUCCESS, { courseId, time });
export const resetNowUtc = (courseId: string) => storeAction(Types.RESET_NOW_UTC, { courseId });

// Additional files

export const downloadAdditionalFileRequest = (
  courseId: string,
  url: string,
  name: string,
  callbacks?: ActionCallbacks<{ uri: string; name: string }>,
) => requestAction(Types.DOWNLOAD_ADDITIONAL_FILE_REQUEST, { courseId, url, name }, callbacks);
export const downloadAdditionalFileSuccess = (courseId: string) =>
  storeAction(Types.DOWNLOAD_ADDITIONAL_FILE_SUCCESS, { courseId });
export const downloadAdditionalFileFailure = (courseId: string) =>
  storeAction(Types.DOWNLOAD_ADDITIONAL_FILE_FAILURE, { courseId });
