import { call, put } from 'typed-redux-saga';

import { editCommentItem } from 'App/Api/CommentItemApi';
import * as QuestionsApi from 'App/Api/QuestionsApi';
import { CommentItemType } from 'App/Mappers/Comments/records';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const getAssignableChannelsSaga = platformTask<ActionOf<typeof Actions.getAssignableChannels>>({
  *run(_action, session) {
    yield* put(Actions.getAssignableChannelsSuccess(yield* call(QuestionsApi.getChannels, session, {})));
  },
  failure: Actions.getAssignableChannelsFailure,
});

const createQuestion = platformTask<ActionOf<typeof Actions.createAskTheExpertQuestion>>({
  *run({ payload }, session) {
    yield* call(QuestionsApi.createAskTheExpertQuestion, session, payload);
  },
  failure: Actions.createAskTheExpertQuestionFailure,
  skipNetworkError: true,
});

const editQuestionAskToExpertSagas = platformTask<ActionOf<typeof Actions.editQuestion>>({
  *run({ payload }, session) {
    yield* call(editCommentItem, session, { ...payload, type: CommentItemType.QUESTION });
  },
  failure: Actions.editQuestionFailure,
  skipNetworkError: true,
});

export const askTheExpertTaskRows = [
  taskRow({ on: Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST, run: getAssignableChannelsSaga }),
  taskRow({ on: Actions.CREATE_ASK_THE_EXPERT_QUESTION_REQUEST, run: createQuestion }),
  taskRow({ on: Actions.EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST, run: editQuestionAskToExpertSagas }),
];
