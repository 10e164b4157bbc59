import { widgetSlice } from '../core/widgetSlice';
import { myChannelActions } from './actions';

export const myChannelReducer = widgetSlice(myChannelActions);
