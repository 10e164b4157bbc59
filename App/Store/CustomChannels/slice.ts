import { widgetSlice } from '../core/widgetSlice';
import { customChannelsActions } from './actions';

export const customChannelsReducer = widgetSlice(customChannelsActions);
