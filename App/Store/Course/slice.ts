import { CommentItemType, type CommentItem, type ThreadType } from 'App/Mappers/Comments/records';
import type * as Records from 'App/Mappers/Course/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { concernsComment, withoutChange, type ThreadChange } from '../Comments/changes';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface CourseNode {
  course?: Records.CourseExtended;
  /** The questions asked on enrolment. */
  additionalsEnrollmentFields?: Records.AdditionalEnrollmentFields;
  enrollCourseResponse?: Records.EnrollCourseResponse;
  /** What is under way with the course itself. An enrolment lasts until the course has been read again, a read until its sessions are in. */
  activity: 'none' | 'enrolling' | 'reading';
  sendingAdditionalFileRequest: boolean;
  commentsData: CommentItem[];
  commentsEnabled: boolean;
  forumId?: string | undefined;
  questionsAndAnswersEnabled: boolean;
  questionsData: CommentItem[];
  /** Which of the two lists are whole; the course's own page fetches only the newest items. */
  wholeLists: Partial<Record<ThreadType, boolean>>;
  /** What the learner has done to the two lists since they were fetched. */
  discussionChanges: ThreadChange[];
  /** The learning object that the question being written is about. */
  assignedLoId?: string | undefined;
  /** The last read of them failed: the sessions have no evaluations, rooms or contacts. */
  lacksSessionDetails?: boolean;
  widgets: Records.CourseWidget[];
}

/** By course id. */
export type CourseState = Record<string, CourseNode>;

export const initialNodeState: CourseNode = {
  activity: 'none',
  sendingAdditionalFileRequest: false,
  commentsData: [],
  commentsEnabled: false,
  questionsAndAnswersEnabled: false,
  questionsData: [],
  wholeLists: {},
  discussionChanges: [],
  widgets: [],
};

const nodeOf = (state: CourseState, { payload }: { payload: { courseId: string } }) =>
  (state[payload.courseId] ??= { ...initialNodeState });

export const courseReducer = featureReducer<CourseState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_COURSE_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.activity = 'reading';
    node.commentsEnabled = false;
    node.questionsAndAnswersEnabled = false;
  });
  on(Actions.PLACE_REQUESTS, (state, action) => {
    // Any other change ends an enrolment that is under way.
    if (action.type === Actions.ENROLL_COURSE_REQUEST) nodeOf(state, action).activity = 'enrolling';
    else if (nodeOf(state, action).activity === 'enrolling') nodeOf(state, action).activity = 'none';
  });
  on([Actions.FETCH_COURSE_FAILURE, Actions.ENROLL_COURSE_FAILURE], (state, action) => {
    nodeOf(state, action).activity = 'none';
  });
  on(Actions.FETCH_SESSIONS_DETAILS_FAILURE, (state, action) => {
    Object.assign(nodeOf(state, action), { activity: 'none', lacksSessionDetails: true });
  });
  on(Actions.FETCH_COURSE_SUCCESS, (state, action) => {
    const { course, continueRequest } = action.payload;
    Object.assign(nodeOf(state, action), { course, activity: continueRequest ? 'reading' : 'none' });
  });
  on([Actions.UPDATE_LOS_COURSE_SUCCESS, Actions.FETCH_COURSE_LP_SUCCESS], (state, action) => {
    nodeOf(state, action).course = action.payload.course;
  });
  on(Actions.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_SUCCESS, (state, action) => {
    nodeOf(state, action).additionalsEnrollmentFields = action.payload.additionalsEnrollmentFields;
  });
  on(Actions.ENROLL_COURSE_SUCCESS, (state, action) => {
    nodeOf(state, action).enrollCourseResponse = action.payload.enrollCourseResponse;
  });
  on(Actions.FETCH_COURSE_RATING_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    if (node.course)
      node.course = { ...node.course, isRating: true, currentRating: action.payload.rating.averageRating };
  });
  on(Actions.RATING_COURSE_SUCCESS, (state, action) => {
    const { course } = nodeOf(state, action);
    if (course) course.isRating = true;
  });
  on(Actions.FETCH_SESSIONS_DETAILS_SUCCESS, (state, action) => {
    const node = nodeOf(state, action);
    node.activity = 'none';
    node.lacksSessionDetails = false;
    if (node.course) node.course.sessions = action.payload.sessions;
  });
  on(Actions.FETCH_WIDGET_COURSE_SUCCESS, (state, action) => {
    nodeOf(state, action).widgets = action.payload.widgetResponse;
  });

  // Comments and questions

  on(Actions.FETCH_COMMENTS_AND_QUESTIONS_SUCCESS, (state, action) => {
    const { type, items, onlyLast, forumId } = action.payload;
    const node = nodeOf(state, action);
    const areComments = type === CommentItemType.COMMENT;
    if (areComments) Object.assign(node, { commentsData: items, commentsEnabled: true, forumId });
    else Object.assign(node, { questionsData: items, questionsAndAnswersEnabled: true });
    node.wholeLists = { ...node.wholeLists, [type]: !onlyLast };
    node.discussionChanges = node.discussionChanges.filter((change) => concernsComment(change) !== areComments);
  });
  on(Actions.CHANGE_DISCUSSION_REQUEST, (state, action) => {
    const node = nodeOf(state, action);
    node.discussionChanges = [...node.discussionChanges, action.payload.change];
  });
  on(Actions.CHANGE_DISCUSSION_FAILURE, (state, { payload }) => {
    const node = state[payload.courseId];
    if (node) node.discussionChanges = withoutChange(node.discussionChanges, payload.changeId);
  });
  on(Actions.SET_QUESTION_ASSIGNABLE_CONTENT_REQUEST, (state, action) => {
    nodeOf(state, action).assignedLoId = action.payload.loId;
  });

  // Files

  on(Actions.DOWNLOAD_ADDITIONAL_FILE_REQUEST, (state, action) => {
    nodeOf(state, action).sendingAdditionalFileRequest = true;
  });
  on([Actions.DOWNLOAD_ADDITIONAL_FILE_SUCCESS, Actions.DOWNLOAD_ADDITIONAL_FILE_FAILURE], (state, action) => {
    nodeOf(state, action).sendingAdditionalFileRequest = false;
  });

  on(Actions.RESET_COURSE_REDUCER, (state, { payload }) => {
    delete state[payload.courseId];
  });
  on(CLEAN_UP_REDUCERS, () => ({}));
});
