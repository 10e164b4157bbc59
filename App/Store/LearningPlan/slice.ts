import type { AdditionalEnrollmentFields } from 'App/Mappers/Course/records';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

interface LearningPlanNode {
  learningPlan?: LearningPlan;
  /** The questions asked on enrolment. */
  additionalEnrollmentFields?: AdditionalEnrollmentFields | undefined;
  sendingRequest: boolean;
}

/** By learning-plan id. */
type LearningPlanState = Record<string, LearningPlanNode>;

export const learningPlanReducer = featureReducer<LearningPlanState, ActionsOf<typeof Actions>>({}, (on) => {
  // A successful enrolment leaves the spinner on: the new read of the plan ends it.
  on([Actions.FETCH_LEARNING_PLAN_REQUEST, Actions.ENROLL_LEARNING_PLAN_REQUEST], (state, { payload }) => {
    state[payload.learningPlanId] = { ...state[payload.learningPlanId], sendingRequest: true };
  });
  on(
    Actions.FETCH_LEARNING_PLAN_SUCCESS,
    (state, { payload: { learningPlanId, learningPlan, additionalEnrollmentFields } }) => {
      state[learningPlanId] = { learningPlan, additionalEnrollmentFields, sendingRequest: false };
    },
  );
  on([Actions.FETCH_LEARNING_PLAN_FAILURE, Actions.ENROLL_LEARNING_PLAN_FAILURE], (state, { payload }) => {
    state[payload.learningPlanId] = { ...state[payload.learningPlanId], sendingRequest: false };
  });
  on(Actions.RESET_LEARNING_PLAN_REDUCER, (state, { payload }) => {
    delete state[payload.learningPlanId];
  });
  on(CLEAN_UP_REDUCERS, () => ({}));
});
