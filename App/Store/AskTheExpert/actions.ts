import type { ChipData } from 'App/Mappers/Channels/chips';
import type { MentionText } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';

export const ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST = 'ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST';
export const ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS = 'ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS';
export const CREATE_ASK_THE_EXPERT_QUESTION_REQUEST = 'CREATE_ASK_THE_EXPERT_QUESTION_REQUEST';
export const EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST = 'EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST';

/** The channels that a question can be put to. */
export const getAssignableChannels = (callbacks?: ActionCallbacks) =>
  requestAction(ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST, {}, callbacks);
export const getAssignableChannelsSuccess = (assignableChannels: ChipData[]) =>
  storeAction(ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS, { assignableChannels });
export const getAssignableChannelsFailure = () => storeAction('ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_FAILURE');

export const createAskTheExpertQuestion = (
  question: MentionText & { channelId?: string },
  callbacks?: ActionCallbacks,
) => requestAction(CREATE_ASK_THE_EXPERT_QUESTION_REQUEST, question, callbacks);
export const createAskTheExpertQuestionFailure = () => storeAction('CREATE_ASK_THE_EXPERT_QUESTION_FAILURE');

export const editQuestion = (question: MentionText & { id: string }, callbacks?: ActionCallbacks) =>
  requestAction(EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST, question, callbacks);
export const editQuestionFailure = () => storeAction('EDIT_QUESTION_FROM_ASK_TO_EXPERT_FAILURE');
