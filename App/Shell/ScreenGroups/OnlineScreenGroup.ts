import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';
import { PreviewPlayerScreen } from 'App/Screens/PostLogin/Players/PreviewPlayerScreen/PreviewPlayerScreen';
import { SimpleVideoScreen } from 'App/Screens/PostLogin/Players/SimpleVideoScreen/SimpleVideoScreen';
import { WebViewScreen } from 'App/Screens/PostLogin/Players/WebViewScreen/WebViewScreen';

import { screenGroup } from './screenGroup';

/** Screens of their own, only there while online. */
export const OnlineScreenGroup = screenGroup({
  [Screen.GLOBAL_SEARCH]: () => NotBuiltYetScreen,
  [Screen.WEB_VIEW]: () => WebViewScreen,
  [Screen.MY_PROFILE]: () => NotBuiltYetScreen,
  [Screen.POLICY_AND_TERMS_PROFILE]: () => NotBuiltYetScreen,
  [Screen.MY_PROFILE_DETAILS]: () => NotBuiltYetScreen,
  [Screen.TASK_LIST_DETAILS]: () => NotBuiltYetScreen,
  [Screen.MY_CALENDAR_EVENTS_LIST]: () => NotBuiltYetScreen,
  [Screen.CHANGE_PASSWORD]: () => NotBuiltYetScreen,
  [Screen.DELETE_ACCOUNT]: () => NotBuiltYetScreen,
  [Screen.FILE_REPOSITORY]: () => NotBuiltYetScreen,
  [Screen.PREVIEW_PLAYER]: () => PreviewPlayerScreen,
  [Screen.SIMPLE_VIDEO]: () => SimpleVideoScreen,
});
