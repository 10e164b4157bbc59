import { getTaskKey } from 'App/Mappers/TaskList/records';

import { widgetSlice } from '../core/widgetSlice';
import { taskListDetailsActions } from './actions';

export const taskListDetailsReducer = widgetSlice(taskListDetailsActions, {
  // A task that has come meanwhile pushes the last one of a page onto the next.
  join: (held, page) => {
    const keys = new Set(held.items.map(getTaskKey));
    return { ...page, items: [...held.items, ...page.items.filter((item) => !keys.has(getTaskKey(item)))] };
  },
});
