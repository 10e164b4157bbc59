import { Screen } from 'App/Navigation/Screens';
import { ChecklistApprovalHistoryScreen } from 'App/Screens/PostLogin/Assessments/ChecklistApprovalHistoryScreen/ChecklistApprovalHistoryScreen';
import { ChecklistApprovalScreen } from 'App/Screens/PostLogin/Assessments/ChecklistApprovalScreen/ChecklistApprovalScreen';
import { ChecklistScreen } from 'App/Screens/PostLogin/Assessments/ChecklistScreen/ChecklistScreen';

import { screenGroup } from './screenGroup';

/** Observation checklists; online only. */
export const OtjScreenGroup = screenGroup({
  [Screen.CHECKLIST]: () => ChecklistScreen,
  [Screen.CHECKLIST_APPROVAL_HISTORY]: () => ChecklistApprovalHistoryScreen,
  [Screen.CHECKLIST_APPROVAL_SCREEN]: () => ChecklistApprovalScreen,
});
