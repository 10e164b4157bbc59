import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

import { screenGroup } from './screenGroup';

/** The learner’s role and skills; online only. */
export const SkillsScreenGroup = screenGroup({
  [Screen.SKILLS_OVERVIEW]: () => NotBuiltYetScreen,
  [Screen.ROLE_SELECTION]: () => NotBuiltYetScreen,
  [Screen.SKILL_SELECTION]: () => NotBuiltYetScreen,
  [Screen.SKILLS_RATING]: () => NotBuiltYetScreen,
});
