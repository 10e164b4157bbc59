import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const searchTaskRows = [
  taskRow({
    on: Actions.FETCH_TABS_REQUEST,
    run: notBuiltYet<typeof Actions.getTab>(Actions.getTabFailure),
    cancelOn: Actions.FETCH_TABS_CANCEL,
  }),
  taskRow({
    on: Actions.FETCH_TABS_SUCCESS,
    run: notBuiltYet<typeof Actions.getTabSuccess>(Actions.getSearchDataFailure),
  }),
  taskRow({
    on: Actions.FETCH_SEARCH_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.getSearchData>(Actions.getSearchDataFailure),
  }),
  taskRow({
    on: Actions.FETCH_SUGGESTION_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.getSuggestionData>(Actions.getSuggestionDataFailure),
    cancelOn: Actions.FETCH_SUGGESTION_DATA_CANCEL,
  }),
  taskRow({
    on: Actions.FETCH_MORE_SEARCH_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.getMoreSearchData>(Actions.getMoreSearchDataFailure),
    cancelOn: Actions.FETCH_MORE_SEARCH_DATA_REQUEST,
  }),
  taskRow({
    on: Actions.FETCH_LATEST_SEARCH_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.getLatestSearchData>(Actions.getLatestSearchDataFailure),
  }),
  taskRow({
    on: Actions.UPDATE_LATEST_SEARCH_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.updateLatestSearchData>(Actions.updateLatestSearchDataFailure),
  }),
];
