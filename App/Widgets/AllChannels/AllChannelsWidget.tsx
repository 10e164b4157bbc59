import { useMemo } from 'react';

import { InvitingSlate } from 'App/Components/Feedback/InvitingSlate';
import { t, toCapitals } from 'App/I18n/i18n';
import { getUniqueCards } from 'App/Mappers/Channels/itemKeys';
import { pageComposer, PageComposerHeaderType, PageType } from 'App/Navigation/PageComposer';
import { Screen } from 'App/Navigation/Screens';
import { useCardPress } from 'App/Pages/Curation/useCardPress';
import { useItemCards } from 'App/Pages/Curation/useItemCards';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { allChannelsActions } from 'App/Store/AllChannels/actions';
import { AllChannelsReducerSelectors } from 'App/Store/AllChannels/selectors';
import { none } from 'App/Store/core/none';
import { DISPLAY_MODE, WidgetType } from 'App/Utils/Constants/pages';

import { toChannelPage } from '../shared/channels/channelPages';
import { canShowChannels, ChannelsView, NoChannels } from '../shared/channels/ChannelsView';
import { getSortObjectFromSortString } from '../shared/channels/sorting';
import { useChannelFilters } from '../shared/channels/useChannelFilters';
import { useStreams } from '../shared/channels/useStreams';
import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { useFollowStreams } from './useFollowStreams';
import { useTrace } from './useTrace';

type AllChannelsProps = WidgetProps<'allchannelspage'>;

const toBrowsingPage = () => {
  const props = {
    isFollowedChannels: false,
    displayMode: DISPLAY_MODE.STREAM,
    showFiltersSelector: true,
    showSearchBar: true,
    showSortBy: false,
  };
  return pageComposer(
    { type: PageComposerHeaderType.DEFAULT_HEADER, title: t('standard.All channels') },
    [{ type: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER, props }],
    PageType.PUSH,
  );
};

const NothingFollowed = ({ navigation }: Pick<AllChannelsProps, 'navigation'>) => (
  <InvitingSlate
    svg="TakeABreak"
    title={t('mobile.Whoops, there is nothing here')}
    subtitle={t('mobile.Follow your favorite channels to stay up to date on the latest content')}
    button={{
      label: toCapitals(t('mobile.browse channels')),
      onPress: () => navigation.push(Screen.PAGE_SCREEN, toBrowsingPage()),
    }}
  />
);

const AllChannels = (props: AllChannelsProps) => {
  const { navigation, uidPage, isFollowedChannels, displayMode, defaultSortBy, canShowLoadMore } = props;
  const source = useWidgetData(props, {
    actions: allChannelsActions,
    select: AllChannelsReducerSelectors.getEntry,
    query: {
      onlyFollowedChannels: isFollowedChannels,
      displayMode,
      filter: undefined,
      sort: getSortObjectFromSortString(defaultSortBy, 'id') ?? {},
    },
    askAgain: (last) => last,
  });
  const { data, status, loadAgain } = source;
  const isLoading = status === 'loading';
  useTrace('ALL CHANNELS RENDER', isLoading && !data);
  useTrace('ALL CHANNELS API GET', isLoading);

  const showSortBy = props.showSortBy && isFollowedChannels;
  const { isGrid, isFiltered, filterHeader } = useChannelFilters({ ...props, showSortBy }, source, { age: 'id' });
  const { loadMoreData, onEndReached } = usePagedList(data?.channels ?? none, {
    hasButton: canShowLoadMore,
    next: data && data.currentPage < data.totalPageCount ? { load: source.loadMore, status } : undefined,
  });

  const toCard = useItemCards({ navigation, reload: loadAgain });
  const cards = useMemo(
    () => (data && isGrid ? getUniqueCards(data.channels.flatMap(({ subItems }) => subItems)).map(toCard) : none),
    [data, isGrid, toCard],
  );
  const channels = data && !isGrid ? data.channels : none;
  const streams = useStreams(channels, toCard, (channel) =>
    navigation.push(Screen.PAGE_SCREEN, toChannelPage(channel, true)),
  );
  const rows = useFollowStreams({ uidPage, channels, streams, isLoading, loadAgain });
  const onPressCard = useCardPress(navigation);

  return (
    <ChannelsView
      {...rows}
      source={source}
      isGrid={isGrid}
      cards={cards}
      filterHeader={filterHeader}
      loadMoreData={loadMoreData}
      empty={isFollowedChannels && !isFiltered ? <NothingFollowed navigation={navigation} /> : undefined}
      onEndReached={onEndReached}
      onPressCard={onPressCard}
    />
  );
};

/** All channels, or those that the learner follows. */
export const AllChannelsWidget = (props: AllChannelsProps) => (
  <WidgetFrame title={props.widgetTitle}>
    {canShowChannels(props.displayMode) ? (
      <AllChannels {...props} />
    ) : (
      <NoChannels empty={props.isFollowedChannels ? <NothingFollowed navigation={props.navigation} /> : undefined} />
    )}
  </WidgetFrame>
);
