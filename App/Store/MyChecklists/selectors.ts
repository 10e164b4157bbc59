import { createSelector } from '@reduxjs/toolkit';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';
import type { MyChecklistItem } from './actions';

const getSlice = (state: RootState) => state.myChecklistsReducer;
const getEntry = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];

export const MyChecklistsReducerSelectors = {
  getSlice,
  getChecklistUUID: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.checklistUUID ?? '',

  // Each of these gives a record that the widget takes in among its properties.
  isLoading: createSelector(
    [(state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? false],
    (isLoading) => ({ isLoading }),
  ),
  getMyChecklists: createSelector(
    [
      (state: RootState, uidWidget: string): readonly MyChecklistItem[] =>
        getEntry(state, uidWidget)?.myChecklists ?? none,
    ],
    (myChecklists) => ({ myChecklists }),
  ),
  getTotalCountOfMyChecklists: createSelector(
    [(state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.totalCount ?? 0],
    (totalCount) => ({ totalCount }),
  ),
};
