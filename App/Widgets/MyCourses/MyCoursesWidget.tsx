import { useMemo } from 'react';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { generateCardDataByCoursesAndLP } from 'App/Pages/Cards/CardDataGenerators';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { CardItemHelper } from 'App/Pages/Cards/CardItemHelper';
import { useCardMenu } from 'App/Pages/Curation/useCardMenu';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { useFilterHeader } from 'App/Pages/SideSheet/useFilterHeader';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { none } from 'App/Store/core/none';
import { useAppSelector } from 'App/Store/hooks';
import { myCoursesActions, type MyCoursesWidgetQuery } from 'App/Store/MyCoursesAndLP/actions';
import { MyCourseAndLPReducerSelectors } from 'App/Store/MyCoursesAndLP/selectors';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';
import { MY_COURSES_AND_LP_PAGINATION_SIZE, MYCOURSES_FETCH_SIZE } from 'App/Utils/Constants/sizes';

import { useWidgetData } from '../shared/useWidgetData';
import { useWidgetEvents } from '../shared/useWidgetEvents';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetCards } from '../shared/WidgetCards';
import { WidgetFrame } from '../shared/WidgetFrame';
import { DEFAULT_SORT_KEY, mapSortingLabels } from './sorting';

type MyCoursesProps = WidgetProps<'mycoursespage'>;

const toQuery = (props: MyCoursesProps): MyCoursesWidgetQuery => ({
  pageSize: MYCOURSES_FETCH_SIZE,
  excludeLp: props.removeCoursesPartOfLearningPlan ?? false,
  filterLP: props.filterLP,
  courseStatus: props.courseStatus,
  initialFilters: props.initialFilters ?? {},
  sort: { attribute: props.defaultSortBy || DEFAULT_SORT_KEY },
});

const useCoursePress = (navigation: MyCoursesProps['navigation']) => {
  const showNotice = useNotice();
  return (item: CardItem) => {
    if (item._type !== CardType.COURSE_AND_LP) return;
    if (CardItemHelper.isLearningPlan(item)) navigation.push(Screen.LEARNING_PLAN, { learningPlanId: item.id });
    else if (CardItemHelper.isCourse(item)) navigation.push(Screen.COURSE_SCREEN, CardItemHelper.toCourseRoute(item));
    else showNotice({ content: t('mobile.Coming soon') });
  };
};

/** The learner's courses and learning plans, as cards or as rows. */
export const MyCoursesWidget = (props: MyCoursesProps) => {
  const { navigation, uidPage, widgetTitle = '', displayMode, canShowLoadMore } = props;
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId) ?? '';
  const isOwnPage = useAppSelector(
    (state) => AppConfigReducerSelectors.getSelectedPage(state) === BuiltInPageId.MY_COURSE_AND_LP_PAGEID,
  );

  const source = useWidgetData(props, {
    actions: myCoursesActions,
    select: MyCourseAndLPReducerSelectors.getEntry,
    query: toQuery(props),
  });
  const { data, query, reload } = source;
  const { filterHeader, isFiltered } = useFilterHeader(props, {
    filter: query.filter ?? data?.filter,
    sort: query.sort,
    getSortingOptions: mapSortingLabels,
    onChange: reload,
  });
  const { items, loadMoreData, reset } = usePagedList(data?.items ?? none, {
    hasButton: canShowLoadMore,
    step: MY_COURSES_AND_LP_PAGINATION_SIZE,
  });
  useWidgetEvents(uidPage, { onRefresh: reset });

  const onPressCard = useCoursePress(navigation);
  const onCardAction = useCardMenu({ navigation, reload });
  const cards = useMemo(
    () =>
      items.map((item) =>
        generateCardDataByCoursesAndLP({ item, isMine: String(item.owner?.id) === userId, onCardAction }),
      ),
    [items, userId, onCardAction],
  );

  return (
    <WidgetFrame title={widgetTitle}>
      <WidgetCards
        source={source}
        displayMode={displayMode}
        filterHeaderProps={{
          // The client applies some filters itself, and the platform's count doesn't know of them.
          items: isFiltered ? data?.items.length : data?.totalCount,
          filterHeader,
          parentTestID: isOwnPage ? '' : `widget_${widgetTitle}`,
        }}
        cards={cards}
        loadMoreData={loadMoreData}
        onPressCard={onPressCard}
      />
    </WidgetFrame>
  );
};
