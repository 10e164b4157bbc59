import type { DownloadedAsset } from 'App/Mappers/Download/records';
import { Screen } from 'App/Navigation/Screens';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { removeInformalContent } from 'App/Store/Download/actions';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { getOfflineInformalContent } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';
import { offlineInFormalTypeCheckBoxFilter } from 'App/Utils/Filters/OptionalFilters';

import type { WidgetProps } from '../shared/Widget.types';
import { DownloadGrid, type DownloadKind } from './DownloadGrid';

const assets: DownloadKind<DownloadedAsset> = {
  read: getOfflineInformalContent,
  selectItems: SessionReducerSelectors.getOfflineInformalContent,
  selectKey: SessionReducerSelectors.getOfflineInformalContentUUID,
  countArrived: DownloadReducerSelectors.countAssets,
  getFacts: ({ id, title, type }) => ({ id, name: title, choice: String(type) }),
  getFilter: offlineInFormalTypeCheckBoxFilter,
  remove: ({ id, name }, callbacks) => removeInformalContent(id, name, callbacks),
};

/** The assets that the learner has on the device. */
export const OfflineInformalContentWidget = ({ navigation, uidPage }: WidgetProps<'offlineinformalontentpage'>) => {
  const open = (item: CardItem) => {
    if (item._type === CardType.ASSET) navigation.push(Screen.ASSET, { assetId: item.id });
  };
  return <DownloadGrid kind={assets} uidPage={uidPage} onPressCard={open} />;
};
