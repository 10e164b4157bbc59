import { useEffect, useMemo } from 'react';

import { InvitingSlate } from 'App/Components/Feedback/InvitingSlate';
import { t, toCapitals } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { useCardPress } from 'App/Pages/Curation/useCardPress';
import { useItemCards } from 'App/Pages/Curation/useItemCards';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { none } from 'App/Store/core/none';
import { customChannelsActions, type CustomChannelsQuery } from 'App/Store/CustomChannels/actions';
import { CustomChannelsReducerSelectors } from 'App/Store/CustomChannels/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CHANNELS_PAGINATION_SIZE, SINGLE_CHANNEL_PAGINATION_SIZE } from 'App/Utils/Constants/sizes';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { toChannelPage } from '../shared/channels/channelPages';
import { canShowChannels, ChannelsView, NoChannels } from '../shared/channels/ChannelsView';
import { getSortObjectFromSortString } from '../shared/channels/sorting';
import { useChannelFilters } from '../shared/channels/useChannelFilters';
import { useStreams } from '../shared/channels/useStreams';
import { usePageTitle } from '../shared/usePageTitle';
import { useWidgetData } from '../shared/useWidgetData';
import { useWidgetEvents } from '../shared/useWidgetEvents';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { useFollowButton } from './useFollowButton';

type CustomChannelsProps = WidgetProps<'customChannels'>;

const toQuery = (props: CustomChannelsProps): CustomChannelsQuery => ({
  customChannelIds: props.customChannelIds,
  isLatestContent: props.isLatestContent ?? false,
  displayMode: props.displayMode,
  filter: undefined,
  sort: getSortObjectFromSortString(props.defaultSortBy, 'created') ?? { attribute: '', direction: '' },
});

const CustomChannels = (props: CustomChannelsProps) => {
  const { navigation, uidPage, customChannelIds, canShowLoadMore: hasButton } = props;
  const query = toQuery(props);
  const source = useWidgetData(props, {
    actions: customChannelsActions,
    select: CustomChannelsReducerSelectors.getEntry,
    query,
    askAgain: ({ filter }, isRefresh) => (isRefresh ? query : { ...query, filter }),
  });
  const { data } = source;
  const channels = data?.channels ?? none;
  const [first] = channels;
  const { isGrid, filterHeader } = useChannelFilters(props, source, {
    age: 'created',
    defaultSort: query.sort,
    hideClearFilterButton: query.isLatestContent,
  });
  usePageTitle(uidPage, props.shouldSetPageTitle ? first?.name : undefined, source.dataKey);
  useFollowButton({
    uidPage,
    channel: channels.find(({ id }) => id === customChannelIds[0]),
    isLoading: source.status === 'loading',
    reload: () => source.reload(query),
  });
  useEffect(() => {
    if (isGrid) trackUserActivity('BF_3_1_View_channel');
  }, [isGrid]);

  const grid = usePagedList(first && isGrid ? first.subItems : none, {
    hasButton,
    step: SINGLE_CHANNEL_PAGINATION_SIZE,
  });
  const rows = usePagedList(isGrid ? none : channels, { hasButton, step: CHANNELS_PAGINATION_SIZE });
  useWidgetEvents(uidPage, {
    onFocus: rows.reset,
    onRefresh: () => {
      rows.reset();
      grid.reset();
    },
  });

  const toCard = useItemCards({ navigation, reload: source.loadAgain });
  const cards = useMemo(() => grid.items.map(toCard), [grid.items, toCard]);
  const streams = useStreams(rows.items, toCard, (channel) =>
    navigation.push(Screen.PAGE_SCREEN, toChannelPage(channel, false)),
  );
  const onPressCard = useCardPress(navigation);

  if (data?.isUnavailable) return <NoChannels />;
  return (
    <ChannelsView
      source={source}
      isGrid={isGrid}
      cards={cards}
      streams={streams}
      filterHeader={filterHeader}
      loadMoreData={(isGrid ? grid : rows).loadMoreData}
      onPressCard={onPressCard}
    />
  );
};

/** Content is curated for a learner who has said what she does. */
const FreshContentSlate = ({ navigation }: Pick<CustomChannelsProps, 'navigation'>) => {
  const toggles = useAppSelector(AppConfigReducerSelectors.getFeatureToggles);
  const canStart =
    useAppSelector(AppConfigReducerSelectors.isSkillEnabled) && RemoteConfig.get('SKILLS_ENABLED', { toggles });
  const button = {
    label: toCapitals(t('standard.Get Started')),
    testID: 'button_start_configuring',
    onPress: () => navigation.navigate(Screen.ROLE_SELECTION),
  };
  return (
    <InvitingSlate
      svg="DifferentContentFiles"
      title={t('standard.Get Fresh Content to Improve Your Knowledge')}
      subtitle={t('mobile.Tell us something about you, and get fresh content every day, dynamically prepared for you')}
      button={canStart ? button : undefined}
    />
  );
};

/** Chosen channels, one channel, the latest content of all, or what is curated for the learner's skills. */
export const CustomChannelsWidget = (props: CustomChannelsProps) => {
  const { kestrune, isLatestContent, displayMode, navigation } = props;
  const { channelId, userOccupation } = useAppSelector(SessionReducerSelectors.getKestruneSettings) ?? {};
  const customChannelIds = kestrune && channelId && userOccupation ? [String(channelId)] : props.customChannelIds;
  return (
    <WidgetFrame title={props.widgetTitle}>
      {canShowChannels(displayMode) && (customChannelIds.length > 0 || isLatestContent) ? (
        <CustomChannels {...props} customChannelIds={customChannelIds} />
      ) : (
        <NoChannels empty={kestrune ? <FreshContentSlate navigation={navigation} /> : undefined} />
      )}
    </WidgetFrame>
  );
};
