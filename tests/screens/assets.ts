import { Screen } from 'App/Navigation/Screens';

import { visit } from '../visits/visit';

const toAsset = (assetId: string) => ({ name: Screen.ASSET, params: { assetId } }) as const;

visit([
  { route: toAsset('1'), steps: ['Options'], see: 'Download' },
  { route: toAsset('1'), steps: ['View all comments and questions'], see: '5 items', on: Screen.ASSET_COMMENTS },
  { route: toAsset('14'), steps: ['Related content', 'The barista’s handbook'], see: 'Open this asset' },
  { route: toAsset('12'), steps: ['Open this asset'], see: '1 of 12', on: Screen.INFORMAL_CONTENT_PLAYER },
  { route: toAsset('17'), see: 'Got it' },
]);
