import type { ChipData } from 'App/Mappers/Channels/chips';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface AskTheExpertState {
  channelSelectionData: ChipData[];
}

const initialState: AskTheExpertState = { channelSelectionData: [] };

export const askTheExpertReducer = featureReducer<AskTheExpertState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_SUCCESS, (_state, { payload }) => ({
    channelSelectionData: payload.assignableChannels,
  }));
  on([Actions.ASK_THE_EXPERT_ASSIGNABLE_CHANNELS_REQUEST, CLEAN_UP_REDUCERS], () => initialState);
});
