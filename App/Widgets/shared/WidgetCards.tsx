import type { ReactNode } from 'react';

import { GridLayout } from 'App/Pages/Layouts/GridLayout';
import type { GridLayoutModel } from 'App/Pages/Layouts/LayoutModels.types';
import { ListLayout } from 'App/Pages/Layouts/ListLayout';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';

import { CardsLoading } from './CardsLoading';
import type { WidgetSource } from './useWidgetData';
import { WidgetState } from './WidgetState';

interface WidgetCardsProps extends Omit<GridLayoutModel, 'cardsUUID' | 'renderEmptySlate'> {
  displayMode: string;
  /** What `useWidgetData` gives. */
  source: WidgetSource & { dataKey: string };
  /** In place of the general "nothing here". */
  empty?: ReactNode;
}

/** A widget's items as cards or as rows, or why there are none. */
export const WidgetCards = ({ displayMode, source, empty, cards, onPressCard, ...shared }: WidgetCardsProps) => {
  const { dataKey } = source;
  const renderEmptySlate = () => (
    <WidgetState source={source} isEmpty outline={<CardsLoading displayMode={displayMode} />} empty={empty} />
  );
  const model = { ...shared, renderEmptySlate };
  if (displayMode === DISPLAY_MODE.LIST)
    return <ListLayout {...model} listItems={cards} listItemsUUID={dataKey} onPressListItem={onPressCard} />;
  if (displayMode === DISPLAY_MODE.GRID)
    return <GridLayout {...model} cards={cards} cardsUUID={dataKey} onPressCard={onPressCard} />;
  return renderEmptySlate();
};
