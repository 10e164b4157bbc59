import { all, call, delay, put, select, type SagaGenerator } from 'typed-redux-saga';

import type { Session } from 'App/Api/HttpClient';
import * as SearchApi from 'App/Api/SearchApi';
import type { SearchResultPage } from 'App/Mappers/Search/records';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import * as DbUpdate from 'App/Offline/Database/DbUpdate';
import { ALL_RESULTS_GROUP } from 'App/Utils/Constants/search';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { fetchShown } from '../core/fetchShown';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const TYPING_PAUSE_MS = 300;

interface PageQuery {
  criteria: string;
  group: number;
  fromIndex?: number | undefined;
}

function* fetchPage(session: Session, query: PageQuery): SagaGenerator<SearchResultPage> {
  const ecommerceEnabled = yield* select(AppConfigReducerSelectors.isEcommerceEnabled);
  return yield* fetchShown<SearchResultPage>(
    (before) => {
      const fromIndex = before?.nextIndex ?? query.fromIndex;
      return call(SearchApi.getResultSearch, session, { ...query, ecommerceEnabled, fromIndex });
    },
    ({ items, nextIndex }) => items.length === 0 && nextIndex !== undefined,
  );
}

const getLatestSearchSagas = platformTask<ActionOf<typeof Actions.getLatestSearchData>>({
  *run(_, learner) {
    const stored = yield* call(DbSelect.getLatestSearchByKey, learner);
    yield* put(Actions.getLatestSearchDataSuccess(stored?.latestSearch.toReversed() ?? []));
  },
});

const getSuggestionDataSagas = platformTask<ActionOf<typeof Actions.getSuggestionData>>({
  *run({ payload: { criteria } }, session) {
    yield* delay(TYPING_PAUSE_MS);
    const ecommerceEnabled = yield* select(AppConfigReducerSelectors.isEcommerceEnabled);
    const found = yield* call(SearchApi.getSuggestionsSearch, session, { criteria, ecommerceEnabled });
    yield* put(Actions.getSuggestionDataSuccess(found));
  },
  // One lost request must not cover what is being typed.
  skipNetworkError: true,
});

const getTabSearchSagas = platformTask<ActionOf<typeof Actions.getTab>>({
  *run({ payload: { criteria } }, session) {
    yield* call(DbUpdate.addLastSearch, { ...session, lastSearch: criteria });
    const { tabs, page } = yield* all({
      tabs: call(SearchApi.getTabResultSearch, session, { criteria }),
      page: call(fetchPage, session, { criteria, group: ALL_RESULTS_GROUP }),
    });
    yield* put(Actions.getTabSuccess(tabs));
    yield* put(Actions.getSearchDataSuccess(page));
  },
});

const getSearchDataSagas = platformTask<ActionOf<typeof Actions.getSearchData | typeof Actions.getMoreSearchData>>({
  *run({ payload }, session) {
    yield* put(Actions.getSearchDataSuccess(yield* call(fetchPage, session, payload)));
  },
});

/** Any of them ends the others, so that no answer comes under a text or a group that is gone. */
const cancelOn = [
  Actions.FETCH_LATEST_SEARCH_DATA_REQUEST,
  Actions.FETCH_SUGGESTION_DATA_REQUEST,
  Actions.FETCH_TABS_REQUEST,
  Actions.FETCH_SEARCH_DATA_REQUEST,
  Actions.FETCH_MORE_SEARCH_DATA_REQUEST,
  Actions.RESET_SEARCH_REDUCER,
];

export const searchTaskRows = [
  taskRow({ on: Actions.FETCH_LATEST_SEARCH_DATA_REQUEST, run: getLatestSearchSagas, cancelOn }),
  taskRow({ on: Actions.FETCH_SUGGESTION_DATA_REQUEST, run: getSuggestionDataSagas, cancelOn }),
  taskRow({ on: Actions.FETCH_TABS_REQUEST, run: getTabSearchSagas, cancelOn }),
  taskRow({
    on: [Actions.FETCH_SEARCH_DATA_REQUEST, Actions.FETCH_MORE_SEARCH_DATA_REQUEST],
    run: getSearchDataSagas,
    cancelOn,
  }),
];
