import { widgetSlice } from '../core/widgetSlice';
import { gamificationActions } from './actions';

export const gamificationReducer = widgetSlice(gamificationActions);
