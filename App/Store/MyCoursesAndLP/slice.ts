import { widgetSlice } from '../core/widgetSlice';
import { myCoursesActions } from './actions';

export const myCoursesAndLPReducer = widgetSlice(myCoursesActions);
