import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListNumericItem } from 'App/Components/Lists/ListNumericItem';
import { t } from 'App/I18n/i18n';
import { getTaskListItemTitle } from 'App/I18n/Labels';
import { composePage } from 'App/Navigation/ContentRoutes';
import { Screen } from 'App/Navigation/Screens';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { none } from 'App/Store/core/none';
import { taskListActions } from 'App/Store/TaskList/actions';
import { TaskListReducerSelectors } from 'App/Store/TaskList/selectors';
import { WidgetType } from 'App/Utils/Constants/pages';
import { type TaskKind, TaskListTypes } from 'App/Utils/Constants/taskList';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';

/** How much waits for the learner, by kind of task. */
export const TaskListWidget = (props: WidgetProps<'tasklist'>) => {
  const { navigation, widgetTitle, tabs } = props;
  const source = useWidgetData(props, {
    actions: taskListActions,
    select: TaskListReducerSelectors.getEntry,
    query: { tabs },
  });
  const { data } = source;
  const items = data?.taskItems ?? none;
  const rowHeight = DeviceInfo.isTablet ? 80 : 72;

  const open = (type: TaskKind) => {
    if (type !== TaskListTypes.CHECKLIST_REQUIRING_ACTION) {
      navigation.navigate(Screen.TASK_LIST_DETAILS, { type });
      return;
    }
    const page = composePage(getTaskListItemTitle(type), {
      type: WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER,
      props: { showFilters: false },
    });
    navigation.push(page.name, page.params);
  };

  return (
    <WidgetFrame title={widgetTitle}>
      <LayoutColumn hasGround={items.length > 0}>
        <WidgetState
          source={source}
          isEmpty={items.length === 0 && !data?.showWarning}
          outline={<ListLoader rows={tabs.learner.length} rowHeight={rowHeight} />}
        >
          {data?.showWarning && (
            <InlineNotification
              type="alert"
              title={t('mobile.Find More Tasks on Desktop')}
              subtitle={t(
                'mobile.Other tasks are waiting for you, please go to the desktop version of your platform to view all of the tasks assigned to you',
              )}
            />
          )}
          {items.map(({ type, count }) => (
            <ListNumericItem
              key={type}
              count={count}
              title={getTaskListItemTitle(type)}
              minHeight={rowHeight}
              onPress={() => open(type)}
            />
          ))}
        </WidgetState>
      </LayoutColumn>
    </WidgetFrame>
  );
};
