import { call } from 'typed-redux-saga';

import * as QuestionsApi from 'App/Api/QuestionsApi';
import { MentionType } from 'App/Mappers/Comments/records';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const getMentionableItemsSaga = platformTask<ActionOf<typeof Actions.getMentionableItems>>({
  *run({ payload }, session) {
    const { type } = payload;
    if (type === MentionType.User) return yield* call(QuestionsApi.getMentionableUsers, session, payload);
    if (type === MentionType.Asset) return yield* call(QuestionsApi.getMentionableAssets, session, payload);
    const channels = yield* call(QuestionsApi.getChannels, session, payload);
    return channels.map(({ key, value }) => ({ id: key, label: value, type }));
  },
  failure: Actions.getMentionableItemsFailure,
  // One lost request must not cover what is being written.
  skipNetworkError: true,
});

export const mentionsTaskRows = [
  taskRow({ on: Actions.FETCH_MENTIONABLE_ITEMS_REQUEST, run: getMentionableItemsSaga }),
];
