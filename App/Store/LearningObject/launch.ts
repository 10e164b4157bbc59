import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoApi from 'App/Api/LoApi';
import type { EmbeddableLo } from 'App/Mappers/LearningObject/records';
import { toStoredUri } from 'App/Offline/Database/DbMappers';
import { Files } from 'App/Platform/Files';
import { isSecureUrl } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { updateCourse } from '../Course/actions';
import * as Actions from './actions';
import { LOReducerSelectors } from './selectors';

type LaunchRead = ActionOf<typeof Actions.fetchLaunchParams>;

export const getLaunchParamsSagas = (action: LaunchRead) =>
  platformTask<LaunchRead>({
    *run({ payload: { loId } }, session) {
      const cdn = yield* getCdnAccess(session);
      yield* put(Actions.fetchLaunchParamsSuccess(loId, yield* call(LoApi.getLaunchParams, session, { loId, cdn })));
    },
    failure: ({ payload }) => Actions.fetchLaunchParamsFailure(payload.loId),
    skipNetworkError: action.payload.isRefresh,
  })(action);

/** The platform's SCORM player knows the learner by the token, which must not travel unencrypted. */
const fixedAuthToken = (lo: EmbeddableLo, accessToken: string): EmbeddableLo =>
  lo.url && isSecureUrl(lo.url)
    ? { ...lo, url: lo.url.replace(/auth_code=\w*/g, () => `auth_code=${encodeURIComponent(accessToken)}`) }
    : lo;

export const getEmbeddableSagas = platformTask<ActionOf<typeof Actions.fetchEmbeddableLo>>({
  *run({ payload }, session) {
    const lo = yield* call(LoApi.getEmbeddableLo, session, payload);
    yield* put(Actions.fetchEmbeddableSuccess(payload.isScorm ? fixedAuthToken(lo, session.accessToken) : lo));
  },
});

function* readHtml(session: SensitiveInfo, loId: string): SagaGenerator<string> {
  const items = yield* select(LOReducerSelectors.getItems);
  const storedPage = items.find(({ id }) => id === loId)?.currentResourceItem?.metadata.fileUrl;
  if (storedPage) return yield* call(Files.readText, toStoredUri(storedPage));
  return yield* call(LoApi.getHtml, session, { loId });
}

export const getHtmlUrlSagas = platformTask<ActionOf<typeof Actions.getHtml>>({
  *run({ payload: { courseId, loId } }, session) {
    yield* put(Actions.getHtmlSuccess(yield* readHtml(session, loId)));
    // Opening a page completes it.
    yield* put(updateCourse(courseId));
  },
});
