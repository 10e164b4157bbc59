import { call, put, select } from 'typed-redux-saga';

import * as LearningPlanApi from 'App/Api/LearningPlanApi';
import { getRefusalReason } from 'App/Mappers/Course/enrolmentMappers';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import { Files } from 'App/Platform/Files';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { toFileUri } from 'App/Utils/Device/FileNames';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import { getHost, isSecureUrl } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { type Domains, requireOnlineMode } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { download } from '../core/transfer';
import * as Actions from './actions';
import { LearningPlanReducerSelectors } from './selectors';

type PlanRead = ActionOf<typeof Actions.getLearningPlan | typeof Actions.enrollToLpSuccess>;

const getLearningPlanSagas = platformTask<PlanRead>({
  *run(action, session) {
    const { learningPlanId } = action.payload;
    const oldLp = yield* select(LearningPlanReducerSelectors.getLearningPlan, { learningPlanId });
    const cdn = yield* getCdnAccess(session);
    const newLp = yield* call(LearningPlanApi.getLearningPlan, session, { learningPlanId, cdn });
    const canEnroll = newLp.enterStatus.status === EnterStatus.ENROLL;
    const fields = canEnroll
      ? yield* call(LearningPlanApi.getCourseAdditionalEnrollmentFields, session, { learningPlanId })
      : undefined;
    yield* put(Actions.getLearningPlanSuccess(learningPlanId, newLp, fields));

    // An answer that names nobody as enrolled is a refusal only if the plan is still as it was.
    const answer = action.type === Actions.ENROLL_LEARNING_PLAN_SUCCESS && action.payload.enrollLearningPlanResponse;
    if (canEnroll && answer && !answer.enrolled) throw new RefusedError(getRefusalReason(answer.errors));
    return { oldLp, newLp };
  },
  failure: ({ payload }) => Actions.getLearningPlanFailure(payload.learningPlanId),
});

/** Ends with a new read of the plan, which calls the caller's `onSuccess`. */
const enrollLearningPlanSagas = platformStep<ActionOf<typeof Actions.enrollToLp>>({
  *run({ payload, callbacks }, session) {
    yield* requireOnlineMode();
    const response = yield* call(LearningPlanApi.enrollLp, session, payload);
    yield* call(getLearningPlanSagas, Actions.enrollToLpSuccess(response, payload.learningPlanId, callbacks));
  },
  failure: ({ payload }) => Actions.enrollToLpFailure(payload.learningPlanId),
});

const isOnPlatform = (url: string, { aliasDomain, originalDomain }: Domains) =>
  isSecureUrl(url) && [aliasDomain, originalDomain].map(getHost).includes(getHost(url));

const downloadLearningPlanCertificateSagas = platformTask<ActionOf<typeof Actions.downloadLearningPlanCertificate>>({
  run: ({ payload: { url } }, session) =>
    download({
      url,
      uri: toFileUri(Files.cacheFolder, 'Certificates', `${generateUUID()}.pdf`),
      accessToken: isOnPlatform(url, session) ? session.accessToken : undefined,
    }),
});

const byPlan = ({ payload }: { payload: { learningPlanId: string } }) => payload.learningPlanId;

export const learningPlanTaskRows = [
  taskRow<PlanRead>({
    on: Actions.FETCH_LEARNING_PLAN_REQUEST,
    run: getLearningPlanSagas,
    latestBy: byPlan,
    cancelOn: Actions.RESET_LEARNING_PLAN_REDUCER,
    needsCdn: true,
  }),
  taskRow<ActionOf<typeof Actions.enrollToLp>>({
    on: Actions.ENROLL_LEARNING_PLAN_REQUEST,
    run: enrollLearningPlanSagas,
    latestBy: byPlan,
    cancelOn: Actions.RESET_LEARNING_PLAN_REDUCER,
    needsCdn: true,
  }),
  taskRow({ on: Actions.DOWNLOAD_LEARNING_PLAN_CERTIFICATE_REQUEST, run: downloadLearningPlanCertificateSagas }),
];
