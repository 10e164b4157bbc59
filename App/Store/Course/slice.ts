import { CommentItemType, type CommentItem } from 'App/Mappers/Comments/records';
import type * as Records from 'App/Mappers/Course/records';
import type { EventRecording } from 'App/Mappers/Course/sessionRecords';
import { COMMENT_SORTING_ASCENDING } from 'App/Utils/Constants/filters';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { addAnswer, deleteAnswer, editParamsAnswer, markBestAnswer } from '../Comments/thread';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface CourseNode {
  course?: Records.CourseExtended;
  /** The questions asked on enrolment. */
  additionalsEnrollmentFields?: Records.AdditionalEnrollmentFields;
  enrollCourseResponse?: Records.EnrollCourseResponse;
  /** Any request of the course is under way, those of its comments too. */
  sendingRequest: boolean;
  /** Of the course itself. An enrolment lasts until the course has been read again, a read until its sessions are in. */
  activity: 'none' | 'enrolling' | 'reading';
  sendingAdditionalFileRequest: boolean;
  commentsData: CommentItem[];
  commentsEnabled: boolean;
  forumId?: string | undefined;
  questionsAndAnswersEnabled: boolean;
  questionsData: CommentItem[];
  questionsAssignableContentData: Records.AssignableContent[];
  /** A best answer is being marked or unmarked. */
  sendingRequestMark: boolean;
  recording?: EventRecording | undefined;
  /** The clock of the course screen. */
  nowUtc?: string | undefined;
  widgets: Records.CourseWidget[];
}

/** By course id. */
export type CourseState = Record<string, CourseNode>;

export const initialNodeState: CourseNode = {
  sendingRequest: false,
  activity: 'none',
  sendingAdditionalFileRequest: false,
  commentsData: [],
  commentsEnabled: false,
  questionsAndAnswersEnabled: false,
  questionsData: [],
  questionsAssignableContentData: [],
  sendingRequestMark: false,
  widgets: [],
};

const nodeOf = (state: CourseState, { payload }: { payload: { courseId: string } }) =>
  (state[payload.courseId] ??= { ...initialNodeState });

const withNewItem = (items: CommentItem[], newItem: CommentItem, sortDirection?: string) =>
  sortDirection === COMMENT_SORTING_ASCENDING ? [...items, newItem] : [newItem, ...items];

export const courseReducer = featureReducer<CourseState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_COURSE_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.sendingRequest = true;
    node.activity = 'reading';
    node.commentsEnabled = false;
    node.questionsAndAnswersEnabled = false;
  });
  on(
    [
      Actions.IMPORT_COURSE_REQUEST,
      Actions.FETCH_COURSE_LP_REQUEST,
      Actions.FETCH_SESSIONS_DETAILS_REQUEST,
      Actions.FETCH_WIDGET_COURSE_REQUEST,
      Actions.FETCH_COMMENTS_AND_QUESTIONS_REQUEST,
    ],
    (state, action) => {
      nodeOf(state, action).sendingRequest = true;
    },
  );
  on(
    [
      Actions.FETCH_COURSE_RATING_FAILURE,
      Actions.FETCH_WIDGET_COURSE_FAILURE,
      Actions.IMPORT_COURSE_FAILURE,
      Actions.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_FAILURE,
      Actions.UNENROLL_COURSE_SUCCESS,
      Actions.FETCH_COMMENTS_AND_QUESTIONS_FAILURE,
      Actions.FETCH_COMMENTS_AND_QUESTIONS_CANCEL,
      Actions.FETCH_ALL_COMMENTS_AND_QUESTION_SUCCESS,
      Actions.SET_COMMENT_FAILURE,
      Actions.SET_COMMENT_CANCEL,
      Actions.SET_QUESTION_FAILURE,
      Actions.SET_QUESTION_CANCEL,
      Actions.EDIT_COMMENT_FAILURE,
      Actions.EDIT_COMMENT_CANCEL,
      Actions.EDIT_QUESTION_FAILURE,
      Actions.EDIT_QUESTION_CANCEL,
      Actions.DELETE_COMMENT_FAILURE,
      Actions.DELETE_COMMENT_CANCEL,
      Actions.DELETE_QUESTION_FAILURE,
      Actions.DELETE_QUESTION_CANCEL,
    ],
    (state, action) => {
      nodeOf(state, action).sendingRequest = false;
    },
  );

  // The course and its enrolment. With `continueRequest` the spinner stays on until a later step ends it.

  on(Actions.ENROLL_COURSE_REQUEST, (state, action) => {
    Object.assign(nodeOf(state, action), { sendingRequest: true, activity: 'enrolling' });
  });
  on(
    [Actions.FETCH_COURSE_FAILURE, Actions.ENROLL_COURSE_FAILURE, Actions.FETCH_SESSIONS_DETAILS_FAILURE],
    (state, action) => {
      Object.assign(nodeOf(state, action), { sendingRequest: false, activity: 'none' });
    },
  );
  on(
    [Actions.FETCH_COURSE_SUCCESS, Actions.UPDATE_LOS_COURSE_SUCCESS, Actions.FETCH_COURSE_LP_SUCCESS],
    (state, action) => {
      const node = nodeOf(state, action);
      node.course = action.payload.course;
      if (action.type === Actions.FETCH_COURSE_SUCCESS)
        node.activity = action.payload.continueRequest ? 'reading' : 'none';
      node.sendingRequest &&= action.payload.continueRequest;
    },
  );
  on(Actions.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    node.additionalsEnrollmentFields = action.payload.additionalsEnrollmentFields;
    node.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.ENROLL_COURSE_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    node.enrollCourseResponse = action.payload.enrollCourseResponse;
    node.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.FETCH_COURSE_RATING_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    if (node.course)
      node.course = { ...node.course, isRating: true, currentRating: action.payload.rating.averageRating };
    node.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.RATING_COURSE_SUCCESS, (state, action) => {
    const { course } = nodeOf(state, action);
    if (course) course.isRating = true;
  });
  on(Actions.FETCH_SESSIONS_DETAILS_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    node.sendingRequest = false;
    node.activity = 'none';
    if (node.course) node.course.sessions = action.payload.sessions;
  });
  on(Actions.FETCH_WIDGET_COURSE_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    node.widgets = action.payload.widgetResponse;
    node.sendingRequest = false;
  });

  // Comments and questions. What the learner writes, changes or deletes shows at once.

  on(Actions.FETCH_COMMENTS_AND_QUESTIONS_SUCCESS, (state, action) => {
    const { type, commentsOrQuestions, forumId } = action.payload;
    if (type === CommentItemType.COMMENT) {
      const node = nodeOf(state, action);
      node.commentsData = commentsOrQuestions;
      node.commentsEnabled = true;
      node.forumId = forumId;
    } else if (type === CommentItemType.QUESTION) {
      const node = nodeOf(state, action);
      node.questionsData = commentsOrQuestions;
      node.questionsAndAnswersEnabled = true;
    }
  });
  on(Actions.SET_COMMENT_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.commentsData = withNewItem(node.commentsData, action.payload.newItem, action.payload.sortDirection);
  });
  on(Actions.SET_QUESTION_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.questionsData = withNewItem(node.questionsData, action.payload.newItem, action.payload.sortDirection);
  });
  on([Actions.SET_COMMENT_SUCCESS, Actions.SET_QUESTION_SUCCESS], (state, action) => {
    nodeOf(state, action).sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.EDIT_COMMENT_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    const { commentId, type, text } = action.payload;
    node.commentsData = editParamsAnswer(node.commentsData, commentId, type, { title: text });
  });
  on(Actions.EDIT_QUESTION_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    const { questionId, type, text } = action.payload;
    node.questionsData = editParamsAnswer(node.questionsData, questionId, type, { title: text });
  });
  on(Actions.DELETE_COMMENT_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.commentsData = deleteAnswer(node.commentsData, action.payload.commentId, action.payload.type);
  });
  on(Actions.DELETE_QUESTION_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.questionsData = deleteAnswer(node.questionsData, action.payload.questionId, action.payload.type);
  });
  on(Actions.REPLY_COURSE_QUESTION_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    const { answerId, questionId, newSubComment } = action.payload;
    node.questionsData = addAnswer({
      items: node.questionsData,
      newItem: newSubComment,
      parentId: answerId || questionId,
    });
  });
  on(Actions.SET_QUESTION_ASSIGNABLE_CONTENT_REQUEST, (state, action) => {
    nodeOf(state, action).questionsAssignableContentData = action.payload.assignableContents;
  });

  on([Actions.MARK_COURSE_BEST_ANSWER_REQUEST, Actions.UNMARK_COURSE_BEST_ANSWER_REQUEST], (state, action) => {
    const node = nodeOf(state, action);
    const isTheBest = action.type === Actions.MARK_COURSE_BEST_ANSWER_REQUEST;
    node.questionsData = markBestAnswer(
      node.questionsData,
      action.payload.parentId,
      action.payload.answerId,
      isTheBest,
    );
    node.sendingRequestMark = true;
  });
  on(
    [
      Actions.MARK_COURSE_BEST_ANSWER_SUCCESS,
      Actions.MARK_COURSE_BEST_ANSWER_FAILURE,
      Actions.UNMARK_COURSE_BEST_ANSWER_SUCCESS,
      Actions.UNMARK_COURSE_BEST_ANSWER_FAILURE,
    ],
    (state, action) => {
      nodeOf(state, action).sendingRequestMark = false;
    },
  );
  on([Actions.MARK_COURSE_BEST_ANSWER_CANCEL, Actions.UNMARK_COURSE_BEST_ANSWER_CANCEL], (state, action) => {
    const node = nodeOf(state, action);
    node.sendingRequestMark = false;
    node.sendingRequest = false;
  });

  // Files, recordings, the clock

  on(Actions.DOWNLOAD_ADDITIONAL_FILE_REQUEST, (state, action) => {
    nodeOf(state, action).sendingAdditionalFileRequest = true;
  });
  on([Actions.DOWNLOAD_ADDITIONAL_FILE_SUCCESS, Actions.DOWNLOAD_ADDITIONAL_FILE_FAILURE], (state, action) => {
    nodeOf(state, action).sendingAdditionalFileRequest = false;
  });
  on([Actions.ILT_EVENT_WATCH_RECORDING_REQUEST, Actions.ILT_EVENT_WATCH_RECORDING_FAILURE], (state, action) => {
    nodeOf(state, action).recording = undefined;
  });
  on(Actions.ILT_EVENT_WATCH_RECORDING_SUCCESS, (state, action) => {
    nodeOf(state, action).recording = action.payload.recording;
  });
  on(Actions.UPDATE_NOW_UTC_SUCCESS, (state, action) => {
    nodeOf(state, action).nowUtc = action.payload.time;
  });
  on(Actions.RESET_NOW_UTC, (state, action) => {
    nodeOf(state, action).nowUtc = undefined;
  });

  on(Actions.RESET_COURSE_REDUCER, (state, { payload }) => {
    delete state[payload.courseId];
  });
  on(CLEAN_UP_REDUCERS, () => ({}));
});
