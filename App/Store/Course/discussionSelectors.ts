/*
 * Gives the discussion screens their threads and the learning objects that a question can be
 * about, both taken from the course's node in the state. Comments and questions are joined into
 * one list, comments first, and the learner's changes are then applied to it. The work is
 * memoized, so it is repeated only when one of its inputs has changed.
 */
import { createSelector } from '@reduxjs/toolkit';

import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';

import { applyChanges } from '../Comments/changes';
import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getNode = (state: RootState, courseId: string) => state.courseReducer[courseId];

/**
 * The flag decides and not the data, since two comments in the node may be a preview or all there
 * are.
 */
const getWholeComments = (state: RootState, courseId: string) => {
  const node = getNode(state, courseId);
  return node?.wholeLists.comments ? node.commentsData : undefined;
};

const getWholeQuestions = (state: RootState, courseId: string) => {
  const node = getNode(state, courseId);
  return node?.wholeLists.question ? node.questionsData : undefined;
};

/**
 * The full read can add a signature entry to the course's tree, so entries of that type are taken
 * out again here.
 */
const getAssignableObjects = createSelector(
  [(state: RootState, courseId: string) => getNode(state, courseId)?.course],
  (course) => flattenCourseTree(course).filter(({ type }) => type !== TYPE_E_SIGNATURE),
);

export const CourseDiscussionSelectors = {
  /** With the learner's newest changes. Nothing while the slice holds no more than the few of the course's own page. */
  getThreads: createSelector(
    [
      getWholeComments,
      getWholeQuestions,
      (state: RootState, courseId: string) => getNode(state, courseId)?.discussionChanges,
    ],
    (comments, questions, changes) =>
      (comments ?? questions) && applyChanges([...(comments ?? none), ...(questions ?? none)], changes ?? none),
  ),
  /** The learning objects that a question can be about. */
  getAssignableObjects,
  // Undefined while no object is chosen, and also when the chosen one is no longer in the course's
  // tree.
  getAssignedObject: (state: RootState, courseId: string) =>
    getAssignableObjects(state, courseId).find(({ loId }) => loId === getNode(state, courseId)?.assignedLoId),
};
