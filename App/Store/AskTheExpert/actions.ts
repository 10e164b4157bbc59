import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** A channel that a question can be put to. */
export interface ChannelSelectionItem {
  itemId: string;
  selected: boolean;
  title: string;
  subTitle: string;
}

export const getAssignableChannels = (callbacks?: ActionCallbacks<ChannelSelectionItem[]>) =>
  requestAction(Types.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST, {}, callbacks);
export const getAssignableChannelsSuccess = (assignableChannels: ChannelSelectionItem[]) =>
  storeAction(Types.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS, { assignableChannels });
/** Stores the whole list with the learner's choice. */
export const setAssignableChannel = getAssignableChannelsSuccess;
export const getAssignableChannelsFailure = () => storeAction(Types.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_FAILURE);
export const getAssignableChannelsCancel = () => storeAction(Types.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_CANCEL);

export const createAskTheExpertQuestion = (
  text: string,
  channelId: string,
  mentions: object[],
  callbacks?: ActionCallbacks,
) => requestAction(Types.CREATE_ASK_THE_EXPERT_QUESTION_REQUEST, { text, channelId, mentions }, callbacks);
export const createAskTheExpertQuestionSuccess = () => storeAction(Types.CREATE_ASK_THE_EXPERT_QUESTION_SUCCESS);
export const createAskTheExpertQuestionFailure = () => storeAction(Types.CREATE_ASK_THE_EXPERT_QUESTION_FAILURE);
export const createAskTheExpertQuestionCancel = () => storeAction(Types.CREATE_ASK_THE_EXPERT_QUESTION_CANCEL);

export const editQuestion = (
  questionId: string,
  text: string,
  mentions: object[],
  callbacks?: ActionCallbacks<object>,
) => requestAction(Types.EDIT_QUESTION_FROM_ASK_TO_EXPERT_REQUEST, { questionId, text, mentions }, callbacks);
export const editQuestionFailure = () => storeAction(Types.EDIT_QUESTION_FROM_ASK_TO_EXPERT_FAILURE);
