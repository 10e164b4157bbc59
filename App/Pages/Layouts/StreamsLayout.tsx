import { memo, useCallback } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';

import { FollowedStream } from './FollowedStream';
import { LayoutColumn } from './LayoutColumn';
import { streamsLayoutViewModelAreEqual } from './layoutModelEquality';
import type { StreamData, StreamsLayoutModel } from './LayoutModels.types';
import { LoadMoreFooter } from './LoadMoreFooter';
import { RowList } from './RowList';
import { Stream } from './Stream';
import { useLayoutParams } from './useLayoutParams';

interface Kind {
  /** Of channels that the learner can follow. */
  isFollowable: boolean;
}

const getKey = ({ id }: StreamData) => id;

const Streams = memo(
  ({
    isFollowable,
    streams,
    maxCardsToRenderForStream,
    loadMoreData,
    onPressCard,
    onEndReached,
  }: Omit<StreamsLayoutModel, 'filterHeaderProps' | 'renderEmptySlate'> & Kind) => {
    const layoutParams = useLayoutParams();
    const { followStreamParams, defaultStreamParams, separator } = layoutParams.streams;
    const draw = useCallback(
      (stream: StreamData, isPlaceholder: boolean) => {
        const AnyStream = isFollowable ? FollowedStream : Stream;
        const shared = { maxCardsToRender: maxCardsToRenderForStream, onPressCard, layoutParams, isPlaceholder };
        return <AnyStream key={stream.id} stream={stream} {...shared} />;
      },
      [isFollowable, maxCardsToRenderForStream, onPressCard, layoutParams],
    );
    const renderItem = useCallback((stream: StreamData) => draw(stream, false), [draw]);
    const renderPlaceholder = useCallback((stream: StreamData) => draw(stream, true), [draw]);
    return (
      <RowList
        data={streams}
        keyExtractor={getKey}
        renderItem={renderItem}
        renderPlaceholder={renderPlaceholder}
        rowHeight={(isFollowable ? followStreamParams : defaultStreamParams).height}
        rowGap={separator.height}
        onEndReached={onEndReached}
        footer={loadMoreData ? <LoadMoreFooter {...loadMoreData} /> : undefined}
      />
    );
  },
  streamsLayoutViewModelAreEqual,
);

const AnyStreamsLayout = ({
  isFollowable,
  filterHeaderProps,
  renderEmptySlate,
  onPressCard,
  onEndReached,
  ...listed
}: StreamsLayoutModel & Kind) => {
  const press = useSteady(onPressCard);
  const reachEnd = useSteady(onEndReached);
  // Streams aren't counted: only the buttons of the header are theirs.
  const buttons = filterHeaderProps && {
    filterHeader: filterHeaderProps.filterHeader,
    categoriesHeader: isFollowable ? undefined : filterHeaderProps.categoriesHeader,
  };
  return (
    <LayoutColumn filterHeaderProps={buttons}>
      {listed.streams.length > 0 ? (
        <Streams {...listed} isFollowable={isFollowable} onPressCard={press} onEndReached={reachEnd} />
      ) : (
        renderEmptySlate()
      )}
    </LayoutColumn>
  );
};

/** Titled rows of cards below one another. */
export const StreamsLayout = (model: StreamsLayoutModel) => <AnyStreamsLayout {...model} isFollowable={false} />;
/** The same for channels that the learner can follow. */
export const FollowStreamsLayout = (model: StreamsLayoutModel) => <AnyStreamsLayout {...model} isFollowable />;
