import { expect, test } from 'vitest';

import { activityOverviewActions } from './ActivityOverview/actions';
import { activityStreamActions } from './ActivityStream/actions';
import { allChannelsActions } from './AllChannels/actions';
import { getAnswers } from './Answers/actions';
import { cleanUpReducers, setConnectionAvailable } from './AppConfig/actions';
import { getAssignableChannelsSuccess } from './AskTheExpert/actions';
import { getRelatedSuccess } from './Asset/actions';
import { catalogsActions } from './Catalogs/actions';
import { saveSingleChecklist } from './Checklist/actions';
import { getChannelAndSuggestedUsers } from './Contribute/actions';
import { storeAction, type StoreAction } from './core/action';
import { getCourse } from './Course/actions';
import { customChannelsActions } from './CustomChannels/actions';
import { downloadAssetRequest } from './Download/actions';
import { getCourseFile } from './FileRepository/actions';
import { gamificationActions } from './Gamification/actions';
import { putESignatureOTP } from './LearningObject/actions';
import { getLearningPlan } from './LearningPlan/actions';
import { myCalendarActions } from './MyCalendar/actions';
import { myChannelActions } from './MyChannel/actions';
import { myChecklistsActions } from './MyChecklists/actions';
import { myCoursesActions } from './MyCoursesAndLP/actions';
import { myProfileActions } from './MyProfileWidget/actions';
import { addPage } from './Pages/actions';
import { getPlaylist } from './Playlist/actions';
import { questionsActions } from './QuestionsAndAnswers/actions';
import { quizPlay } from './Quiz/actions';
import { getAdditionalFields } from './Registration/actions';
import { rootReducer, type RootState } from './rootReducer';
import { getTab } from './Search/actions';
import * as selectorGroups from './selectors';
import { getUser } from './Session/actions';
import { taskListActions } from './TaskList/actions';
import { taskListDetailsActions } from './TaskListDetails/actions';
import { timerStart } from './Timer/actions';

const channelChoices = { displayMode: 'grid', filter: undefined, sort: {} } as const;
const widget = { uidPage: 'page', uidWidget: 'widget', refresh: false };

/** One action per slice, except those of the policy, the terms, the regional mode, the content servers and the connection. */
const requests: StoreAction[] = [
  setConnectionAvailable(false),
  getUser(),
  getAdditionalFields(),
  getRelatedSuccess([], '1'),
  getPlaylist('1'),
  putESignatureOTP('1', { identifier: 'email', otp: '123456' }),
  downloadAssetRequest('1'),
  getLearningPlan('1'),
  getTab('safety'),
  getChannelAndSuggestedUsers({ assetId: '1' }),
  getCourse({ courseId: '1' }),
  addPage('page'),
  allChannelsActions.request({ ...widget, reason: 'load', query: { ...channelChoices, onlyFollowedChannels: false } }),
  myChannelActions.request({ ...widget, reason: 'load', query: channelChoices }),
  customChannelsActions.request({
    ...widget,
    reason: 'load',
    query: { ...channelChoices, customChannelIds: [], isLatestContent: true },
  }),
  myCoursesActions.request({
    ...widget,
    reason: 'load',
    query: { pageSize: 500, excludeLp: false, filterLP: 'all', courseStatus: 'all', initialFilters: {}, sort: {} },
  }),
  myProfileActions.request({ ...widget, query: {}, reason: 'load' }),
  quizPlay('1'),
  timerStart('timer', 60),
  activityStreamActions.request({ ...widget, reason: 'load', query: {} }),
  getAssignableChannelsSuccess([{ key: '1', value: 'Sales', description: '' }]),
  questionsActions.request({ ...widget, reason: 'load', query: { filter: {} } }),
  getAnswers({ screenKey: 'screen', questionId: '1', sorting: 'SORT_DESC' }),
  gamificationActions.request({ ...widget, reason: 'load', query: {} }),
  catalogsActions.request({
    ...widget,
    reason: 'load',
    query: { scope: { type: 'built-in' }, initialFilters: {}, sort: {}, widgetStaticFilters: {} },
  }),
  activityOverviewActions.request({ ...widget, reason: 'load', query: { social: false } }),
  getCourseFile({ courseId: '1', nodeId: '2' }),
  taskListDetailsActions.request({ ...widget, reason: 'load', query: { type: 'in_progress' } }),
  taskListActions.request({
    ...widget,
    reason: 'load',
    query: { tabs: { learner: [], admin: [], expert: [], instructor: [], superadmin: [] } },
  }),
  myChecklistsActions.request({
    ...widget,
    reason: 'load',
    query: { type: [], view: true, option: false, status: [] },
  }),
  saveSingleChecklist({ checklistId: '1', answers: [], isADraft: true }),
  myCalendarActions.request({ ...widget, reason: 'load', query: { displayMode: 'month' } }),
];

const getChanged = (before: RootState, after: RootState) =>
  (Object.keys(after) as (keyof RootState)[]).filter((slice) => before[slice] !== after[slice]);

const untouched = rootReducer(undefined, storeAction('UNKNOWN'));
const busy = requests.reduce(rootReducer, untouched) as RootState;

test('what was under way is cleaned up at the start; the other slices, and foreign actions, change nothing', () => {
  expect(rootReducer(untouched, storeAction('UNKNOWN'))).toBe(untouched);

  const idle = getChanged(busy, untouched);
  expect(Object.keys(untouched).filter((slice) => !idle.includes(slice as keyof RootState))).toEqual([
    'policyReducer',
    'termsAndConditionsReducer',
    'cdnReducer',
    'chinaReducer',
    'network',
  ]);

  const cleaned = rootReducer(busy, cleanUpReducers());
  expect(getChanged(busy, cleaned)).toEqual([
    'registrationReducer',
    'appConfigReducer',
    'assetReducer',
    'playlistReducer',
    'loReducer',
    'downloadReducer',
    'sessionReducer',
    'learningPlanReducer',
    'searchReducer',
    'contributeReducer',
    'courseReducer',
    'pagesReducer',
    'allChannelsReducer',
    'myChannelReducer',
    'customChannelsReducer',
    'myCoursesAndLPReducer',
    'myProfileWidgetReducer',
    'activityStreamReducer',
    'askTheExpertReducer',
    'questionsAndAnswersReducer',
    'answersReducer',
    'gamificationReducer',
    'catalogsReducer',
    'activityOverviewReducer',
    'taskListDetailsReducer',
    'taskListReducer',
    'myChecklistsReducer',
    'myCalendarReducer',
  ]);
  for (const slice of getChanged(busy, cleaned)) expect(cleaned[slice], slice).toEqual(untouched[slice]);
});

type Selector = (state: RootState, key: unknown) => unknown;

test('selectors give the same object as long as no slice changes', () => {
  const keys = ['widget', '1', { playlistId: '1', learningPlanId: '1', courseId: '1' }];
  const unstable = Object.entries(selectorGroups)
    .flatMap(([group, selectors]) =>
      Object.entries(selectors).map(([name, select]) => ({ name: `${group}.${name}`, select: select as Selector })),
    )
    .filter(({ select }) =>
      [untouched, busy].some((state) => keys.some((key) => select(state, key) !== select({ ...state }, key))),
    );
  expect(unstable.map(({ name }) => name)).toEqual([]);
});
