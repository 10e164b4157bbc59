import { useMemo } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t } from 'App/I18n/i18n';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { generateCardDataByCoursesAndLP } from 'App/Pages/Cards/CardDataGenerators';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { useCardMenu } from 'App/Pages/Curation/useCardMenu';
import { GridLayout } from 'App/Pages/Layouts/GridLayout';
import { LayoutModelGenerator } from 'App/Pages/Layouts/LayoutModelGenerator';
import { ListLayout } from 'App/Pages/Layouts/ListLayout';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { MyCourseAndLPReducerSelectors as Selectors } from 'App/Store/MyCoursesAndLP/selectors';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';

import { CardsLoading } from '../shared/CardsLoading';
import { NothingHere } from '../shared/NothingHere';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFailure } from '../shared/WidgetFailure';
import { WidgetFrame } from '../shared/WidgetFrame';
import { mapSortingLabels, splitSortKey } from './sorting';
import { useMyCoursesRequests } from './useMyCoursesRequests';

type MyCoursesProps = WidgetProps<'mycoursespage'>;

/** The filters sheet, and what the row above the cards tells of the filter. */
const useFilterHeader = (props: MyCoursesProps, fetch: ReturnType<typeof useMyCoursesRequests>['fetch']) => {
  const { uidPage, uidWidget, widgetTitle = '', defaultSortBy, showFilters, showSortBy, showSearch } = props;
  const store = useAppStore();
  const { openFiltersSideSheet } = useSideSheetContext();
  const hasList = useAppSelector((state) => Selectors.hasList(state, uidWidget));
  const isFiltered = useAppSelector(
    (state) =>
      Selectors.getOptionalFilterItems(state, uidWidget).length > 0 ||
      !!Selectors.getFilter(state, uidWidget).searchText,
  );
  // The client applies some filters itself, and the platform's count doesn't know of them.
  const count = useAppSelector((state) =>
    isFiltered ? Selectors.getMyCourseAndLPItems(state, uidWidget).length : Selectors.getTotalCount(state, uidWidget),
  );
  const isOwnPage = useAppSelector(
    (state) => AppConfigReducerSelectors.getSelectedPage(state) === BuiltInPageId.MY_COURSE_AND_LP_PAGEID,
  );

  // The sheet may stay open for many answers, each of which makes new handlers.
  const change = useSteady(fetch);
  const open = () => {
    const state = store.getState();
    openFiltersSideSheet({
      title: t('standard.Filters'),
      uidPage,
      uidWidget,
      showSearchBar: showSearch,
      showFilters,
      currentFilter: Selectors.getFilter(state, uidWidget),
      defaultSort: splitSortKey(defaultSortBy),
      currentSort: splitSortKey(Selectors.getSort(state, uidWidget).attribute),
      sortOptionEnabled: showSortBy,
      sortingOptions: mapSortingLabels(),
      hideClearFilterButton: false,
      onChangeFilter: (filter) => change({ filter }),
      onChangeSort: (sort) => change({ sort }),
      onClear: (_sort, filter) => change({ filter }),
    });
  };

  return {
    items: hasList ? count : undefined,
    // The first answer brings what there is to choose from.
    filterHeader:
      showFilters || showSortBy || showSearch
        ? { onPress: open, showRedDot: isFiltered, disabled: !hasList }
        : undefined,
    parentAccessibilityLabel: isOwnPage ? '' : `widget_${widgetTitle}`,
  };
};

const useCoursePress = (navigation: MyCoursesProps['navigation']) => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  return (item: CardItem) => {
    if (item._type !== CardType.COURSE_AND_LP) return;
    if (item.isLearningPlan) navigation.push(Screen.LEARNING_PLAN, { learningPlanId: item.id });
    else if (item.isClassroom || item.isWebinar || item.isElearning)
      navigation.push(Screen.COURSE_SCREEN, { courseId: item.id });
    else {
      showModalDialog({
        type: 'default',
        title: t('mobile.Alert'),
        content: t('mobile.Coming soon'),
        buttons: [{ type: 'text', theme: 'primary', text: t('app5813.Got it'), action: hideModalDialog }],
        dismissable: false,
      });
    }
  };
};

/** The learner's courses and learning plans, as cards or as rows. */
export const MyCoursesWidget = (props: MyCoursesProps) => {
  const { navigation, uidWidget, widgetTitle, displayMode, canShowLoadMore } = props;
  const { visibleItems, showMore, fetch } = useMyCoursesRequests(props);
  const filterHeaderProps = useFilterHeader(props, fetch);
  const onPress = useCoursePress(navigation);

  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId) ?? '';
  const items = useAppSelector((state) => Selectors.getMyCourseAndLPItems(state, uidWidget));
  const itemsUUID = useAppSelector((state) => Selectors.getMyCourseAndLPItemsUUID(state, uidWidget));
  const isLoading = useAppSelector((state) => Selectors.getSendingRequest(state, uidWidget));
  const hasList = useAppSelector((state) => Selectors.hasList(state, uidWidget));

  const onCardAction = useSteady(useCardMenu({ navigation, userId, reload: fetch }));
  const isPaged = canShowLoadMore && items.length > visibleItems;
  const cards = useMemo(
    () =>
      (isPaged ? items.slice(0, visibleItems) : items).map((item) =>
        generateCardDataByCoursesAndLP({ item, isMine: String(item.owner?.id) === userId, onCardAction }),
      ),
    [items, isPaged, visibleItems, userId, onCardAction],
  );

  const renderEmptySlate = () => {
    if (isLoading) return <CardsLoading displayMode={displayMode} />;
    if (!hasList) return <WidgetFailure onTryAgain={() => fetch()} />;
    return <NothingHere />;
  };

  const shared = {
    filterHeaderProps,
    loadMoreData: isPaged ? { onPressLoadMore: showMore, isLoading: false } : undefined,
    renderEmptySlate,
  };
  const renderContent = () => {
    if (displayMode === DISPLAY_MODE.LIST) {
      return (
        <ListLayout
          {...LayoutModelGenerator.generateListLayoutModel({
            ...shared,
            listItems: cards,
            listItemsUUID: itemsUUID,
            onPressListItem: onPress,
          })}
        />
      );
    }
    if (displayMode === DISPLAY_MODE.GRID) {
      return (
        <GridLayout
          {...LayoutModelGenerator.generateGridLayoutModel({
            ...shared,
            cards,
            cardsUUID: itemsUUID,
            onPressCard: onPress,
          })}
        />
      );
    }
    return renderEmptySlate();
  };
  return <WidgetFrame title={widgetTitle}>{renderContent()}</WidgetFrame>;
};
