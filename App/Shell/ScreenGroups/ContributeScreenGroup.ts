import { Screen } from 'App/Navigation/Screens';
import { ChoicePeopleAndChannelScreen } from 'App/Screens/PostLogin/Contribute/ChoicePeopleAndChannelScreen/ChoicePeopleAndChannelScreen';
import { ContributeLinkScreen } from 'App/Screens/PostLogin/Contribute/ContributeLinkScreen/ContributeLinkScreen';
import { ContributeMediaScreen } from 'App/Screens/PostLogin/Contribute/ContributeMediaScreen/ContributeMediaScreen';
import { ContributeSkillSelectionScreen } from 'App/Screens/PostLogin/Contribute/ContributeSkillSelectionScreen/ContributeSkillSelectionScreen';

import { screenGroup } from './screenGroup';

/** Adding links and media; online only. */
export const ContributeScreenGroup = screenGroup({
  [Screen.CONTRIBUTE_LINK_NEW]: () => ContributeLinkScreen,
  [Screen.CHOICE_PEOPLE_AND_CHANNEL]: () => ChoicePeopleAndChannelScreen,
  [Screen.CONTRIBUTE_MEDIA_NEW]: () => ContributeMediaScreen,
  [Screen.CONTRIBUTE_SKILL_SELECTION]: () => ContributeSkillSelectionScreen,
});
