import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface AskTheExpertState {
  channelSelectionData: Actions.ChannelSelectionItem[];
  sendingRequest: boolean;
}

const initialState: AskTheExpertState = { channelSelectionData: [], sendingRequest: false };

export const askTheExpertReducer = featureReducer<AskTheExpertState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on([Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST, Actions.CREATE_ASK_THE_EXPERT_QUESTION_REQUEST], (state) => {
    state.sendingRequest = true;
  });
  on(Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS, (_state, { payload }) => ({
    channelSelectionData: payload.assignableChannels,
    sendingRequest: false,
  }));
  on(
    [
      Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_FAILURE,
      Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_CANCEL,
      Actions.CREATE_ASK_THE_EXPERT_QUESTION_FAILURE,
      Actions.CREATE_ASK_THE_EXPERT_QUESTION_CANCEL,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );
  on([Actions.CREATE_ASK_THE_EXPERT_QUESTION_SUCCESS, CLEAN_UP_REDUCERS], () => initialState);
});
