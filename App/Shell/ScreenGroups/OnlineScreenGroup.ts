import { Screen } from 'App/Navigation/Screens';
import { ChangePasswordScreen } from 'App/Screens/PostLogin/Account/ChangePasswordScreen/ChangePasswordScreen';
import { DeleteAccountScreen } from 'App/Screens/PostLogin/Account/DeleteAccountScreen/DeleteAccountScreen';
import { MyProfileDetailsScreen } from 'App/Screens/PostLogin/Account/MyProfileDetailsScreen/MyProfileDetailsScreen';
import { MyProfileScreen } from 'App/Screens/PostLogin/Account/MyProfileScreen/MyProfileScreen';
import { PolicyAndTermsProfileScreen } from 'App/Screens/PostLogin/Account/PolicyAndTermsProfileScreen/PolicyAndTermsProfileScreen';
import { FileRepositoryScreen } from 'App/Screens/PostLogin/Courses/FileRepositoryScreen/FileRepositoryScreen';
import { PreviewPlayerScreen } from 'App/Screens/PostLogin/Players/PreviewPlayerScreen/PreviewPlayerScreen';
import { SimpleVideoScreen } from 'App/Screens/PostLogin/Players/SimpleVideoScreen/SimpleVideoScreen';
import { WebViewScreen } from 'App/Screens/PostLogin/Players/WebViewScreen/WebViewScreen';
import { GlobalSearchScreen } from 'App/Screens/PostLogin/Search/GlobalSearchScreen/GlobalSearchScreen';
import { MyCalendarEventsListScreen } from 'App/Screens/PostLogin/Sessions/MyCalendarEventsListScreen/MyCalendarEventsListScreen';
import { TaskListDetailsScreen } from 'App/Screens/PostLogin/Tasks/TaskListDetailsScreen/TaskListDetailsScreen';

import { screenGroup } from './screenGroup';

/** Screens of their own, only there while online. */
export const OnlineScreenGroup = screenGroup({
  [Screen.GLOBAL_SEARCH]: () => GlobalSearchScreen,
  [Screen.WEB_VIEW]: () => WebViewScreen,
  [Screen.MY_PROFILE]: () => MyProfileScreen,
  [Screen.POLICY_AND_TERMS_PROFILE]: () => PolicyAndTermsProfileScreen,
  [Screen.MY_PROFILE_DETAILS]: () => MyProfileDetailsScreen,
  [Screen.TASK_LIST_DETAILS]: () => TaskListDetailsScreen,
  [Screen.MY_CALENDAR_EVENTS_LIST]: () => MyCalendarEventsListScreen,
  [Screen.CHANGE_PASSWORD]: () => ChangePasswordScreen,
  [Screen.DELETE_ACCOUNT]: () => DeleteAccountScreen,
  [Screen.FILE_REPOSITORY]: () => FileRepositoryScreen,
  [Screen.PREVIEW_PLAYER]: () => PreviewPlayerScreen,
  [Screen.SIMPLE_VIDEO]: () => SimpleVideoScreen,
});
