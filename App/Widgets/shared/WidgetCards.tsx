import type { ReactNode } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { GridLayout } from 'App/Pages/Layouts/GridLayout';
import type { GridLayoutModel } from 'App/Pages/Layouts/LayoutModels.types';
import { ListLayout } from 'App/Pages/Layouts/ListLayout';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { CardsLoading } from './CardsLoading';

interface WidgetCardsProps extends Omit<GridLayoutModel, 'cardsUUID' | 'renderEmptySlate'> {
  displayMode: string;
  /** What `useWidgetData` gives. */
  source: { status: LoadStatus; dataKey: string; tryAgain: () => void };
  /** In place of the general "nothing here". */
  empty?: ReactNode;
}

/** A widget's items as cards or as rows, or why there are none. */
export const WidgetCards = ({ displayMode, source, empty, cards, onPressCard, ...shared }: WidgetCardsProps) => {
  const { status, dataKey, tryAgain } = source;
  const renderEmptySlate = () => (
    <LoadState
      isInline
      isEmpty
      status={status}
      outline={<CardsLoading displayMode={displayMode} />}
      empty={empty}
      onTryAgain={tryAgain}
    />
  );
  const model = { ...shared, renderEmptySlate };
  if (displayMode === DISPLAY_MODE.LIST)
    return <ListLayout {...model} listItems={cards} listItemsUUID={dataKey} onPressListItem={onPressCard} />;
  if (displayMode === DISPLAY_MODE.GRID)
    return <GridLayout {...model} cards={cards} cardsUUID={dataKey} onPressCard={onPressCard} />;
  return renderEmptySlate();
};
