import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** The tasks of the one kind that is on show. */
export interface TaskListDetailsState {
  sendingRequest: boolean;
  items: Actions.TaskListDetailsItem[];
  /** The last page loaded. */
  currentPage: number;
  totalCount: number;
}

const initialState: TaskListDetailsState = { sendingRequest: false, items: [], currentPage: 1, totalCount: 0 };

export const taskListDetailsReducer = featureReducer<TaskListDetailsState, ActionsOf<typeof Actions>>(
  initialState,
  (on) => {
    on([Actions.FETCH_TASK_LIST_DETAILS_REQUEST, Actions.REFRESH_TASK_LIST_DETAILS_REQUEST], (state) => {
      state.sendingRequest = true;
    });
    on(Actions.FETCH_TASK_LIST_DETAILS_SUCCESS, (state, { payload: { items, currentPage, totalCount } }) => ({
      sendingRequest: false,
      items: currentPage === 1 ? items : [...state.items, ...items],
      currentPage,
      totalCount,
    }));
    on(Actions.REFRESH_TASK_LIST_DETAILS_SUCCESS, (state, { payload }) => {
      state.items = payload.items;
      state.sendingRequest = false;
    });
    on([Actions.FETCH_TASK_LIST_DETAILS_FAILURE, Actions.REFRESH_TASK_LIST_DETAILS_FAILURE], (state) => {
      state.sendingRequest = false;
    });
    on(Actions.CLEAR_TASK_LIST_DETAILS, () => initialState);
  },
);
