import { useCallback } from 'react';

import { type Question, showQuestion } from 'App/Utils/Overlays/showQuestion';

import { useModalDialogContext } from './context';

/** `confirm({ title, label, action })` asks before `action` runs. */
export const useConfirm = () => {
  const dialogs = useModalDialogContext();
  return useCallback((question: Question) => showQuestion(dialogs, question), [dialogs]);
};
