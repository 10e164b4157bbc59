import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { ChecklistDetail } from 'App/Mappers/Checklist/records';
import { useRecordRead } from 'App/Requests/useRecordRead';
import { useSend } from 'App/Requests/useSend';
import { useLeave } from 'App/Skeleton/useLeave';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { getSingleChecklist, openChecklist, saveSingleChecklist } from 'App/Store/Checklist/actions';
import { ChecklistReducerSelectors } from 'App/Store/Checklist/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { useLaunchRefresh } from '../shared/useLaunchRefresh';
import { getSentMessage } from './rules';
import { type AnswerEdit, editAnswer, editReview, markGaps, markSaved, takeFetched } from './workingCopy';
import type { WorkingCopy } from './workingCopy';

/** An edit and its save come in one go, so the handlers read the newest copy before it is drawn. */
const useCopy = () => {
  const [copy, setCopy] = useState<WorkingCopy>();
  const newest = useRef(copy);
  const hold = (next: WorkingCopy) => {
    newest.current = next;
    setCopy(next);
  };
  const change = (update: (held: WorkingCopy) => WorkingCopy) => newest.current && hold(update(newest.current));
  return { copy, getCopy: () => newest.current, hold, change };
};

/** One checklist from its fetch to its send. Nothing that was entered is dropped without the learner's word. */
export const useChecklist = (checklistId: string, loId: string | undefined) => {
  const store = useAppStore();
  const saveStatus = useAppSelector((state) => ChecklistReducerSelectors.getSaveStatus(state, checklistId));
  const { copy, getCopy, hold, change } = useCopy();
  const request = useSend();
  const refreshPlayer = useLaunchRefresh(loId);
  const leave = useLeave();
  const { load, status, pageStatus } = useRecordRead(getSingleChecklist, { record: copy, leave });
  const tell = useTell();
  const confirm = useConfirm();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const isClosing = useRef(false);
  useEffect(() => void store.dispatch(openChecklist(checklistId)), [store, checklistId]);

  const getSaveStatus = () => ChecklistReducerSelectors.getSaveStatus(store.getState(), checklistId);

  const save = (saved: WorkingCopy, isADraft: boolean, callbacks?: ActionCallbacks) => {
    const { questions: answers, score: isReviewAccepted } = saved.checklist;
    const isQuiet = isClosing.current;
    request(saveSingleChecklist({ checklistId, answers, isReviewAccepted, isADraft, isQuiet, callbacks }), {
      onOutcome: (hasSucceeded) => {
        if (hasSucceeded) change((held) => markSaved(held, saved));
        if (isClosing.current) goOnClosing();
      },
    });
  };
  const saveDraft = (callbacks?: ActionCallbacks): void => {
    const held = getCopy();
    if (held?.unsaved) save(held, true, { ...callbacks, onReconnect: () => saveDraft(callbacks) });
  };
  // A link may take the screen away in the middle of a word.
  const saveOnLeaving = useEffectEvent(saveDraft);
  useEffect(() => () => saveOnLeaving(), []);
  // Without a connection that save is lost in offline mode.
  useUnsentWork(copy?.unsaved !== undefined, { isSending: true });

  /** Leaves as soon as the platform has everything. While a save is under way, its end comes back here. */
  const goOnClosing = () => {
    if (!getCopy()?.unsaved) return leave();
    if (getSaveStatus() === 'saved') return saveDraft();
    if (getSaveStatus() !== 'failed') return;
    isClosing.current = false;
    confirm({
      title: t('standard.Are you sure you want to leave this area?'),
      content: t('standard.Error while saving your changes'),
      label: t('mobile.Proceed'),
      action: leave,
    });
  };
  const close = () => {
    isClosing.current = true;
    Keyboard.dismiss();
    if (getCopy()?.unsaved) saveDraft();
    else if (getSaveStatus() !== 'sending') leave();
  };

  const onFetched = (fetched: ChecklistDetail) => {
    hold(takeFetched(getCopy(), fetched));
    if (getSaveStatus() !== 'saving') saveDraft();
  };
  const getChecklist = () => load({ checklistId, callbacks: { onSuccess: onFetched } });

  /** Gives the copy with its marks if that cannot be sent yet. */
  const submit = (): WorkingCopy | undefined => {
    Keyboard.dismiss();
    change(markGaps);
    const held = getCopy();
    if (!held || held.missingIds.length > 0 || held.hasAcceptanceReviewError) return held;
    const onSuccess = () => {
      tell(getSentMessage(held.checklist));
      getChecklist();
      refreshPlayer();
    };
    save(held, false, { onSuccess, onError: showGenericErrorSnackbar });
    return undefined;
  };

  return {
    copy,
    isLoading: status === 'loading',
    pageStatus,
    saveStatus,
    getChecklist,
    submit,
    close,
    onType: useSteady((questionId: string, edit: AnswerEdit) => change((held) => editAnswer(held, questionId, edit))),
    onLeaveField: useSteady(() => saveDraft({ onSuccess: refreshPlayer })),
    onChoose: useSteady((questionId: string, answer: AnswerEdit['answer']) => {
      change((held) => editAnswer(held, questionId, { answer }));
      saveDraft();
    }),
    onReview: (score: string) => {
      change((held) => editReview(held, score));
      saveDraft();
    },
  };
};

export type ChecklistHandlers = Pick<ReturnType<typeof useChecklist>, 'onType' | 'onLeaveField' | 'onChoose'>;
