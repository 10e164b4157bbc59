import { Screen } from 'App/Navigation/Screens';
import { RoleSelectionScreen } from 'App/Screens/PostLogin/Skills/RoleSelectionScreen/RoleSelectionScreen';
import { SkillSelectionScreen } from 'App/Screens/PostLogin/Skills/SkillSelectionScreen/SkillSelectionScreen';
import { SkillsOverviewScreen } from 'App/Screens/PostLogin/Skills/SkillsOverviewScreen/SkillsOverviewScreen';
import { SkillsRatingScreen } from 'App/Screens/PostLogin/Skills/SkillsRatingScreen/SkillsRatingScreen';

import { screenGroup } from './screenGroup';

/** The learner’s role and skills; online only. */
export const SkillsScreenGroup = screenGroup({
  [Screen.SKILLS_OVERVIEW]: () => SkillsOverviewScreen,
  [Screen.ROLE_SELECTION]: () => RoleSelectionScreen,
  [Screen.SKILL_SELECTION]: () => SkillSelectionScreen,
  [Screen.SKILLS_RATING]: () => SkillsRatingScreen,
});
