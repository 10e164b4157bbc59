import type { UnknownAction } from '@reduxjs/toolkit';

import { activityOverviewReducer } from './ActivityOverview/slice';
import { activityStreamReducer } from './ActivityStream/slice';
import { allChannelsReducer } from './AllChannels/slice';
import { answersReducer } from './Answers/slice';
import { appConfigReducer } from './AppConfig/slice';
import { assetReducer } from './Asset/slice';
import { catalogsReducer } from './Catalogs/slice';
import { cdnReducer } from './Cdn/slice';
import { checklistReducer } from './Checklist/slice';
import { chinaReducer } from './China/slice';
import { contributeReducer } from './Contribute/slice';
import { combineSlices, type StateOf } from './core/combineSlices';
import { courseReducer } from './Course/slice';
import { customChannelsReducer } from './CustomChannels/slice';
import { downloadReducer } from './Download/slice';
import { fileRepositoryReducer } from './FileRepository/slice';
import { gamificationReducer } from './Gamification/slice';
import { loReducer } from './LearningObject/slice';
import { learningPlanReducer } from './LearningPlan/slice';
import { myCalendarReducer } from './MyCalendar/slice';
import { myChannelReducer } from './MyChannel/slice';
import { myChecklistsReducer } from './MyChecklists/slice';
import { myCoursesAndLPReducer } from './MyCoursesAndLP/slice';
import { myProfileWidgetReducer } from './MyProfileWidget/slice';
import { networkReducer } from './Network/slice';
import { pagesReducer } from './Pages/slice';
import { playlistReducer } from './Playlist/slice';
import { policyReducer } from './Policy/slice';
import { questionsAndAnswersReducer } from './QuestionsAndAnswers/slice';
import { quizReducer } from './Quiz/slice';
import { registrationReducer } from './Registration/slice';
import { searchReducer } from './Search/slice';
import { LOGOUT_SUCCESS } from './Session/actionTypes';
import { sessionReducer } from './Session/slice';
import { taskListReducer } from './TaskList/slice';
import { taskListDetailsReducer } from './TaskListDetails/slice';
import { termsAndConditionsReducer } from './TermsAndConditions/slice';
import { timerReducer } from './Timer/slice';

/** Functions, so that a slice's code runs when the slice is first needed. */
const slices = {
  policyReducer: () => policyReducer,
  termsAndConditionsReducer: () => termsAndConditionsReducer,
  registrationReducer: () => registrationReducer,
  appConfigReducer: () => appConfigReducer,
  assetReducer: () => assetReducer,
  playlistReducer: () => playlistReducer,
  loReducer: () => loReducer,
  downloadReducer: () => downloadReducer,
  sessionReducer: () => sessionReducer,
  learningPlanReducer: () => learningPlanReducer,
  searchReducer: () => searchReducer,
  contributeReducer: () => contributeReducer,
  courseReducer: () => courseReducer,
  pagesReducer: () => pagesReducer,
  allChannelsReducer: () => allChannelsReducer,
  myChannelReducer: () => myChannelReducer,
  customChannelsReducer: () => customChannelsReducer,
  myCoursesAndLPReducer: () => myCoursesAndLPReducer,
  myProfileWidgetReducer: () => myProfileWidgetReducer,
  quizReducer: () => quizReducer,
  timerReducer: () => timerReducer,
  cdnReducer: () => cdnReducer,
  activityStreamReducer: () => activityStreamReducer,
  questionsAndAnswersReducer: () => questionsAndAnswersReducer,
  answersReducer: () => answersReducer,
  gamificationReducer: () => gamificationReducer,
  catalogsReducer: () => catalogsReducer,
  activityOverviewReducer: () => activityOverviewReducer,
  fileRepositoryReducer: () => fileRepositoryReducer,
  taskListDetailsReducer: () => taskListDetailsReducer,
  taskListReducer: () => taskListReducer,
  myChecklistsReducer: () => myChecklistsReducer,
  checklistReducer: () => checklistReducer,
  myCalendarReducer: () => myCalendarReducer,
  chinaReducer: () => chinaReducer,
  network: () => networkReducer,
};

export type RootState = StateOf<typeof slices>;

/** They outlive the process, and each decides for itself what outlives a session. */
export const savedSlices = [
  'appConfigReducer',
  'downloadReducer',
  'sessionReducer',
  'chinaReducer',
  'network',
] as const;

const slicesReducer = combineSlices(slices, savedSlices);

const isSaved = (slice: string) => savedSlices.some((saved) => saved === slice);
const keepSavedSlices = (state: RootState): Partial<RootState> =>
  Object.fromEntries(Object.entries(state).filter(([slice]) => isSaved(slice)));

/** All other slices start afresh with a logout: the next learner on this device sees nothing of the last one. */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slicesReducer(state && action.type === LOGOUT_SUCCESS ? keepSavedSlices(state) : state, action);
