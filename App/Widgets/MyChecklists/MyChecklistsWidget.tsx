import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t } from 'App/I18n/i18n';
import type { ChecklistFilters } from 'App/Mappers/Checklist/records';
import { Screen } from 'App/Navigation/Screens';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { none } from 'App/Store/core/none';
import { useAppSelector } from 'App/Store/hooks';
import { myChecklistsActions } from 'App/Store/MyChecklists/actions';
import { MyChecklistsReducerSelectors } from 'App/Store/MyChecklists/selectors';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';

import { CardsLoading } from '../shared/CardsLoading';
import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';
import { ChecklistLayout } from './ChecklistLayout';

const noFilters: ChecklistFilters = { type: [], view: false, option: false, status: [] };
const waitingForMe: ChecklistFilters = { ...noFilters, view: true };

const NoChecklists = ({ isAllDone }: { isAllDone: boolean }) => (
  <BlankSlate
    type="svg"
    svg="TakeABreak"
    title={t(isAllDone ? 'mobile.Well Done' : 'mobile.Whoops, there is nothing here')}
    subtitle={t(
      isAllDone
        ? 'mobile.Nothing is happening here right now, Take a well deserved break'
        : 'mobile.Looks like there is nothing for you to do in this area right now',
    )}
  />
);

/** The checklists in which the learner has a part; at first only those that wait for them. */
export const MyChecklistsWidget = (props: WidgetProps<'otj'>) => {
  const { navigation, uidWidget, widgetTitle, showFilters, canShowLoadMore } = props;
  const loggedUserId = useAppSelector(SessionReducerSelectors.getLoggedUserId) ?? '';
  const { openChecklistWidgetSideSheet } = useSideSheetContext();
  const source = useWidgetData(props, {
    actions: myChecklistsActions,
    select: MyChecklistsReducerSelectors.getEntry,
    query: waitingForMe,
  });
  const { status, data, query, reload, loadMore } = source;
  const { items, loadMoreData, onEndReached } = usePagedList(data?.items ?? none, {
    hasButton: canShowLoadMore,
    next: data?.hasMore ? { load: loadMore, status } : undefined,
  });

  const filtersEnabled = !isDeepEqual(query, noFilters);
  const openFilters = () =>
    openChecklistWidgetSideSheet({
      title: t('standard.Filters'),
      uidWidget,
      showFilters: true,
      filtersEnabled,
      onChangeFilter: (name, value) => reload({ [name]: value }),
      onClearChecklistFilters: () => reload(noFilters),
    });

  return (
    <WidgetFrame title={widgetTitle}>
      <ChecklistLayout
        filterHeaderProps={{
          items: data?.totalCount,
          label: t(data?.totalCount === 1 ? 'standard.checklist' : 'standard.checklists'),
          filterHeader: showFilters ? { onPress: openFilters, showRedDot: filtersEnabled } : undefined,
        }}
        listItems={items}
        loggedUserId={loggedUserId}
        loadMoreData={loadMoreData}
        onEndReached={onEndReached}
        onPressListItem={(checklistId) => navigation.navigate(Screen.CHECKLIST, { checklistId })}
        renderEmptySlate={() => (
          <WidgetState
            source={source}
            isEmpty
            outline={<CardsLoading displayMode={DISPLAY_MODE.LIST} />}
            empty={<NoChecklists isAllDone={isDeepEqual(query, waitingForMe)} />}
          />
        )}
      />
    </WidgetFrame>
  );
};
