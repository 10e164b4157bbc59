/*
 * Builds the actions for reading a course, enrolling, importing, rating, discussing, handling
 * sessions and downloading files. Those made with requestAction can take callbacks from their
 * caller, while those made with storeAction carry a payload alone. Payloads name the course
 * because the state keeps one node per course id; the request for a recording, which names an
 * event, is the exception. The action types are exported again from here, so that one import gives
 * the sagas and reducers both.
 */
import type { CommentItem, ThreadType } from 'App/Mappers/Comments/records';
import type * as Records from 'App/Mappers/Course/records';
import type { CourseSession, EventRecording } from 'App/Mappers/Course/sessionRecords';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import type { ThreadChange } from '../Comments/changes';
import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

// Read, refresh, reset

interface CourseRequest {
  courseId: string;
  /** The marketplace that offers the course. */
  virtualProvider?: string | undefined;
}

/**
 * The callbacks are split off here, so they travel beside the payload and never inside it.
 */
export const getCourse = ({ callbacks, ...payload }: WithCallbacks<CourseRequest, Records.CourseExtended>) =>
  requestAction(Types.FETCH_COURSE_REQUEST, payload, callbacks);
/** With `continueRequest` the read goes on: the course's sessions are still to come. */
export const getCourseSuccess = (course: Records.CourseExtended, courseId: string, continueRequest = false) =>
  storeAction(Types.FETCH_COURSE_SUCCESS, { course, courseId, continueRequest });
/**
 * Also put when the read for a learning plan fails, so the action alone doesn't tell which of the
 * two reads it was.
 */
export const getCourseFailure = (courseId: string) => storeAction(Types.FETCH_COURSE_FAILURE, { courseId });
/**
 * Takes no callbacks: whoever reports progress learns nothing of the outcome, which shows only in
 * the store.
 */
export const updateCourse = (courseId: string) => storeAction(Types.UPDATE_LOS_COURSE_REQUEST, { courseId });
export const updateCourseSuccess = (course: Records.CourseExtended, courseId: string) =>
  storeAction(Types.UPDATE_LOS_COURSE_SUCCESS, { course, courseId });
/**
 * The full read, the update after progress and the enrolment list this type under cancelOn, so
 * that a late answer doesn't refill a course that has just been reset.
 */
export const resetCourseReducer = (courseId: string) => storeAction(Types.RESET_COURSE_REDUCER, { courseId });
/**
 * Has a success type of its own, because this course comes without the plan's restrictions and the
 * signature that the full read adds.
 */
export const getCourseLP = (courseId: string, callbacks?: ActionCallbacks<Records.CourseExtended>) =>
  requestAction(Types.FETCH_COURSE_LP_REQUEST, { courseId }, callbacks);
export const getCourseLPSuccess = (course: Records.CourseExtended, courseId: string) =>
  storeAction(Types.FETCH_COURSE_LP_SUCCESS, { course, courseId });

// Enrolment

interface Enrolment {
  courseId: string;
  enrollmentFields: Records.EnrollmentAnswers;
  /**
   * Set when the learner enrols in one session; findPlace then accepts only that session as her
   * place.
   */
  sessionId?: string | undefined;
}

/**
 * Not only dispatched: readCourse builds this action itself, without callbacks, and runs the task
 * with it directly.
 */
export const getAdditionalEnrollmentFields = (
  courseId: string,
  callbacks?: ActionCallbacks<Records.AdditionalEnrollmentFields>,
) => requestAction(Types.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_REQUEST, { courseId }, callbacks);
export const getAdditionalEnrollmentFieldsSuccess = (
  additionalsEnrollmentFields: Records.AdditionalEnrollmentFields,
  courseId: string,
) => storeAction(Types.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_SUCCESS, { additionalsEnrollmentFields, courseId });
/**
 * `onSuccess` receives the course as it is read after the enrolment, not the platform's answer to
 * the enrolment.
 */
export const enrollToCourse = (payload: Enrolment, callbacks?: ActionCallbacks<Records.CourseExtended>) =>
  requestAction(Types.ENROLL_COURSE_REQUEST, payload, callbacks);
/** The course is being read again. */
export const enrollToCourseSuccess = (enrollCourseResponse: Records.EnrollCourseResponse, courseId: string) =>
  storeAction(Types.ENROLL_COURSE_SUCCESS, { enrollCourseResponse, courseId });
export const enrollToCourseFailure = (courseId: string) => storeAction(Types.ENROLL_COURSE_FAILURE, { courseId });
/**
 * Has no success action of its own. Once the platform has agreed, the saga puts
 * discardOfflineContent, and the caller hears of it through the callbacks.
 */
export const unenrollToCourse = (courseId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNENROLL_COURSE_REQUEST, { courseId }, callbacks);

// Import of marketplace courses

interface CourseImport {
  courseId: string;
  courseTitle: string;
  courseDescription: string;
  courseThumbnail: string;
  /**
   * May be left out; the saga then sends an empty provider id.
   */
  virtualProvider?: string | undefined;
  /** The catalogue widget whose card is to lead to the imported course. */
  uidWidget?: string | undefined;
}

/** `onSuccess` receives the id of the course that the import has made. */
export const importCourse = ({ callbacks, ...payload }: WithCallbacks<CourseImport, string>) =>
  requestAction(Types.IMPORT_COURSE_REQUEST, payload, callbacks);

// Rating

export const ratingCourse = (courseId: string, stars: number, callbacks?: ActionCallbacks) =>
  requestAction(Types.RATING_COURSE_REQUEST, { courseId, stars }, callbacks);
/**
 * Also a trigger: courseActionRows starts the read of the new rating on this type, so whoever puts
 * it causes a request to the platform.
 */
export const ratingCourseSuccess = (courseId: string) => storeAction(Types.RATING_COURSE_SUCCESS, { courseId });
export const getNewRatingSuccess = (rating: Records.CourseRating, courseId: string) =>
  storeAction(Types.FETCH_COURSE_RATING_SUCCESS, { rating, courseId });

// Widgets of the course, comments and questions

interface DiscussionList {
  courseId: string;
  type: ThreadType;
  items: CommentItem[];
  /** Just the newest two. */
  onlyLast: boolean;
  /**
   * Present for comments only; questions are put without one. Sending a change to the discussion
   * later looks the forum up in the course's node.
   */
  forumId?: string;
}

/** Also fetches the comments and questions that the widgets call for. */
export const getWidgetCourse = (courseId: string, onlyLast: boolean, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_WIDGET_COURSE_REQUEST, { courseId, onlyLast }, callbacks);
/**
 * Comes after the lists of comments and questions, because the saga puts it once both reads have
 * ended. It goes out even if one of them has failed.
 */
export const getWidgetCourseSuccess = (courseId: string, widgetResponse: Records.CourseWidget[]) =>
  storeAction(Types.FETCH_WIDGET_COURSE_SUCCESS, { courseId, widgetResponse });
export const getCommentsAndQuestionsSuccess = (list: DiscussionList) =>
  storeAction(Types.FETCH_COMMENTS_AND_QUESTIONS_SUCCESS, list);
/** Writes, edits, deletes, or marks the best answer. */
export const changeDiscussion = (courseId: string, change: ThreadChange, callbacks?: ActionCallbacks) =>
  requestAction(Types.CHANGE_DISCUSSION_REQUEST, { courseId, change }, callbacks);
/**
 * Names the change by its id, since several changes to the same course can be under way at once
 * and only one of them may have failed.
 */
export const changeDiscussionFailure = (courseId: string, changeId: string) =>
  storeAction(Types.CHANGE_DISCUSSION_FAILURE, { courseId, changeId });
/** The learning object that the question being written is about. */
export const setQuestionAssignableContent = (courseId: string, loId: string | undefined) =>
  storeAction(Types.SET_QUESTION_ASSIGNABLE_CONTENT_REQUEST, { courseId, loId });

// Classroom and webinar sessions

export const getSessionsDetails = (courseId: string, type: string) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_REQUEST, { courseId, type });
/**
 * Follows a getCourseSuccess whose `continueRequest` was true, and brings the sessions which that
 * one had left open.
 */
export const getSessionsDetailsSuccess = (courseId: string, sessions: CourseSession[]) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_SUCCESS, { courseId, sessions });
export const getSessionsDetailsFailure = (courseId: string) =>
  storeAction(Types.FETCH_SESSIONS_DETAILS_FAILURE, { courseId });
export const unenrollToClassroomSession = (courseId: string, sessionId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNENROLL_CLASSROOM_SESSION_REQUEST, { courseId, sessionId }, callbacks);
export const changeToClassroomSession = (
  change: { courseId: string; newSessionId: string; oldSessionId: string },
  callbacks?: ActionCallbacks,
) => requestAction(Types.CHANGE_CLASSROOM_SESSION_REQUEST, change, callbacks);
/**
 * The recording goes to `onSuccess` alone; there is no matching success action for the store.
 */
export const getIltEventWatchRecording = (eventId: string, callbacks?: ActionCallbacks<EventRecording>) =>
  requestAction(Types.ILT_EVENT_WATCH_RECORDING_REQUEST, { eventId }, callbacks);

// Additional files

export const downloadAdditionalFileRequest = (
  courseId: string,
  url: string,
  name: string,
  callbacks?: ActionCallbacks<{ uri: string; name: string }>,
) => requestAction(Types.DOWNLOAD_ADDITIONAL_FILE_REQUEST, { courseId, url, name }, callbacks);
/**
 * Tells the store only that the download for this course has ended. Where the file lies, and under
 * what name, reaches the caller through `onSuccess`.
 */
export const downloadAdditionalFileSuccess = (courseId: string) =>
  storeAction(Types.DOWNLOAD_ADDITIONAL_FILE_SUCCESS, { courseId });
export const downloadAdditionalFileFailure = (courseId: string) =>
  storeAction(Types.DOWNLOAD_ADDITIONAL_FILE_FAILURE, { courseId });
