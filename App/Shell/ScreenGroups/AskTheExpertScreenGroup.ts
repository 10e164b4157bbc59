import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

import { screenGroup } from './screenGroup';

/** Questions to the experts; online only. */
export const AskTheExpertScreenGroup = screenGroup({
  [Screen.ASK_THE_EXPERT]: () => NotBuiltYetScreen,
  [Screen.ANSWERS]: () => NotBuiltYetScreen,
});
