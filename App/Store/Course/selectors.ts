import { createSelector } from '@reduxjs/toolkit';

import type { CourseWidget } from 'App/Mappers/Course/records';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';

interface OfCourse {
  courseId: string;
}

const getNode = (state: RootState, { courseId }: OfCourse) => state.courseReducer[courseId];
const getCourse = (state: RootState, options: OfCourse) => getNode(state, options)?.course;
const getActivity = (state: RootState, options: OfCourse) => getNode(state, options)?.activity ?? 'none';
const getComments = (state: RootState, options: OfCourse) => getNode(state, options)?.commentsData;
const getQuestions = (state: RootState, options: OfCourse) => getNode(state, options)?.questionsData;

export const CourseReducerSelectors = {
  courseReducerSelectorByCourseId: getNode,
  getCourse,
  isReadingCourse: (state: RootState, options: OfCourse) => getActivity(state, options) !== 'none',
  isEnrolling: (state: RootState, options: OfCourse) => getActivity(state, options) === 'enrolling',
  isFetchingAttachment: (state: RootState, options: OfCourse) =>
    getNode(state, options)?.sendingAdditionalFileRequest ?? false,
  lacksSessionDetails: (state: RootState, options: OfCourse) => getNode(state, options)?.lacksSessionDetails ?? false,
  /** Absent until they are read, which happens only for a course that is open to enrolment. */
  getEnrollmentFields: (state: RootState, options: OfCourse) => getNode(state, options)?.additionalsEnrollmentFields,
  /** The platform's answer to an enrolment that was made while the course was open. */
  getEnrollment: (state: RootState, options: OfCourse) => getNode(state, options)?.enrollCourseResponse?.enrolled,
  getInstructors: (state: RootState, options: OfCourse): readonly CourseInstructor[] =>
    getCourse(state, options)?.instructors ?? none,
  getCourseWidgets: (state: RootState, options: OfCourse): readonly CourseWidget[] =>
    getNode(state, options)?.widgets ?? none,
  /** Comments and questions together, the newest first. */
  getNewestThreads: createSelector([getComments, getQuestions], (comments = [], questions = []) =>
    [...comments, ...questions].sort((one, other) => Number(other.createdAtTimestamp) - Number(one.createdAtTimestamp)),
  ),
};
