import { call, select, type SagaGenerator } from 'typed-redux-saga';

import * as ChannelWidgetsApi from 'App/Api/ChannelWidgetsApi';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import {
  ALL_CHANNELS_FETCH_SIZE_GRID,
  ALL_CHANNELS_FETCH_SIZE_STREAM,
  FIRST_PAGE,
  ITEMS_FOR_ALL_CHANNELS,
} from 'App/Utils/Constants/sizes';
import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';

import { toChosenList } from '../Channels/choices';
import { getAllChannelsInitialFilter } from '../Channels/initialFilters';
import { fetchShown } from '../core/fetchShown';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { widgetTask } from '../core/widgetTask';
import { type AllChannels, allChannelsActions } from './actions';
import { AllChannelsReducerSelectors } from './selectors';

function* buildFilter(session: SensitiveInfo, onlyFollowedChannels: boolean): SagaGenerator<WidgetFilter> {
  const channels = onlyFollowedChannels ? undefined : yield* call(ChannelWidgetsApi.fetchChannelFilterOptions, session);
  return yield* select(getAllChannelsInitialFilter, channels);
}

const getAllChannelsFromWidgetSagas = widgetTask(allChannelsActions, function* ({ uidWidget, query, reason }, session) {
  const { onlyFollowedChannels, sort } = query;
  // Not `held`: a refresh and another sort keep the learner's place in the list too.
  const last = (yield* select(AllChannelsReducerSelectors.getEntry, uidWidget))?.data;
  const filter = query.filter ?? last?.filter ?? (yield* buildFilter(session, onlyFollowedChannels));
  const chosen = toChosenList(query.displayMode, filter);
  const isGrid = chosen.displayMode === DISPLAY_MODE.GRID;
  const pageSize = isGrid ? ALL_CHANNELS_FETCH_SIZE_GRID : ALL_CHANNELS_FETCH_SIZE_STREAM;
  const loadedPages = last && isDeepEqual(last.filter, filter) ? last.currentPage : 0;

  const fetchPage = function* (before?: AllChannels): SagaGenerator<AllChannels> {
    const isNextPage = before !== undefined || reason === 'more';
    // Everything that is loaded comes again as one large first page.
    const pages = isNextPage ? 1 : loadedPages || 1;
    const pagesBefore = before?.currentPage ?? (isNextPage ? loadedPages : 0);
    const page = yield* call(ChannelWidgetsApi.getAllChannelsFromWidget, session, {
      page: FIRST_PAGE + pagesBefore,
      pageSize: pages * pageSize,
      itemsPerChannel: isGrid ? 0 : ITEMS_FOR_ALL_CHANNELS,
      asOneList: isFilterActive(filter) || (onlyFollowedChannels && isGrid),
      onlyFollowedChannels,
      filter,
      sort,
    });
    const totalPageCount = isNextPage ? page.totalPageCount : Math.ceil(page.totalCount / pageSize);
    return { ...chosen, channels: page.items, currentPage: pagesBefore + pages, totalPageCount };
  };
  return yield* fetchShown(
    fetchPage,
    ({ channels, currentPage, totalPageCount }) => channels.length === 0 && currentPage < totalPageCount,
  );
});

export const allChannelsTaskRows = [getAllChannelsFromWidgetSagas];
