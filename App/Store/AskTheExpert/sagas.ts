import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const askTheExpertTaskRows = [
  taskRow({
    on: Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST,
    run: notBuiltYet<typeof Actions.getAssignableChannels>(Actions.getAssignableChannelsFailure),
  }),
  taskRow({
    on: Actions.CREATE_ASK_THE_EXPERT_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.createAskTheExpertQuestion>(Actions.createAskTheExpertQuestionFailure),
  }),
  taskRow({
    on: Actions.EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST,
    run: notBuiltYet<typeof Actions.editQuestion>(Actions.editQuestionFailure),
  }),
];
