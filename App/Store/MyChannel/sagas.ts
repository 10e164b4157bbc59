import { call, put, select } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import { BuiltInPageId } from 'App/Navigation/Screens';
import { CHANNELS_FETCH_SIZE, FIRST_PAGE } from 'App/Utils/Constants/sizes';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { toChosenList } from '../Channels/choices';
import { getMyChannelInitialFilters } from '../Channels/initialFilters';
import { getAssetsInConverting } from '../Contribute/actions';
import { widgetTask } from '../core/widgetTask';
import { myChannelActions } from './actions';

const getMyChannelFromWidgetSagas = widgetTask(myChannelActions, function* ({ query }, session) {
  const { userUUID, displayMode, sort } = query;
  if (userUUID) {
    const { assets, userFullname } = yield* call(AssetApi.getUserAssets, session, { userUUID });
    return { displayMode, filter: {}, items: assets, userFullname };
  }
  const filter = query.filter ?? (yield* select(getMyChannelInitialFilters));
  const list = { page: FIRST_PAGE, pageSize: CHANNELS_FETCH_SIZE, filter, sort };
  const items = yield* call(AssetApi.getMyChannelFromWidget, session, list);
  if ((yield* select(AppConfigReducerSelectors.getSelectedPage)) === BuiltInPageId.MY_CHANNEL_PAGEID)
    yield* put(getAssetsInConverting());
  return { ...toChosenList(displayMode, filter), items };
});

export const myChannelTaskRows = [getMyChannelFromWidgetSagas];
