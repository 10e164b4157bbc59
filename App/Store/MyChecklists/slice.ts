import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry } from '../core/widgetEntries';
import * as Actions from './actions';

export interface MyChecklistsEntry {
  sendingRequest: boolean;
  filters?: Actions.ChecklistFilters | undefined;
  /** New with every answer: the key of the list that shows the checklists. */
  checklistUUID?: string;
  myChecklists?: Actions.MyChecklistItem[];
  totalCount?: number;
  currentPage?: number;
}

/** By `uidWidget`. */
export type MyChecklistsState = Record<string, MyChecklistsEntry>;

export const myChecklistsReducer = featureReducer<MyChecklistsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_CHECKLISTS_FROM_WIDGET_REQUEST, (state, { payload: { uidWidget, filters } }) => {
    state[uidWidget] = { ...(state[uidWidget] ?? { checklistUUID: generateUUID() }), filters, sendingRequest: true };
  });
  on(
    Actions.FETCH_MY_CHECKLISTS_FROM_WIDGET_SUCCESS,
    (state, { payload: { uidWidget, myChecklists, currentPage } }) => {
      const entry = state[uidWidget];
      if (!entry) return;
      entry.sendingRequest = false;
      entry.myChecklists =
        currentPage > 1 ? [...(entry.myChecklists ?? []), ...myChecklists.items] : myChecklists.items;
      entry.checklistUUID = generateUUID();
      entry.totalCount = myChecklists.totalCount;
      entry.currentPage = currentPage;
    },
  );
  on(Actions.FETCH_MY_CHECKLISTS_FROM_WIDGET_FAILURE, (state, { payload: { uidWidget } }) => {
    // The filters stay, so that the one that made the request fail can be changed.
    state[uidWidget] = { sendingRequest: false, filters: state[uidWidget]?.filters };
  });
  on(Actions.FETCH_MY_CHECKLISTS_FROM_WIDGET_CANCEL, dropWidgetEntry);
});
