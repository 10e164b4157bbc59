import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { NothingHere } from 'App/Components/Feedback/LoadState';
import { FlowList } from 'App/Components/Lists/FlowList';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t, toCapitals } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { composePage } from 'App/Navigation/ContentRoutes';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { LoadMoreFooter } from 'App/Pages/Layouts/LoadMoreFooter';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { none } from 'App/Store/core/none';
import { questionsActions } from 'App/Store/QuestionsAndAnswers/actions';
import { QuestionsAndAnswersReducerSelectors } from 'App/Store/QuestionsAndAnswers/selectors';
import { LayoutMetrics } from 'App/Theme/Metrics';
import { WidgetType } from 'App/Utils/Constants/pages';
import { isFiltering } from 'App/Utils/Filters/QuestionsFilter';

import { QuestionRow } from '../shared/QuestionRow';
import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';

type QuestionsProps = WidgetProps<'questionsandanswers'>;

/** Among other widgets it shows no more than these. */
const PREVIEW_LENGTH = 2;
const ESTIMATED_CARD_HEIGHT = 300;

const getKey = ({ id }: CommentItem) => id;

const Questions = (props: QuestionsProps) => {
  const { uidPage, uidWidget, navigation, widgetTitle = '', channelId, canShowLoadMore } = props;
  const { openQuestionsAndAnswersWidgetSideSheet } = useSideSheetContext();
  const source = useWidgetData(props, {
    actions: questionsActions,
    select: QuestionsAndAnswersReducerSelectors.getEntry,
    query: { channelId, filter: {} },
    loadsOnce: true,
  });
  const { status, data, query, reload, loadMore } = source;
  const questions = useMemo(
    () =>
      data?.questions
        .filter(({ id }) => !data.leavingIds.includes(id))
        .slice(0, canShowLoadMore ? PREVIEW_LENGTH : undefined) ?? none,
    [data, canShowLoadMore],
  );
  const total = data && data.totalNumber - data.leavingIds.length;
  const { loadMoreData, onEndReached } = usePagedList(questions, {
    hasButton: false,
    next: data?.hasMore && !canShowLoadMore ? { load: loadMore, status } : undefined,
  });

  const openFilters = () =>
    openQuestionsAndAnswersWidgetSideSheet({
      uidWidget,
      title: t('standard.Filters'),
      onChangeFilter: (filter) => reload({ filter }),
    });
  const viewAll = () => {
    const { name, params } = composePage(widgetTitle || t('standard.Questions & Answers'), {
      type: WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER,
      props: { channelId },
    });
    navigation.push(name, params);
  };
  const renderQuestion = useCallback(
    (question: CommentItem) => (
      <QuestionRow question={question} uidPage={uidPage} uidWidget={uidWidget} navigation={navigation} />
    ),
    [uidPage, uidWidget, navigation],
  );

  const viewAllButton = canShowLoadMore && questions.length < (total ?? 0) && (
    <View style={styles.footer}>
      <Button.Outlined
        fullWidth
        label={toCapitals(t('app5813.View all Q&A'))}
        textStyle="uppercase"
        testID={t('standard.Load More')}
        onPress={viewAll}
      />
    </View>
  );

  return (
    <WidgetFrame title={widgetTitle}>
      <LayoutColumn
        filterHeaderProps={{
          items: total,
          filterHeader: { onPress: openFilters, showRedDot: isFiltering(query.filter) },
        }}
      >
        <WidgetState source={source} isEmpty={!questions.length} outline={<ListLoader rows={4} rowHeight={72} />}>
          <FlowList
            data={questions}
            keyExtractor={getKey}
            renderItem={renderQuestion}
            estimatedRowHeight={ESTIMATED_CARD_HEIGHT}
            footer={loadMoreData ? <LoadMoreFooter {...loadMoreData} /> : viewAllButton || undefined}
            onEndReached={onEndReached}
          />
        </WidgetState>
      </LayoutColumn>
    </WidgetFrame>
  );
};

/** The questions that people have asked. The edition for mainland China shows none of them. */
export const QuestionsAndAnswersWidget = (props: QuestionsProps) =>
  RemoteConfig.get('APP_IN_CHINA_ENABLED') ? <NothingHere /> : <Questions {...props} />;

const styles = StyleSheet.create({
  footer: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingBottom: LayoutMetrics.MARGIN_BOTTOM },
});
