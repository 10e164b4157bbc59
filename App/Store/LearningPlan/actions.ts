import type { AdditionalEnrollmentFields, EnrollmentAnswers } from 'App/Mappers/Course/records';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** The plan before and after a read. */
export interface PlanChange {
  oldLp: LearningPlan | undefined;
  newLp: LearningPlan;
}

type PlanCallbacks = ActionCallbacks<PlanChange>;

export const getLearningPlan = (learningPlanId: string, callbacks?: PlanCallbacks) =>
  requestAction(Types.FETCH_LEARNING_PLAN_REQUEST, { learningPlanId }, callbacks);
export const getLearningPlanSuccess = (
  learningPlanId: string,
  learningPlan: LearningPlan,
  additionalEnrollmentFields?: AdditionalEnrollmentFields,
) => storeAction(Types.FETCH_LEARNING_PLAN_SUCCESS, { learningPlanId, learningPlan, additionalEnrollmentFields });
export const getLearningPlanFailure = (learningPlanId: string) =>
  storeAction(Types.FETCH_LEARNING_PLAN_FAILURE, { learningPlanId });
export const resetLearningPlanReducer = (learningPlanId: string) =>
  storeAction(Types.RESET_LEARNING_PLAN_REDUCER, { learningPlanId });

export const enrollToLp = (learningPlanId: string, callbacks?: PlanCallbacks, enrollmentFields?: EnrollmentAnswers) =>
  requestAction(Types.ENROLL_LEARNING_PLAN_REQUEST, { learningPlanId, enrollmentFields }, callbacks);
export const enrollToLpFailure = (learningPlanId: string) =>
  storeAction(Types.ENROLL_LEARNING_PLAN_FAILURE, { learningPlanId });

/** `onSuccess` receives the address of the file on the device. */
export const downloadLearningPlanCertificate = (url: string, callbacks?: ActionCallbacks<string>) =>
  requestAction(Types.DOWNLOAD_LEARNING_PLAN_CERTIFICATE_REQUEST, { url }, callbacks);
