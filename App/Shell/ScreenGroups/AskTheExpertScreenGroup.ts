import { Screen } from 'App/Navigation/Screens';
import { AnswersScreen } from 'App/Screens/PostLogin/Discussions/AnswersScreen/AnswersScreen';
import { AskTheExpertScreen } from 'App/Screens/PostLogin/Discussions/AskTheExpertScreen/AskTheExpertScreen';

import { screenGroup } from './screenGroup';

/** Questions to the experts; online only. */
export const AskTheExpertScreenGroup = screenGroup({
  [Screen.ASK_THE_EXPERT]: () => AskTheExpertScreen,
  [Screen.ANSWERS]: () => AnswersScreen,
});
