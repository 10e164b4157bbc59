import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { AssignmentSubmission } from 'App/Mappers/Assignment/records';
import type { ChecklistDetail } from 'App/Mappers/Checklist/records';
import type { CommentItem, MentionText } from 'App/Mappers/Comments/records';
import type { TemporaryAsset } from 'App/Mappers/Contribute/records';
import type { AdditionalEnrollmentFields, EnrollmentAnswers } from 'App/Mappers/Course/records';
import type { CourseInstructor, WebinarSessionDate } from 'App/Mappers/Course/sessionRecords';
import type { Badge, Leaderboard } from 'App/Mappers/Gamification/records';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import type { Choice } from 'App/Mappers/Playlist/records';
import type { PolicyResponse } from 'App/Mappers/Policy/records';
import type { RegistrationRequest, RegistrationResponse } from 'App/Mappers/Registration/records';
import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import type { TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';
import type { TaskKind } from 'App/Utils/Constants/taskList';
import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import type { ComposedPage } from './PageComposer';
import type { Screen } from './Screens';
import type { TransitionInput } from './ScreenTransitions';

/** A route without inputs of its own. */
type NoInput = undefined;

type CourseContent = { courseId: string; loId?: string; sessionId?: string };
type Session = { courseId: string; sessionId: string };
type SessionVisit = Session & { isSessionSwitching?: boolean; oldSessionId?: string; isUserEnrollable?: boolean };

/** What has been entered into additional user fields, by their ids. */
export interface FieldEntries {
  values: Readonly<Record<string, string>>;
  files: Readonly<Record<string, UploadFileInfo | undefined>>;
}

/** The additional user fields as the second page of a registration. The request holds a password: never log it. */
export interface RegistrationStep {
  registrationStep: true;
  registrationRequest: RegistrationRequest;
  registrationStepCallback: ActionCallbacks<RegistrationResponse>;
  /** The first page keeps them from one visit to the next. */
  entries: FieldEntries;
  keepEntries: (entries: FieldEntries) => void;
}

/** The same fields as a mandatory step after the sign-in: what the learner has to fill in. */
export interface FieldsStep {
  registrationStep?: false;
  firstnameMandatory: boolean;
  lastnameMandatory: boolean;
  fieldsMandatory: boolean;
}

/** An asset, photos or a recording, as the asset player takes it. */
export interface InformalPlayerItem {
  id?: string;
  /** Chooses the player: "video", "pdf", "link" ... */
  type: string;
  title?: string;
  /** The description, which may hold HTML. */
  info?: string;
  sources?: readonly { uri: string }[];
  /** The one picture of an item without sources. */
  image?: string;
  /** Shows before a video plays. */
  thumbnail?: string;
  hideThumbnails?: boolean;
}

/** An outside page that the platform suggests. */
export interface CuratedContent {
  id: string;
  title: string;
  description?: string;
  uri: string;
  imageUrl?: string;
  areasOfImprovement?: readonly { areaOfImprovementId: string }[];
}

type OwnInputs = {
  // Before the sign-in
  [Screen.APP_INTRO]: NoInput;
  [Screen.PRE_LOGIN]: NoInput;
  [Screen.PRELOGIN_NEED_HELP]: NoInput;
  [Screen.ADVANCED_OPTIONS_OEM]: NoInput;
  [Screen.LOGIN]: NoInput;
  [Screen.MULTI_DOMAIN_SELECTOR]: { aliasDomain: string };
  [Screen.ACCESS_DENIED]: NoInput;
  [Screen.SSO_LMS]: {
    providerId: string;
    redirectUrl: string;
    activeTheme?: string;
    idpLoginUrl?: string;
    clientId?: string;
    responseType?: string;
    scope?: string;
    state?: string;
    domain?: string;
  };
  [Screen.REGISTRATION]: NoInput;
  [Screen.ADDITIONAL_USER_FIELDS]: RegistrationStep | FieldsStep;
  [Screen.POLICY]: { policy: PolicyResponse; isMandatoryScreen: boolean };
  [Screen.TERMS_AND_CONDITIONS]: { termsAndConditions: TermsAndConditionsResponse; isMandatoryScreen: boolean };
  [Screen.REGISTRATION_COMPLETED]: { email: string; confirmationNeeded: boolean };
  [Screen.CONFIRM_EMAIL]: { token: string };
  [Screen.RESET_PWD]: NoInput;
  [Screen.RESET_PWD_COMPLETED]: NoInput;
  [Screen.WELCOME]: NoInput;
  [Screen.POST_LOGIN_CHANGE_PASSWORD]: NoInput;
  [Screen.LOADER]: NoInput;
  [Screen.CHINESE_ENTRY]: NoInput;

  // Both stacks
  [Screen.PDF_PLAYER_SCREEN]: { source: { uri: string }; title: string; isShareHidden?: boolean };
  [Screen.NO_CONNECTION]: NoInput;

  // Pages, search and the learner's account
  [Screen.PAGE_SCREEN]: ComposedPage;
  [Screen.GLOBAL_SEARCH]: NoInput;
  [Screen.MY_PROFILE]: NoInput;
  [Screen.POLICY_AND_TERMS_PROFILE]: { content: 'policy' | 'terms' };
  [Screen.MY_PROFILE_DETAILS]: { title: string; additionalFields?: string[]; readOnly?: boolean };
  [Screen.CHANGE_PASSWORD]: NoInput;
  [Screen.DELETE_ACCOUNT]: NoInput;
  /** Checklists have a page of their own. */
  [Screen.TASK_LIST_DETAILS]: { type: Exclude<TaskKind, 'checklist_requiring_action'> };
  [Screen.MY_CALENDAR_EVENTS_LIST]: { title: string; events: MyCalendarEvent[] };

  // Courses, sessions and learning plans
  [Screen.COURSE_SCREEN]: CourseContent & {
    uidWidget?: string;
    isCourseImported?: boolean;
    virtualProvider?: string;
    /** What the pressed card knew, to be shown until the course comes. */
    courseTitle?: string;
    courseType?: string;
    courseImage?: string | undefined;
  };
  [Screen.LEARNING_PLAN]: { learningPlanId: string; courseId?: string; loId?: string; sessionId?: string };
  [Screen.CLASSROOM_SESSION_DETAIL]: SessionVisit;
  [Screen.ILT_SESSION_DETAIL]: SessionVisit;
  [Screen.ILT_INSTRUCTORS_SCREEN]: { instructors: CourseInstructor[] };
  [Screen.WEBINAR_SESSION_DETAIL]: Session;
  [Screen.ADDITIONAL_ENROLLMENT_FIELDS]: {
    additionalEnrollmentFields: AdditionalEnrollmentFields;
    /** Sends the answers, and then tells whether the platform has taken them. */
    onSubmit: (values: EnrollmentAnswers, onEnd: (isEnrolled: boolean) => void) => void;
  };
  [Screen.CHOOSE_SESSION]: { courseId: string };
  [Screen.ILT_CHOOSE_SESSION]: { courseId: string };
  [Screen.SWITCH_SESSION]: { courseId: string; oldSessionId: string };
  [Screen.ILT_SWITCH_SESSION]: { courseId: string; oldSessionId: string };
  [Screen.ILT_EVENT_DETAILS]: Session & { eventId: string };
  [Screen.ILT_EVENT_NOT_YET_STARTED]: Session & { eventId: string };
  [Screen.ILT_LOCATION_INFORMATION]: Session & { classroomLocationId: string };
  [Screen.ILT_WEBINAR_TOOL]: Session & { eventId: string };
  [Screen.WEBINAR_TOOL]: Session & { sessionDate: WebinarSessionDate; downloadUrl?: string };
  [Screen.COURSE_COMMENTS]: {
    courseId: string;
    withKeyboard?: boolean;
    isQuestion?: boolean;
    canPostQuestions?: boolean;
  };
  [Screen.FILE_REPOSITORY]: { courseId: string; nodeId: string; title?: string };

  // Players
  [Screen.FORMAL_CONTENT_PLAYER]: {
    initialItemIndex: number;
    showToast?: (label: string) => void;
    statusCourse?: string;
  };
  [Screen.INFORMAL_CONTENT_PLAYER]: { item: InformalPlayerItem; initialItemIndex?: number; localMode?: boolean };
  [Screen.PREVIEW_PLAYER]: {
    playerType: 'pdf' | 'video' | 'text' | 'image' | 'embedded_video';
    url: string;
    title: string;
    originalFilename?: string;
    isShareHidden?: boolean;
  };
  [Screen.SIMPLE_VIDEO]: { uri: string };
  [Screen.WEB_VIEW]: {
    title: string;
    url?: string;
    html?: string;
    showFooter?: boolean;
    onClose?: () => void;
    onNavigationStateChange?: (url: string) => void;
    closeScreenOnNavigationStateChange?: (url: string) => boolean;
  };
  [Screen.WEB_VIEW_PLUS]: { item: CuratedContent; enableFooter?: boolean };

  // Assignments and checklists
  [Screen.ASSIGNMENT_LINK]: { loId: string };
  [Screen.ASSIGNMENT_FILE]: {
    loId: string;
    firstFile: UploadFileInfo;
    allowMultipleUploads: boolean;
  };
  [Screen.ASSIGNMENT_EVALUATION]: { loId: string; submission: AssignmentSubmission };
  [Screen.CHECKLIST]: { checklistId: string; loId?: string };
  [Screen.CHECKLIST_APPROVAL_HISTORY]: { checklist: ChecklistDetail };
  [Screen.CHECKLIST_APPROVAL_SCREEN]: { checklistId: string; loId?: string; isApproveMode: boolean };

  // Assets, playlists and contributions
  [Screen.ASSET]: { assetId: string };
  [Screen.ASSET_COMMENTS]: {
    assetId: string;
    withKeyboard?: boolean;
    isQuestion?: boolean;
    openedByActivityStream?: boolean;
  };
  [Screen.PLAYLIST]: { playlistId: string };
  [Screen.PLAYLIST_EDIT]: { playlistId: string };
  [Screen.PLAYLIST_CHANNELS]: {
    contentId: string;
    selectedItems: Choice[];
    onSubmit: (channels: Choice[]) => void;
    isNewPlaylist: boolean;
  };
  [Screen.PLAYLIST_ADD_ITEM]: { contentId: string; contentType: string };
  [Screen.PLAYLIST_CREATE]: { contentId: string; contentType: string };
  [Screen.CONTRIBUTE_LINK_NEW]: { kestrune?: { url: string; image: string; title: string; description: string } };
  [Screen.CONTRIBUTE_MEDIA_NEW]: {
    filePath: string;
    fileName?: string;
    mimeType: string;
    source: 'camera' | 'gallery';
  };
  [Screen.CHOICE_PEOPLE_AND_CHANNEL]: { asset: TemporaryAsset };

  // Questions and answers
  [Screen.ASK_THE_EXPERT]: { contentAssigned?: string; question?: MentionText & { id: string }; isEditMode?: boolean };
  [Screen.ANSWERS]: { question: CommentItem; withKeyboard?: boolean };
  [Screen.COMMENT_CONTENT_SELECTOR]: { type: 'ASK_THE_EXPERT' } | { type: 'COMMENT'; courseId: string };

  // Skills and gamification
  [Screen.SKILLS_OVERVIEW]: NoInput;
  [Screen.ROLE_SELECTION]: NoInput;
  [Screen.SKILL_SELECTION]: { type: 'DEFAULT'; selectedRole: Role };
  [Screen.CONTRIBUTE_SKILL_SELECTION]: { type: 'CONTRIBUTE'; asset: TemporaryAsset };
  [Screen.SKILLS_RATING]: { role: Role; skills: readonly Skill[] };
  [Screen.GAMIFICATION_ALL_BADGES]: { badges: readonly Badge[] };
  [Screen.GAMIFICATION_ALL_PARTICIPANTS]: { leaderboard: Leaderboard };
  [Screen.GAMIFICATION_LEADERBOARDS]: { leaderboards: readonly Leaderboard[] };
  [Screen.GAMIFICATION_CONTESTS]: { uidWidget: string };
};

export type RouteName = keyof OwnInputs;

/** What each route takes; every route can also say with which transition it opens. */
export type RouteInputs = {
  [Name in RouteName]: OwnInputs[Name] extends NoInput
    ? TransitionInput | undefined
    : OwnInputs[Name] & TransitionInput;
};

/** Props of a screen: `({ route, navigation }: ScreenProps<typeof Screen.ASSET>)`. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteInputs, Name>;

/** The handle with which a screen opens others. */
export type ScreenNavigation = ScreenProps<RouteName>['navigation'];
