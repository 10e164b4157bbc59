import type { RootState } from '../rootReducer';

interface Key {
  learningPlanId: string;
}

const getNode = (state: RootState, { learningPlanId }: Key) => state.learningPlanReducer[learningPlanId];

export const LearningPlanReducerSelectors = {
  getLearningPlan: (state: RootState, key: Key) => getNode(state, key)?.learningPlan,
  getSendingRequest: (state: RootState, key: Key) => getNode(state, key)?.sendingRequest ?? false,
  getAdditionalEnrollmentFields: (state: RootState, key: Key) => getNode(state, key)?.additionalEnrollmentFields,
};
