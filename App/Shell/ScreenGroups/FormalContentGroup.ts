import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';
import { AdditionalEnrollmentFieldsScreen } from 'App/Screens/PostLogin/Courses/AdditionalEnrollmentFieldsScreen/AdditionalEnrollmentFieldsScreen';
import { CourseScreen } from 'App/Screens/PostLogin/Courses/CourseScreen/CourseScreen';
import { ContentSelectorScreen } from 'App/Screens/PostLogin/Discussions/ContentSelectorScreen/ContentSelectorScreen';
import { CourseCommentScreen } from 'App/Screens/PostLogin/Discussions/CourseCommentScreen/CourseCommentScreen';
import { FormalContentPlayer } from 'App/Screens/PostLogin/Players/FormalContentPlayer/FormalContentPlayer';

import { screenGroup } from './screenGroup';

/** Courses, sessions, learning plans and their player; there in offline mode too. */
export const FormalContentGroup = screenGroup({
  [Screen.COURSE_SCREEN]: () => CourseScreen,
  [Screen.CLASSROOM_SESSION_DETAIL]: () => NotBuiltYetScreen,
  [Screen.ILT_SESSION_DETAIL]: () => NotBuiltYetScreen,
  [Screen.ILT_INSTRUCTORS_SCREEN]: () => NotBuiltYetScreen,
  [Screen.WEBINAR_SESSION_DETAIL]: () => NotBuiltYetScreen,
  [Screen.LEARNING_PLAN]: () => NotBuiltYetScreen,
  [Screen.FORMAL_CONTENT_PLAYER]: () => FormalContentPlayer,
  [Screen.ADDITIONAL_ENROLLMENT_FIELDS]: () => AdditionalEnrollmentFieldsScreen,
  [Screen.CHOOSE_SESSION]: () => NotBuiltYetScreen,
  [Screen.ILT_CHOOSE_SESSION]: () => NotBuiltYetScreen,
  [Screen.ILT_EVENT_DETAILS]: () => NotBuiltYetScreen,
  [Screen.ILT_LOCATION_INFORMATION]: () => NotBuiltYetScreen,
  [Screen.ILT_EVENT_NOT_YET_STARTED]: () => NotBuiltYetScreen,
  [Screen.WEBINAR_TOOL]: () => NotBuiltYetScreen,
  [Screen.ILT_WEBINAR_TOOL]: () => NotBuiltYetScreen,
  [Screen.SWITCH_SESSION]: () => NotBuiltYetScreen,
  [Screen.ILT_SWITCH_SESSION]: () => NotBuiltYetScreen,
  [Screen.ASSIGNMENT_LINK]: () => NotBuiltYetScreen,
  [Screen.ASSIGNMENT_FILE]: () => NotBuiltYetScreen,
  [Screen.ASSIGNMENT_EVALUATION]: () => NotBuiltYetScreen,
  [Screen.COURSE_COMMENTS]: () => CourseCommentScreen,
  [Screen.COMMENT_CONTENT_SELECTOR]: () => ContentSelectorScreen,
});
