import { Screen } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

import { screenGroup } from './screenGroup';

/** Observation checklists; online only. */
export const OtjScreenGroup = screenGroup({
  [Screen.CHECKLIST]: () => NotBuiltYetScreen,
  [Screen.CHECKLIST_APPROVAL_HISTORY]: () => NotBuiltYetScreen,
  [Screen.CHECKLIST_APPROVAL_SCREEN]: () => NotBuiltYetScreen,
});
