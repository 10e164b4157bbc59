import { Screen } from 'App/Navigation/Screens';

import { increase } from '../visits/client';
import { visit } from '../visits/visit';

const toAsset = (assetId: string) => ({ name: Screen.ASSET, params: { assetId } }) as const;

visit([
  {
    route: toAsset('3'),
    steps: [
      { send: ['Rate this content', () => increase('Rating'), 'Rate now'], to: 'PUT /share/v1/assets/:id/rating' },
    ],
    see: '3.5',
  },
  { route: toAsset('1'), steps: ['Options'], see: 'Download' },
  { route: toAsset('1'), steps: ['View all comments and questions'], see: '5 items', on: Screen.ASSET_COMMENTS },
  { route: toAsset('14'), steps: ['Related content', 'The barista’s handbook'], see: 'Open this asset' },
  { route: toAsset('12'), steps: ['Open this asset'], see: '1 of 12', on: Screen.INFORMAL_CONTENT_PLAYER },
  { route: toAsset('17'), see: 'Got it' },
]);
