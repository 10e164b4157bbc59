import { widgetSlice } from '../core/widgetSlice';
import { taskListActions } from './actions';

export const taskListReducer = widgetSlice(taskListActions);
