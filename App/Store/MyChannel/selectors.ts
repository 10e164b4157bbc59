import { none } from '../core/none';
import type { RootState } from '../rootReducer';
import type { MyAssetItem } from './actions';

const getSlice = (state: RootState) => state.myChannelReducer;
const getWidgetSliceByIds = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];

export const MyChannelReducerSelectors = {
  getSlice,
  getWidgetSliceByIds,
  getMyChannel: (state: RootState, uidWidget: string): readonly MyAssetItem[] =>
    getWidgetSliceByIds(state, uidWidget)?.myChannel ?? none,
  getMyChannelUUID: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.myChannelUUID ?? '',
  getFilter: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.filter,
  getSort: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.sort,
  getSendingRequest: (state: RootState, uidWidget: string) =>
    getWidgetSliceByIds(state, uidWidget)?.sendingRequest ?? false,
};
