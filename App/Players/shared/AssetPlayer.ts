import type { InformalPlayerItem } from 'App/Navigation/RouteInputs';

import type { PlayerChrome } from './PlayerFrame';

/**
 * What the asset player gives the player of an asset, of photos or of a recording. Nothing here counts as progress.
 * Without a usable source a player shows `PlayerFailure` under its toolbar.
 */
export interface AssetPlayerProps extends PlayerChrome {
  item: InformalPlayerItem;
  /** The picture to begin with. */
  initialItemIndex: number;
}
