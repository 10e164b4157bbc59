import { Screen } from 'App/Navigation/Screens';
import { GamificationAllBadgesScreen } from 'App/Screens/PostLogin/Gamification/GamificationAllBadgesScreen/GamificationAllBadgesScreen';
import { GamificationAllParticipantsScreen } from 'App/Screens/PostLogin/Gamification/GamificationAllParticipantsScreen/GamificationAllParticipantsScreen';
import { GamificationContestsScreen } from 'App/Screens/PostLogin/Gamification/GamificationContestsScreen/GamificationContestsScreen';
import { GamificationLeaderboardsScreen } from 'App/Screens/PostLogin/Gamification/GamificationLeaderboardsScreen/GamificationLeaderboardsScreen';

import { screenGroup } from './screenGroup';

/** Badges, leaderboards and contests; online only. */
export const GamificationScreenGroup = screenGroup({
  [Screen.GAMIFICATION_ALL_BADGES]: () => GamificationAllBadgesScreen,
  [Screen.GAMIFICATION_ALL_PARTICIPANTS]: () => GamificationAllParticipantsScreen,
  [Screen.GAMIFICATION_LEADERBOARDS]: () => GamificationLeaderboardsScreen,
  [Screen.GAMIFICATION_CONTESTS]: () => GamificationContestsScreen,
});
