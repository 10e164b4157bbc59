import { useMemo } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import { pageComposer, PageComposerHeaderType, PageType } from 'App/Navigation/PageComposer';
import { Screen } from 'App/Navigation/Screens';
import { useCardPress } from 'App/Pages/Curation/useCardPress';
import { useItemCards } from 'App/Pages/Curation/useItemCards';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { none } from 'App/Store/core/none';
import { myChannelActions } from 'App/Store/MyChannel/actions';
import { MyChannelReducerSelectors } from 'App/Store/MyChannel/selectors';
import { WidgetType } from 'App/Utils/Constants/pages';
import { MY_CHANNEL_PAGINATION_SIZE } from 'App/Utils/Constants/sizes';

import { wholeChannel } from '../shared/channels/channelPages';
import { canShowChannels, ChannelsView, NoChannels } from '../shared/channels/ChannelsView';
import { getSortObjectFromSortString } from '../shared/channels/sorting';
import { useChannelFilters } from '../shared/channels/useChannelFilters';
import { usePageTitle } from '../shared/usePageTitle';
import { useWidgetData } from '../shared/useWidgetData';
import { useWidgetEvents } from '../shared/useWidgetEvents';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { useContributions } from './useContributions';

type MyChannelProps = WidgetProps<'mychannelpage'>;

const toWholePage = () =>
  pageComposer(
    { type: PageComposerHeaderType.DEFAULT_HEADER, title: t('standard.My channel') },
    [{ type: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER, props: { ...wholeChannel, defaultSortBy: 'idDesc' } }],
    PageType.PUSH,
  );

const MyChannel = (props: MyChannelProps) => {
  const { navigation, uidPage, userUUID, displayMode, canShowLoadMore } = props;
  const defaultSort = getSortObjectFromSortString(props.defaultSortBy, 'id') ?? {
    attribute: 'title',
    direction: 'asc',
  };
  const source = useWidgetData(props, {
    actions: myChannelActions,
    select: MyChannelReducerSelectors.getEntry,
    query: { userUUID, displayMode, filter: undefined, sort: defaultSort },
    askAgain: (last, isRefresh) => (isRefresh ? { ...last, filter: undefined } : last),
  });
  const { data, status, loadAgain } = source;
  usePageTitle(uidPage, data?.userFullname, source.dataKey);
  const { isGrid, filterHeader } = useChannelFilters(props, source, { age: 'id', defaultSort });
  const { items, loadMoreData, reset } = usePagedList(data?.items ?? none, {
    hasButton: canShowLoadMore && isGrid,
    step: MY_CHANNEL_PAGINATION_SIZE,
  });
  useWidgetEvents(uidPage, { onRefresh: reset });

  const toCard = useItemCards({ navigation, reload: loadAgain, offersOutdated: false });
  const listed = useMemo(() => items.map(toCard), [items, toCard]);
  const contributions = useContributions({ uidPage, isOwn: !userUUID, isLoading: status === 'loading', loadAgain });
  const cards = useMemo(() => [...contributions, ...listed], [contributions, listed]);
  const onPressSeeAll = useSteady(() => navigation.push(Screen.PAGE_SCREEN, toWholePage()));
  const stream = { id: 'own', header: { title: t('standard.My channel') }, cards: listed, onPressSeeAll };
  const onPressCard = useCardPress(navigation);

  return (
    <ChannelsView
      source={source}
      isGrid={isGrid}
      cards={cards}
      streams={listed.length > 0 ? [stream] : none}
      filterHeader={filterHeader}
      loadMoreData={loadMoreData}
      onPressCard={onPressCard}
    />
  );
};

/** What the learner has shared, or what a colleague has. */
export const MyChannelWidget = (props: MyChannelProps) => (
  <WidgetFrame title={props.widgetTitle}>
    {canShowChannels(props.displayMode) ? <MyChannel {...props} /> : <NoChannels />}
  </WidgetFrame>
);
