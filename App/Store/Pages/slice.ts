import type { Reducer } from '@reduxjs/toolkit';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import type { PageMark } from '../core/action';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

interface OpenPage {
  /** Those of its widgets that are under way. */
  requests: Record<PageMark['key'], PageMark['state']>;
  /** One has ended since the page was opened. */
  hasAnswer: boolean;
}

interface PagesState {
  /** The pages that are open, by `uidPage`. */
  pagesData: Record<string, OpenPage>;
}

const open = ({ pagesData }: PagesState, { uidPage }: { uidPage: string }): PagesState => ({
  pagesData: { ...pagesData, [uidPage]: { requests: {}, hasAnswer: false } },
});

const close = featureReducer<PagesState, ActionsOf<typeof Actions>>({ pagesData: {} }, (on) => {
  on(Actions.REMOVE_PAGE, ({ pagesData }, { payload }) => {
    delete pagesData[payload.uidPage];
  });
  on(CLEAN_UP_REDUCERS, () => ({ pagesData: {} }));
});

/** A page that is closed, or was never opened, has no record and is not counted. */
const count = (state: PagesState, mark: PageMark): PagesState => {
  const page = state.pagesData[mark.uidPage];
  if (!page) return state;
  const isOver = mark.state === 'over';
  const requests = { ...page.requests, [mark.key]: mark.state };
  if (isOver) delete requests[mark.key];
  const hasAnswer = page.hasAnswer || (isOver && mark.key in page.requests);
  return { pagesData: { ...state.pagesData, [mark.uidPage]: { requests, hasAnswer } } };
};

export const pagesReducer: Reducer<PagesState> = (state, action) => {
  // By hand: the first screen would wait for `featureReducer` to bind the cases of all slices.
  if (state && action.type === Actions.ADD_PAGE) return open(state, action.payload as { uidPage: string });
  const mark = action.pageMark as PageMark | undefined;
  return state && mark ? count(state, mark) : close(state, action);
};
