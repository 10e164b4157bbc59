import { call, put, select } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import { fetchAnswersOfThreads } from 'App/Api/CommentItemApi';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { sendChange } from '../Comments/sendChange';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';

const getCommentsSagas = platformTask<ActionOf<typeof Actions.getComments>>({
  *run({ payload: { assetId, ...choice } }, session) {
    if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
    const mentionsEnabled = yield* select(SessionReducerSelectors.areMentionsEnabled);
    const query = { ...choice, id: assetId, mentionsEnabled };
    if (yield* select(SessionReducerSelectors.areSubanswersEnabled)) {
      const { count, items: threads } = yield* call(
        AssetApi.fetchAssetQuestionsAndCommentsWithoutAnswers,
        session,
        query,
      );
      const items = yield* call(fetchAnswersOfThreads, session, { threads, mentionsEnabled });
      yield* put(Actions.getCommentsSuccess({ count, items }, assetId));
    } else {
      const commentsData = yield* call(AssetApi.fetchAssetQuestionsAndComments, session, query);
      yield* put(Actions.getCommentsSuccess(commentsData, assetId));
    }
  },
  skipNetworkError: true,
});

const changeCommentsSagas = platformTask<ActionOf<typeof Actions.changeComments>>({
  *run({ payload: { assetId, change } }, session) {
    if (change.kind === 'add')
      yield* call(AssetApi.createAssetCommentOrQuestion, session, { ...change.item, id: assetId });
    else yield* call(sendChange, session, change);
  },
  failure: ({ payload }) => Actions.changeCommentsFailure(payload.assetId, payload.change.id),
  skipNetworkError: true,
});

export const assetCommentRows = [
  taskRow({
    on: Actions.FETCH_COMMENTS_REQUEST,
    run: getCommentsSagas,
    latestBy: ({ payload }) => payload.assetId,
    cancelOn: Actions.FETCH_COMMENTS_CANCEL,
  }),
  taskRow({ on: Actions.CHANGE_COMMENTS_REQUEST, run: changeCommentsSagas, mode: 'every' }),
];
