import { type ReactNode, useCallback } from 'react';

import { t } from 'App/I18n/i18n';

import { useModalDialogContext } from './context';

interface Question {
  title: string;
  content?: ReactNode;
  /** Of the button that goes on, such as "Delete". */
  label: string;
  /** Of the button that doesn't; "Cancel" without it. */
  cancelLabel?: string;
  /** The action can't be undone. */
  isDestructive?: boolean;
  /** Runs after the dialog is hidden, so it may show the next one. */
  action: () => void;
}

/** `confirm({ title, label, action })` asks before `action` runs. The backdrop and the back key say no. */
export const useConfirm = () => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  return useCallback(
    ({ title, content, label, cancelLabel = t('standard.Cancel'), isDestructive, action }: Question) => {
      // The buttons can still be pressed while the dialog fades out.
      let isAnswered = false;
      const answer = (isConfirmed: boolean) => () => {
        if (isAnswered) return;
        isAnswered = true;
        hideModalDialog(true);
        if (isConfirmed) action();
      };
      showModalDialog({
        type: 'default',
        title,
        content,
        dismissable: true,
        onClose: answer(false),
        buttons: [
          { type: 'text', theme: 'secondary', text: cancelLabel, action: answer(false) },
          { type: 'text', theme: isDestructive ? 'alert' : 'primary', text: label, action: answer(true) },
        ],
      });
    },
    [showModalDialog, hideModalDialog],
  );
};
