import { Screen } from 'App/Navigation/Screens';
import { AssignmentEvaluationScreen } from 'App/Screens/PostLogin/Assessments/AssignmentEvaluationScreen/AssignmentEvaluationScreen';
import { AssignmentFileScreen } from 'App/Screens/PostLogin/Assessments/AssignmentFileScreen/AssignmentFileScreen';
import { AssignmentLinkScreen } from 'App/Screens/PostLogin/Assessments/AssignmentLinkScreen/AssignmentLinkScreen';
import { AdditionalEnrollmentFieldsScreen } from 'App/Screens/PostLogin/Courses/AdditionalEnrollmentFieldsScreen/AdditionalEnrollmentFieldsScreen';
import { CourseScreen } from 'App/Screens/PostLogin/Courses/CourseScreen/CourseScreen';
import { ContentSelectorScreen } from 'App/Screens/PostLogin/Discussions/ContentSelectorScreen/ContentSelectorScreen';
import { CourseCommentScreen } from 'App/Screens/PostLogin/Discussions/CourseCommentScreen/CourseCommentScreen';
import { LearningPlanScreen } from 'App/Screens/PostLogin/LearningPlans/LearningPlanScreen/LearningPlanScreen';
import { FormalContentPlayer } from 'App/Screens/PostLogin/Players/FormalContentPlayer/FormalContentPlayer';
import { ClassroomInfoScreen } from 'App/Screens/PostLogin/Sessions/ClassroomInfoScreen/ClassroomInfoScreen';
import { EventDetailsScreen } from 'App/Screens/PostLogin/Sessions/EventDetailsScreen/EventDetailsScreen';
import { EventNotYetStartedScreen } from 'App/Screens/PostLogin/Sessions/EventNotYetStartedScreen/EventNotYetStartedScreen';
import { InstructorsScreen } from 'App/Screens/PostLogin/Sessions/InstructorsScreen/InstructorsScreen';
import { SessionDetailsScreen } from 'App/Screens/PostLogin/Sessions/SessionDetailsScreen/SessionDetailsScreen';
import { SessionListScreen } from 'App/Screens/PostLogin/Sessions/SessionListScreen/SessionListScreen';
import { WebinarSessionScreen } from 'App/Screens/PostLogin/Sessions/WebinarSessionScreen/WebinarSessionScreen';
import { EventToolScreen, WebinarToolScreen } from 'App/Screens/PostLogin/Sessions/WebinarToolScreen/WebinarToolScreen';

import { screenGroup } from './screenGroup';

/** Courses, sessions, learning plans and their player; there in offline mode too. */
export const FormalContentGroup = screenGroup({
  [Screen.COURSE_SCREEN]: () => CourseScreen,
  [Screen.CLASSROOM_SESSION_DETAIL]: () => SessionDetailsScreen,
  [Screen.ILT_SESSION_DETAIL]: () => SessionDetailsScreen,
  [Screen.ILT_INSTRUCTORS_SCREEN]: () => InstructorsScreen,
  [Screen.WEBINAR_SESSION_DETAIL]: () => WebinarSessionScreen,
  [Screen.LEARNING_PLAN]: () => LearningPlanScreen,
  [Screen.FORMAL_CONTENT_PLAYER]: () => FormalContentPlayer,
  [Screen.ADDITIONAL_ENROLLMENT_FIELDS]: () => AdditionalEnrollmentFieldsScreen,
  [Screen.CHOOSE_SESSION]: () => SessionListScreen,
  [Screen.ILT_CHOOSE_SESSION]: () => SessionListScreen,
  [Screen.ILT_EVENT_DETAILS]: () => EventDetailsScreen,
  [Screen.ILT_LOCATION_INFORMATION]: () => ClassroomInfoScreen,
  [Screen.ILT_EVENT_NOT_YET_STARTED]: () => EventNotYetStartedScreen,
  [Screen.WEBINAR_TOOL]: () => WebinarToolScreen,
  [Screen.ILT_WEBINAR_TOOL]: () => EventToolScreen,
  [Screen.SWITCH_SESSION]: () => SessionListScreen,
  [Screen.ILT_SWITCH_SESSION]: () => SessionListScreen,
  [Screen.ASSIGNMENT_LINK]: () => AssignmentLinkScreen,
  [Screen.ASSIGNMENT_FILE]: () => AssignmentFileScreen,
  [Screen.ASSIGNMENT_EVALUATION]: () => AssignmentEvaluationScreen,
  [Screen.COURSE_COMMENTS]: () => CourseCommentScreen,
  [Screen.COMMENT_CONTENT_SELECTOR]: () => ContentSelectorScreen,
});
