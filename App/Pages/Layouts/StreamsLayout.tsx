import { memo, useCallback } from 'react';
import type { ComponentType, ReactElement } from 'react';

import { useSteady } from 'App/Pages/Cards/useSteady';

import { FollowedStream } from './FollowedStream';
import { LayoutColumn } from './LayoutColumn';
import type { StreamData, StreamsLayoutModel } from './LayoutModels.types';
import { LoadMoreFooter } from './LoadMoreFooter';
import { RowList } from './RowList';
import { Stream } from './Stream';
import type { StreamProps } from './Stream';
import type { LayoutParams } from './layoutParams';
import { streamsLayoutViewModelAreEqual } from './layoutModelEquality';
import { useLayoutParams } from './useLayoutParams';

type ListedProps = Omit<StreamsLayoutModel, 'filterHeaderProps' | 'renderEmptySlate'>;
type DrawStream = (stream: StreamData, shared: Omit<StreamProps, 'streamId' | 'header' | 'cards' | 'onPressSeeAll'>) => ReactElement;

const getKey = ({ id }: StreamData) => id;

const makeStreams = (getHeight: (params: LayoutParams) => number, draw: DrawStream): ComponentType<ListedProps> =>
  memo(({ streams, maxCardsToRenderForStream, loadMoreData, onPressCard, onEndReached, onEndReachedThreshold }: ListedProps) => {
    const layoutParams = useLayoutParams();
    const drawStream = useCallback(
      (stream: StreamData, isPlaceholder = false) => draw(stream, { maxCardsToRender: maxCardsToRenderForStream, onPressCard, layoutParams, isPlaceholder }),
      [maxCardsToRenderForStream, onPressCard, layoutParams],
    );
    const renderItem = useCallback((stream: StreamData) => drawStream(stream), [drawStream]);
    const renderPlaceholder = useCallback((stream: StreamData) => drawStream(stream, true), [drawStream]);
    return (
      <RowList
        data={streams}
        keyExtractor={getKey}
        renderItem={renderItem}
        renderPlaceholder={renderPlaceholder}
        rowHeight={getHeight(layoutParams)}
        rowGap={layoutParams.streams.separator.height}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        footer={loadMoreData ? <LoadMoreFooter {...loadMoreData} /> : undefined}
      />
    );
  }, streamsLayoutViewModelAreEqual);

const Streams = makeStreams(
  ({ streams }) => streams.defaultStreamParams.height,
  ({ id, header, cards, onPressSeeAll }, shared) => <Stream key={id} streamId={id} header={header} cards={cards} onPressSeeAll={onPressSeeAll} {...shared} />,
);

const FollowedStreams = makeStreams(
  ({ streams }) => streams.followStreamParams.height,
  ({ id, header, cards, icon, followedStatus, notification, disabled, onPressSeeAll, onPressFollow, onPressUnfollowing }, shared) => (
    <FollowedStream
      key={id}
      streamId={id}
      header={header}
      cards={cards}
      icon={icon}
      followedStatus={followedStatus}
      notification={notification}
      disabled={disabled}
      onPressSeeAll={onPressSeeAll}
      onPressFollow={() => onPressFollow?.(id, header.title)}
      onPressUnfollowing={() => onPressUnfollowing?.(id, header.title)}
      {...shared}
    />
  ),
);

const makeLayout =
  (List: ComponentType<ListedProps>, hasCategories: boolean): ComponentType<StreamsLayoutModel> =>
  ({ filterHeaderProps, renderEmptySlate, onPressCard, onEndReached, ...listed }) => {
    const press = useSteady(onPressCard);
    const reachEnd = useSteady(onEndReached);
    // Streams aren't counted: only the buttons of the header are theirs.
    const header = filterHeaderProps && { filterHeader: filterHeaderProps.filterHeader, categoriesHeader: hasCategories ? filterHeaderProps.categoriesHeader : undefined };
    return (
      <LayoutColumn filterHeaderProps={header}>
        {listed.streams.length > 0 ? <List {...listed} onPressCard={press} onEndReached={reachEnd} /> : renderEmptySlate()}
      </LayoutColumn>
    );
  };

/** Titled rows of cards below one another. */
export const StreamsLayout = makeLayout(Streams, true);
/** The same for channels that the learner can follow. */
export const FollowStreamsLayout = makeLayout(FollowedStreams, false);
