import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

import { screenGroup } from './screenGroup';

/** Adding links and media; online only. */
export const ContributeScreenGroup = screenGroup({
  [Screen.CONTRIBUTE_LINK_NEW]: () => NotBuiltYetScreen,
  [Screen.CHOICE_PEOPLE_AND_CHANNEL]: () => NotBuiltYetScreen,
  [Screen.CONTRIBUTE_MEDIA_NEW]: () => NotBuiltYetScreen,
  [Screen.CONTRIBUTE_SKILL_SELECTION]: () => NotBuiltYetScreen,
});
