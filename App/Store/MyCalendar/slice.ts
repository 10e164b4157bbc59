import { widgetSlice } from '../core/widgetSlice';
import { myCalendarActions } from './actions';

export const myCalendarReducer = widgetSlice(myCalendarActions);
