import type { ReactNode } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import type { HeaderButton, StreamData, StreamsLayoutModel } from 'App/Pages/Layouts/LayoutModels.types';
import { FollowStreamsLayout, StreamsLayout } from 'App/Pages/Layouts/StreamsLayout';
import { DISPLAY_MODE, type DisplayMode } from 'App/Utils/Constants/pages';
import { ITEMS_FOR_CHANNEL } from 'App/Utils/Constants/sizes';

import { CardsLoading } from '../CardsLoading';
import type { WidgetSource } from '../useWidgetData';
import { WidgetCards } from '../WidgetCards';
import { WidgetState } from '../WidgetState';

interface ChannelsViewProps extends Pick<StreamsLayoutModel, 'loadMoreData' | 'onEndReached' | 'onPressCard'> {
  source: WidgetSource & { data: object | undefined; dataKey: string };
  /** It shows `cards`; otherwise `streams`. */
  isGrid: boolean;
  cards: readonly CardData[];
  streams: readonly StreamData[];
  isFollowable?: boolean;
  filterHeader: HeaderButton | undefined;
  /** In place of the general "nothing here". */
  empty?: ReactNode;
}

/** Widgets of channels know these two modes, and ask for nothing in any other. */
export const canShowChannels = (displayMode: DisplayMode): boolean =>
  displayMode === DISPLAY_MODE.GRID || displayMode === DISPLAY_MODE.STREAM;

/** What a widget of channels holds, as a grid or as rows, or why there is nothing. */
export const ChannelsView = ({
  source,
  isGrid,
  cards,
  streams,
  isFollowable,
  filterHeader,
  empty,
  ...list
}: ChannelsViewProps) => {
  if (isGrid) {
    const filterHeaderProps = { items: source.data && cards.length, filterHeader };
    return (
      <WidgetCards
        {...list}
        displayMode={DISPLAY_MODE.GRID}
        source={source}
        cards={cards}
        empty={empty}
        filterHeaderProps={filterHeaderProps}
      />
    );
  }
  const Layout = isFollowable ? FollowStreamsLayout : StreamsLayout;
  return (
    <Layout
      {...list}
      streams={streams}
      streamsUUID={source.dataKey}
      maxCardsToRenderForStream={ITEMS_FOR_CHANNEL}
      filterHeaderProps={filterHeader && { filterHeader }}
      renderEmptySlate={() => (
        <WidgetState source={source} isEmpty outline={<CardsLoading displayMode={DISPLAY_MODE.GRID} />} empty={empty} />
      )}
    />
  );
};

/** For a widget that has nothing to ask for. */
export const NoChannels = ({ empty }: { empty?: ReactNode }) => (
  <LoadState isInline isEmpty status="ready" empty={empty} onTryAgain={undefined} />
);
