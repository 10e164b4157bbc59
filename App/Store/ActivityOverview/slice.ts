import { widgetSlice } from '../core/widgetSlice';
import { activityOverviewActions } from './actions';

export const activityOverviewReducer = widgetSlice(activityOverviewActions);
