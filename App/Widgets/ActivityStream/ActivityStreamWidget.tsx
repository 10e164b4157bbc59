import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { FlowList } from 'App/Components/Lists/FlowList';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { hasMorePages } from 'App/Mappers/ActivityStream/mappers';
import { type ActivityItem, getActivityKey } from 'App/Mappers/ActivityStream/records';
import { LoadMoreFooter } from 'App/Pages/Layouts/LoadMoreFooter';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { activityStreamActions } from 'App/Store/ActivityStream/actions';
import { ActivityStreamReducerSelectors } from 'App/Store/ActivityStream/selectors';
import { none } from 'App/Store/core/none';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { QuestionRow } from '../shared/QuestionRow';
import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';
import { AssetCard } from './AssetCard';
import { EnrollmentCard } from './EnrollmentCard';

const ESTIMATED_CARD_HEIGHT = 340;

/** What has happened lately: enrolments, shared assets and questions. */
export const ActivityStreamWidget = (props: WidgetProps<'activitiesstream'>) => {
  const { uidPage, uidWidget, navigation, widgetTitle, canShowLoadMore } = props;
  const { allowAskTheExpertButton, allowComments } = props;
  const source = useWidgetData(props, {
    actions: activityStreamActions,
    select: ActivityStreamReducerSelectors.getEntry,
    query: {},
    loadsOnce: true,
  });
  const { status, data, loadMore } = source;
  const all = useMemo(
    () => data?.items.filter(({ flowType, id }) => flowType !== 'question' || !data.leavingIds.includes(id)) ?? none,
    [data],
  );
  const { items, loadMoreData, onEndReached } = usePagedList(all, {
    hasButton: canShowLoadMore,
    next: data && hasMorePages(data.extraData) ? { load: loadMore, status } : undefined,
  });

  const drawCard = useCallback(
    (item: ActivityItem) => {
      const place = { uidWidget, navigation };
      if (item.flowType === 'enrollment') return <EnrollmentCard item={item} navigation={navigation} />;
      if (item.flowType === 'asset')
        return (
          <AssetCard
            {...place}
            item={item}
            allowComments={allowComments}
            allowAskTheExpertButton={allowAskTheExpertButton}
          />
        );
      return <QuestionRow {...place} uidPage={uidPage} question={item} when={item.when} />;
    },
    [uidPage, uidWidget, navigation, allowAskTheExpertButton, allowComments],
  );

  return (
    <WidgetFrame title={widgetTitle}>
      <View style={[styles.column, !widgetTitle && styles.untitled]}>
        <WidgetState source={source} isEmpty={!items.length} outline={<ListLoader rows={4} rowHeight={72} />}>
          <FlowList
            data={items}
            keyExtractor={getActivityKey}
            renderItem={drawCard}
            estimatedRowHeight={ESTIMATED_CARD_HEIGHT}
            footer={loadMoreData && <LoadMoreFooter {...loadMoreData} />}
            onEndReached={onEndReached}
          />
        </WidgetState>
      </View>
    </WidgetFrame>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center' },
  untitled: { paddingTop: Spacing.xs },
});
