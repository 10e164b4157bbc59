import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** The mapper of checklists names the fields. */
export type ChecklistDetail = object;

interface ChecklistAnswers {
  checklistId: string;
  /** The questions of all groups, in order. */
  answers: object[];
  isReviewAccepted?: string | number;
  /** Saved in passing, not sent. */
  isADraft: boolean;
}

interface ChecklistApproval {
  checklistId: string;
  message: string;
  /** Otherwise the checklist is rejected. */
  isApproveMode: boolean;
}

export const getSingleChecklist = ({
  callbacks,
  ...payload
}: WithCallbacks<{ checklistId: string }, ChecklistDetail>) =>
  requestAction(Types.FETCH_SINGLE_CHECKLIST_REQUEST, payload, callbacks);
export const getSingleChecklistSuccess = (payload: { checklist: ChecklistDetail }) =>
  storeAction(Types.FETCH_SINGLE_CHECKLIST_SUCCESS, payload);
export const getSingleChecklistFailure = () => storeAction(Types.FETCH_SINGLE_CHECKLIST_FAILURE);
export const getSingleChecklistCancel = () => storeAction(Types.FETCH_SINGLE_CHECKLIST_CANCEL);

export const saveSingleChecklist = ({ callbacks, ...payload }: WithCallbacks<ChecklistAnswers>) =>
  requestAction(Types.SAVE_SINGLE_CHECKLIST_REQUEST, payload, callbacks);
export const saveSingleChecklistSuccess = () => storeAction(Types.SAVE_SINGLE_CHECKLIST_SUCCESS);
export const saveSingleChecklistFailure = ({ isADraft }: { isADraft: boolean }) =>
  storeAction(Types.SAVE_SINGLE_CHECKLIST_FAILURE, { isADraft });

export const approveRejectChecklist = ({ callbacks, ...payload }: WithCallbacks<ChecklistApproval>) =>
  requestAction(Types.APPROVE_REJECT_CHECKLIST_REQUEST, payload, callbacks);
export const approveRejectChecklistFailure = () => storeAction(Types.APPROVE_REJECT_CHECKLIST_FAILURE);
