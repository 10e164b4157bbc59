import { createSelector } from '@reduxjs/toolkit';

import type { CourseTreeNode } from 'App/Mappers/Course/records';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import { flattenChildren } from 'App/Mappers/Course/tree';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';

export interface OfCourse {
  courseId: string;
}

const getNode = (state: RootState, { courseId }: OfCourse) => state.courseReducer[courseId];
const getCourse = (state: RootState, options: OfCourse) => getNode(state, options)?.course;
const getLearningObjects = (state: RootState, options: OfCourse): readonly CourseTreeNode[] =>
  getCourse(state, options)?.tree ?? none;

export const CourseReducerSelectors = {
  courseReducerSelectorByCourseId: getNode,
  getCourse,
  getSendingRequest: (state: RootState, options: OfCourse) => getNode(state, options)?.sendingRequest ?? false,
  isReadingCourse: (state: RootState, options: OfCourse) => getNode(state, options)?.isReadingCourse ?? false,
  isFetchingAttachment: (state: RootState, options: OfCourse) =>
    getNode(state, options)?.sendingAdditionalFileRequest ?? false,
  getNowUtc: (state: RootState, options: OfCourse) => getNode(state, options)?.nowUtc,
  /** Absent until they are read, which happens only for a course that is open to enrolment. */
  getEnrollmentFields: (state: RootState, options: OfCourse) => getNode(state, options)?.additionalsEnrollmentFields,
  /** The platform's answer to an enrolment that was made while the course was open. */
  getEnrollment: (state: RootState, options: OfCourse) => getNode(state, options)?.enrollCourseResponse?.enrolled,
  getInstructors: (state: RootState, options: OfCourse): readonly CourseInstructor[] =>
    getCourse(state, options)?.instructors ?? none,
  getFlatLearningObjects: createSelector([getLearningObjects], flattenChildren),
};
