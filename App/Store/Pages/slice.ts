import type { Reducer } from '@reduxjs/toolkit';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import type { PageMark } from '../core/action';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface PagesState {
  /** By `uidPage`: the pages that are open, each with its widgets' requests that are under way. */
  pagesData: Record<string, Record<PageMark['key'], PageMark['state']>>;
}

const openAndClose = featureReducer<PagesState, ActionsOf<typeof Actions>>({ pagesData: {} }, (on) => {
  on(Actions.ADD_PAGE, ({ pagesData }, { payload }) => {
    pagesData[payload.uidPage] = {};
  });
  on(Actions.REMOVE_PAGE, ({ pagesData }, { payload }) => {
    delete pagesData[payload.uidPage];
  });
  on(CLEAN_UP_REDUCERS, () => ({ pagesData: {} }));
});

/** A page that is closed, or was never opened, has no record and is not counted. */
const count = (state: PagesState, mark: PageMark): PagesState => {
  const page = state.pagesData[mark.uidPage];
  if (!page) return state;
  const requests = { ...page, [mark.key]: mark.state };
  if (mark.state === 'over') delete requests[mark.key];
  return { pagesData: { ...state.pagesData, [mark.uidPage]: requests } };
};

export const pagesReducer: Reducer<PagesState> = (state, action) => {
  const mark = action.pageMark as PageMark | undefined;
  return state && mark ? count(state, mark) : openAndClose(state, action);
};
