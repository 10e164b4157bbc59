import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListAvatarItem, minHeightListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { getTaskListItemTitle } from 'App/I18n/Labels';
import { getTaskKey, type TaskListDetailsItem } from 'App/Mappers/TaskList/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { LoadMoreFooter } from 'App/Pages/Layouts/LoadMoreFooter';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { none } from 'App/Store/core/none';
import { taskListDetailsActions } from 'App/Store/TaskListDetails/actions';
import { TaskListDetailsReducerSelectors } from 'App/Store/TaskListDetails/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { TYPE_LEARNING_PLAN } from 'App/Utils/Constants/content';
import { useWidgetData } from 'App/Widgets/shared/useWidgetData';

import { TaskListContentItem } from './TaskListContentItem';

const AllDone = () => (
  <BlankSlate
    type="svg"
    svg="TakeABreak"
    title={t('mobile.Well Done')}
    subtitle={t('mobile.Nothing is happening here right now, Take a well deserved break')}
  />
);

/** The tasks of one kind. Coming back to it reads them anew, and keeps the place. */
export const TaskListDetailsScreen = ({ navigation, route }: ScreenProps<typeof Screen.TASK_LIST_DETAILS>) => {
  const { type } = route.params;
  const { status, reason, data, loadAgain, loadMore, tryAgain } = useWidgetData(
    { uidPage: route.key, uidWidget: route.key },
    {
      actions: taskListDetailsActions,
      select: TaskListDetailsReducerSelectors.getEntry,
      query: { type },
    },
  );
  const { items, loadMoreData, onEndReached } = usePagedList(data?.items ?? none, {
    hasButton: false,
    next: data?.hasMore ? { load: loadMore, status } : undefined,
  });

  const renderItem = useCallback(
    ({ item }: { item: TaskListDetailsItem }) => {
      if ('loId' in item) {
        const { courseId, loId } = item;
        return (
          <ListAvatarItem
            type="action"
            title={item.name}
            description={`${t('standard.Related to')} ${item.courseName}`}
            avatarIcon="assignment"
            onPressMain={() => navigation.navigate(Screen.COURSE_SCREEN, { courseId, loId })}
          />
        );
      }
      const open = () =>
        item.type === TYPE_LEARNING_PLAN
          ? navigation.navigate(Screen.LEARNING_PLAN, { learningPlanId: item.id })
          : navigation.navigate(Screen.COURSE_SCREEN, { courseId: item.id });
      return <TaskListContentItem item={item} onPress={open} />;
    },
    [navigation],
  );

  return (
    <Skeleton
      type="Navigation"
      title={getTaskListItemTitle(type)}
      homeIcon="arrow-left"
      onHomePress={() => navigation.goBack()}
      onWillFocus={() => loadAgain()}
      offlineBannerType="None"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <LoadState
        status={status}
        reason={reason}
        isEmpty={items.length === 0}
        outline={<ListLoader rowHeight={minHeightListAvatarItem()} />}
        empty={<AllDone />}
        onTryAgain={tryAgain}
      >
        <FlatList
          testID="tasks"
          data={items}
          keyExtractor={getTaskKey}
          renderItem={renderItem}
          onEndReached={onEndReached}
          ListHeaderComponent={
            <TypographyText typography="subtitle" color="secondary" numberOfLines={1} style={styles.count}>
              {countItems(data?.totalCount ?? 0)}
            </TypographyText>
          }
          ListFooterComponent={
            <View style={styles.footer}>{loadMoreData && <LoadMoreFooter {...loadMoreData} />}</View>
          }
          contentContainerStyle={styles.column}
        />
      </LoadState>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, alignSelf: 'center' },
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.lg, paddingBottom: Spacing.xs },
  footer: { minHeight: 50, paddingTop: Spacing.md },
});
