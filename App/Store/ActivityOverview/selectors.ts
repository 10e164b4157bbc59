import type { RootState } from '../rootReducer';

const getEntry = (state: RootState, uidWidget: string) => state.activityOverviewReducer[uidWidget];

export const ActivityOverviewReducerSelectors = {
  isSendingRequest: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? false,
  isInvitationsChannelEnabled: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.invitationsChannelEnabled ?? false,
  getData: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.data,
};
