import type { ChecklistAnswers, ChecklistDetail } from 'App/Mappers/Checklist/records';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface Reference {
  checklistId: string;
}

interface Quiet {
  /** A lost connection reaches `onError`, and raises no notice. */
  isQuiet?: boolean;
}

interface Save extends Reference {
  saveId: string;
}

/** A screen begins to show the checklist, and knows nothing of earlier saves. */
export const openChecklist = (checklistId: string) => storeAction(Types.OPEN_CHECKLIST, { checklistId });

export const getSingleChecklist = ({ callbacks, ...payload }: WithCallbacks<Reference, ChecklistDetail>) =>
  requestAction(Types.FETCH_SINGLE_CHECKLIST_REQUEST, payload, callbacks);
export const getSingleChecklistSuccess = ({ checklistId }: Reference) =>
  storeAction(Types.FETCH_SINGLE_CHECKLIST_SUCCESS, { checklistId });

/** A save that a newer one replaces before its turn calls no callback. */
export const saveSingleChecklist = ({ callbacks, ...payload }: WithCallbacks<ChecklistAnswers & Quiet>) =>
  requestAction(Types.SAVE_SINGLE_CHECKLIST_REQUEST, { ...payload, saveId: generateUUID() }, callbacks);
export const saveSingleChecklistSuccess = ({ checklistId, saveId }: Save) =>
  storeAction(Types.SAVE_SINGLE_CHECKLIST_SUCCESS, { checklistId, saveId });
export const saveSingleChecklistFailure = ({ checklistId, saveId }: Save) =>
  storeAction(Types.SAVE_SINGLE_CHECKLIST_FAILURE, { checklistId, saveId });
