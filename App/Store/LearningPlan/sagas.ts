import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const learningPlanTaskRows = [
  taskRow({
    on: [Actions.FETCH_LEARNING_PLAN_REQUEST, Actions.ENROLL_LEARNING_PLAN_SUCCESS],
    run: notBuiltYet<typeof Actions.getLearningPlan | typeof Actions.enrollToLpSuccess>(({ learningPlanId }) =>
      Actions.getLearningPlanFailure(learningPlanId),
    ),
    needsCdn: true,
  }),
  taskRow({
    on: Actions.ENROLL_LEARNING_PLAN_REQUEST,
    run: notBuiltYet<typeof Actions.enrollToLp>(({ learningPlanId }) => Actions.enrollToLpFailure(learningPlanId)),
  }),
  taskRow({
    on: Actions.HIDE_LEARNING_PLAN_REQUEST,
    run: notBuiltYet<typeof Actions.hideLearningPlanRequest>(Actions.hideLearningPlanFailure),
  }),
  taskRow({
    on: Actions.UNHIDE_LEARNING_PLAN_REQUEST,
    run: notBuiltYet<typeof Actions.unhideLearningPlanRequest>(Actions.unhideLearningPlanFailure),
  }),
  taskRow({
    on: Actions.DOWNLOAD_LEARNING_PLAN_CERTIFICATE_REQUEST,
    run: notBuiltYet<typeof Actions.downloadLearningPlanCertificate>(Actions.downloadLearningPlanCertificateFailure),
  }),
];
