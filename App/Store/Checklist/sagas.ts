import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const checklistTaskRows = [
  taskRow({
    on: Actions.FETCH_SINGLE_CHECKLIST_REQUEST,
    run: notBuiltYet<typeof Actions.getSingleChecklist>(Actions.getSingleChecklistFailure),
    mode: 'every',
  }),
  taskRow({
    on: Actions.SAVE_SINGLE_CHECKLIST_REQUEST,
    run: notBuiltYet<typeof Actions.saveSingleChecklist>(Actions.saveSingleChecklistFailure),
  }),
  taskRow({
    on: Actions.APPROVE_REJECT_CHECKLIST_REQUEST,
    run: notBuiltYet<typeof Actions.approveRejectChecklist>(Actions.approveRejectChecklistFailure),
    mode: 'every',
  }),
];
