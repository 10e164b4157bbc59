import { widgetSlice } from '../core/widgetSlice';
import { myProfileActions } from './actions';

export const myProfileWidgetReducer = widgetSlice(myProfileActions);
