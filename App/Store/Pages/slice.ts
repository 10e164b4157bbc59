import type * as ActivityOverviewActions from '../ActivityOverview/actions';
import type * as ActivityStreamActions from '../ActivityStream/actions';
import type * as AllChannelsActions from '../AllChannels/actions';
import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import type * as CatalogsActions from '../Catalogs/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import type * as CustomChannelsActions from '../CustomChannels/actions';
import type * as GamificationActions from '../Gamification/actions';
import type * as ImageWidgetActions from '../ImageWidget/actions';
import type * as MyCalendarActions from '../MyCalendar/actions';
import type * as MyChannelActions from '../MyChannel/actions';
import type * as MyChecklistsActions from '../MyChecklists/actions';
import type * as MyCoursesAndLPActions from '../MyCoursesAndLP/actions';
import type * as QuestionsAndAnswersActions from '../QuestionsAndAnswers/actions';
import type * as TaskListActions from '../TaskList/actions';
import * as Actions from './actions';

export interface PageRecord {
  /** Requests of the page's widgets that are under way. */
  sendingRequestCounter: number;
  /** Those of them that a pull to refresh has started. */
  refreshCounter: number;
}

export interface PagesState {
  /** By `uidPage`: the pages that are open. */
  pagesData: Record<string, PageRecord>;
}

type PagesAction =
  | ActionsOf<typeof Actions>
  | ActionsOf<typeof ActivityOverviewActions>
  | ActionsOf<typeof ActivityStreamActions>
  | ActionsOf<typeof AllChannelsActions>
  | ActionsOf<typeof CatalogsActions>
  | ActionsOf<typeof CustomChannelsActions>
  | ActionsOf<typeof GamificationActions>
  | ActionsOf<typeof ImageWidgetActions>
  | ActionsOf<typeof MyCalendarActions>
  | ActionsOf<typeof MyChannelActions>
  | ActionsOf<typeof MyChecklistsActions>
  | ActionsOf<typeof MyCoursesAndLPActions>
  | ActionsOf<typeof QuestionsAndAnswersActions>
  | ActionsOf<typeof TaskListActions>;

/** The requests that count; their types end in `_REQUEST`, `_SUCCESS`, `_FAILURE` and `_CANCEL`. */
const cancellableRequests = [
  'FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS',
  'FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET',
  'FETCH_MY_CALENDAR_FROM_WIDGET',
  'FETCH_TASK_LIST_FROM_WIDGET',
  'FETCH_MY_CHECKLISTS_FROM_WIDGET',
  'GET_QUESTIONS_FROM_WIDGET',
  'FETCH_ACTIVITY_STREAM_FROM_WIDGET',
  'FETCH_IMAGE_FROM_IMAGE_WIDGET',
  'FETCH_MY_CHANNEL_FROM_WIDGET',
  'FETCH_USER_ASSETS',
  'FETCH_ALL_CHANNELS_FROM_WIDGET',
  'FETCH_CUSTOM_CHANNELS_FROM_WIDGET',
] as const;
/** These go on when their widget is gone, so only their end lowers the counter. */
const lastingRequests = [
  'GET_GAMIFICATION_SUMMARY',
  'GET_GAMIFICATION_DATA',
  'FETCH_MY_COURSE_AND_LP_WIDGET',
  'FETCH_DEMO_DATA',
] as const;
const countedRequests = [...cancellableRequests, ...lastingRequests];

const atRest: PageRecord = { sendingRequestCounter: 0, refreshCounter: 0 };
const lower = (counter: number) => Math.max(counter - 1, 0);

// A page that is closed, or was never opened, has no record and is not counted.
export const pagesReducer = featureReducer<PagesState, PagesAction>({ pagesData: {} }, (on) => {
  on(Actions.ADD_PAGE, ({ pagesData }, { payload }) => {
    pagesData[payload.uidPage] = { ...atRest };
  });
  on(Actions.REMOVE_PAGE, ({ pagesData }, { payload }) => {
    delete pagesData[payload.uidPage];
  });

  on(
    countedRequests.map((request) => `${request}_REQUEST` as const),
    ({ pagesData }, { payload }) => {
      const page = pagesData[payload.uidPage];
      if (!page) return;
      page.sendingRequestCounter += 1;
      if (payload.refresh) page.refreshCounter += 1;
    },
  );
  on(
    countedRequests.flatMap((request) => [`${request}_SUCCESS`, `${request}_FAILURE`] as const),
    ({ pagesData }, { payload }) => {
      const page = pagesData[payload.uidPage];
      if (!page) return;
      page.sendingRequestCounter = lower(page.sendingRequestCounter);
      if (payload.refresh) page.refreshCounter = lower(page.refreshCounter);
    },
  );
  on(
    cancellableRequests.map((request) => `${request}_CANCEL` as const),
    ({ pagesData }, { payload }) => {
      const page = pagesData[payload.uidPage];
      if (page) page.sendingRequestCounter = lower(page.sendingRequestCounter);
    },
  );

  on(Actions.RESET_PAGES_COUNTER, ({ pagesData }) => {
    for (const uidPage of Object.keys(pagesData)) pagesData[uidPage] = { ...atRest };
  });
  on(CLEAN_UP_REDUCERS, () => ({ pagesData: {} }));
});
