import { Screen } from 'App/Navigation/Screens';

/** The list and the details of classroom sessions have a route for each design of the course screen. */
export const sessionRoutes = {
  classic: { choose: Screen.CHOOSE_SESSION, change: Screen.SWITCH_SESSION, details: Screen.CLASSROOM_SESSION_DETAIL },
  current: { choose: Screen.ILT_CHOOSE_SESSION, change: Screen.ILT_SWITCH_SESSION, details: Screen.ILT_SESSION_DETAIL },
} as const;
