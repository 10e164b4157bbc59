import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';

import type { GridLayoutModel, ListLayoutModel, StreamsLayoutModel } from './LayoutModels.types';

// Whether a layout may stay as it was drawn. The identifiers answer for nearly all cases before anything long is compared.

type Surroundings = Pick<GridLayoutModel, 'filterHeaderProps' | 'loadMoreData'>;

const haveSameSurroundings = (before: Surroundings, after: Surroundings): boolean =>
  isDeepEqual(before.filterHeaderProps, after.filterHeaderProps) &&
  isDeepEqual(before.loadMoreData, after.loadMoreData);

type Streams = Pick<StreamsLayoutModel, 'streamsUUID' | 'streams' | 'maxCardsToRenderForStream'> & Surroundings;

export const streamsLayoutViewModelAreEqual = (before: Streams, after: Streams): boolean =>
  before.streamsUUID === after.streamsUUID &&
  before.streams.length === after.streams.length &&
  before.maxCardsToRenderForStream === after.maxCardsToRenderForStream &&
  haveSameSurroundings(before, after) &&
  isDeepEqual(before.streams, after.streams);

type Grid = Pick<GridLayoutModel, 'cardsUUID' | 'cards'> & Surroundings;

export const gridLayoutViewModelAreEqual = (before: Grid, after: Grid): boolean =>
  before.cardsUUID === after.cardsUUID &&
  before.cards.length === after.cards.length &&
  haveSameSurroundings(before, after) &&
  isDeepEqual(before.cards, after.cards);

type List = Pick<ListLayoutModel, 'listItemsUUID' | 'listItems'> & Surroundings;

export const listLayoutViewModelAreEqual = (before: List, after: List): boolean =>
  before.listItemsUUID === after.listItemsUUID &&
  before.listItems.length === after.listItems.length &&
  haveSameSurroundings(before, after);
