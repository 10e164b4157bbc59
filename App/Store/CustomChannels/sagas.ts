import { call, select } from 'typed-redux-saga';

import * as ChannelWidgetsApi from 'App/Api/ChannelWidgetsApi';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import { CHANNELS_FETCH_SIZE, FIRST_PAGE, ITEMS_FOR_CHANNEL } from 'App/Utils/Constants/sizes';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { hasErrorCode } from 'App/Utils/Errors/ErrorHelpers';

import { toChosenList } from '../Channels/choices';
import { getCustomChannelInitialFilters } from '../Channels/initialFilters';
import { widgetTask } from '../core/widgetTask';
import { customChannelsActions } from './actions';

const isUnavailable = (error: unknown) =>
  hasErrorCode(error, ErrorCodes.CHANNEL_NOT_FOUND_ERROR_CODE) ||
  hasErrorCode(error, ErrorCodes.NO_CHANNEL_VISIBILITY_ERROR_CODE);

const getCustomChannelsFromWidgetSagas = widgetTask(customChannelsActions, function* ({ query }, session) {
  const { customChannelIds, isLatestContent } = query;
  const [firstId] = customChannelIds;
  const channelId = customChannelIds.length === 1 ? firstId : undefined;
  const filter = query.filter ?? (yield* select(getCustomChannelInitialFilters, isLatestContent, firstId));
  const chosen = toChosenList(query.displayMode, filter);
  try {
    const sort =
      channelId !== undefined && !query.sort.direction
        ? yield* call(ChannelWidgetsApi.getChannelSorting, session, { channelId })
        : query.sort;
    const channels = yield* call(ChannelWidgetsApi.getCustomChannelsFromWidget, session, {
      customChannelIds,
      page: FIRST_PAGE,
      pageSize: CHANNELS_FETCH_SIZE,
      // One more than a row shows tells that it has to end in "see all".
      itemsPerChannel: chosen.displayMode === DISPLAY_MODE.GRID ? 0 : ITEMS_FOR_CHANNEL + 1,
      includeExternalContent: isLatestContent,
      filter,
      sort,
    });
    return { ...chosen, channels, sort };
  } catch (error) {
    if (channelId === undefined || !isUnavailable(error)) throw error;
    return { ...chosen, channels: [], sort: query.sort, isUnavailable: true };
  }
});

export const customChannelsTaskRows = [getCustomChannelsFromWidgetSagas];
