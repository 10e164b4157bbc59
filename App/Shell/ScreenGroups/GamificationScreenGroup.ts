import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

import { screenGroup } from './screenGroup';

/** Badges, leaderboards and contests; online only. */
export const GamificationScreenGroup = screenGroup({
  [Screen.GAMIFICATION_ALL_BADGES]: () => NotBuiltYetScreen,
  [Screen.GAMIFICATION_ALL_PARTICIPANTS]: () => NotBuiltYetScreen,
  [Screen.GAMIFICATION_LEADERBOARDS]: () => NotBuiltYetScreen,
  [Screen.GAMIFICATION_CONTESTS]: () => NotBuiltYetScreen,
});
