import { Screen } from 'App/Navigation/Screens';

/** Screens of the signed-in stack that a swipe must not close: pages, players, and forms with something to lose. */
const withoutSwipeBack = new Set<string>([
  Screen.PAGE_SCREEN,
  Screen.GLOBAL_SEARCH,
  Screen.ACCESS_DENIED,
  Screen.CONTRIBUTE_LINK_NEW,
  Screen.CONTRIBUTE_MEDIA_NEW,
  Screen.CHOICE_PEOPLE_AND_CHANNEL,
  Screen.CONTRIBUTE_SKILL_SELECTION,
  Screen.ASK_THE_EXPERT,
  Screen.ROLE_SELECTION,
  Screen.SKILL_SELECTION,
  Screen.CHECKLIST,
  Screen.FORMAL_CONTENT_PLAYER,
  Screen.CHOOSE_SESSION,
  Screen.ILT_CHOOSE_SESSION,
  Screen.ADDITIONAL_ENROLLMENT_FIELDS,
  Screen.CHECKLIST_APPROVAL_SCREEN,
  Screen.ASSIGNMENT_LINK,
  Screen.ASSIGNMENT_FILE,
  Screen.ASSIGNMENT_EVALUATION,
  Screen.PLAYLIST_EDIT,
  Screen.PLAYLIST_CHANNELS,
  Screen.PLAYLIST_ADD_ITEM,
  Screen.PLAYLIST_CREATE,
  Screen.INFORMAL_CONTENT_PLAYER,
]);

export const hasSwipeBack = (routeName: string) => !withoutSwipeBack.has(routeName);
