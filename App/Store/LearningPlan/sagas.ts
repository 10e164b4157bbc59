import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LearningPlanApi from 'App/Api/LearningPlanApi';
import { getRefusalReason } from 'App/Mappers/Course/enrolmentMappers';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';
import { Files } from 'App/Platform/Files';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { toFileUri } from 'App/Utils/Device/FileNames';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import { getHost, isSecureUrl } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { type Domains, requireOnlineMode, type SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { download } from '../core/transfer';
import * as Actions from './actions';
import { LearningPlanReducerSelectors } from './selectors';

const isOpen = ({ enterStatus }: LearningPlan) => enterStatus.status === EnterStatus.ENROLL;

function* readPlan(learningPlanId: string, session: SensitiveInfo): SagaGenerator<Actions.PlanChange> {
  const oldLp = yield* select(LearningPlanReducerSelectors.getLearningPlan, { learningPlanId });
  const cdn = yield* getCdnAccess(session);
  const newLp = yield* call(LearningPlanApi.getLearningPlan, session, { learningPlanId, cdn });
  const fields = isOpen(newLp)
    ? yield* call(LearningPlanApi.getCourseAdditionalEnrollmentFields, session, { learningPlanId })
    : undefined;
  yield* put(Actions.getLearningPlanSuccess(learningPlanId, newLp, fields));
  return { oldLp, newLp };
}

const getLearningPlanSagas = platformTask<ActionOf<typeof Actions.getLearningPlan>>({
  run: ({ payload }, session) => readPlan(payload.learningPlanId, session),
  failure: ({ payload }) => Actions.getLearningPlanFailure(payload.learningPlanId),
});

/** Answers with the plan as it is then. */
const enrollLearningPlanSagas = platformTask<ActionOf<typeof Actions.enrollToLp>>({
  *run({ payload }, session) {
    yield* requireOnlineMode();
    const { enrolled, errors } = yield* call(LearningPlanApi.enrollLp, session, payload);
    const change = yield* readPlan(payload.learningPlanId, session);
    // An answer that names nobody as enrolled is a refusal only if the plan is still as it was.
    if (!enrolled && isOpen(change.newLp)) throw new RefusedError(getRefusalReason(errors));
    return change;
  },
  failure: ({ payload }) => Actions.enrollToLpFailure(payload.learningPlanId),
  isRepeatable: true,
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
  taskRow({
    on: Actions.FETCH_LEARNING_PLAN_REQUEST,
    run: getLearningPlanSagas,
    latestBy: byPlan,
    cancelOn: Actions.RESET_LEARNING_PLAN_REDUCER,
    needsCdn: true,
  }),
  taskRow({
    on: Actions.ENROLL_LEARNING_PLAN_REQUEST,
    run: enrollLearningPlanSagas,
    latestBy: byPlan,
    cancelOn: Actions.RESET_LEARNING_PLAN_REDUCER,
    needsCdn: true,
  }),
  taskRow({ on: Actions.DOWNLOAD_LEARNING_PLAN_CERTIFICATE_REQUEST, run: downloadLearningPlanCertificateSagas }),
];
