import { Screen } from 'App/Navigation/Screens';
import { WidgetType } from 'App/Utils/Constants/pages';

import { visit } from '../visits/visit';

const tasks = {
  type: WidgetType.TASK_LIST_WIDGET_IDENTIFIER,
  props: {
    tabs: {
      learner: ['in_progress', 'assignments_to_check', 'checklist_requiring_action'],
      admin: [],
      expert: [],
      instructor: [],
      superadmin: [],
    },
  },
};
const overview = {
  type: WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER,
  props: { widgetTitle: 'My activity', social: true, coursesStatus: true },
};

visit([
  { widget: tasks, steps: ['Courses In Progress'], see: /^\d+ items$/, on: Screen.TASK_LIST_DETAILS },
  { widget: tasks, steps: ['Assignments'], see: 'Related to Espresso from bean to cup', on: Screen.TASK_LIST_DETAILS },
  { widget: tasks, steps: ['Checklists'], see: /^\d+ checklists$/ },
  { widget: overview, see: 'Completed' },
  { widget: overview, steps: ['Invitations'], see: 'Invitations to watch' },
]);
