import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import type { DialogFunctions } from './showNotice';

export interface Question {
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
  onRefused?: (() => void) | undefined;
}

/** Asks before `action` runs. The backdrop and the back key say no. Components have `useConfirm`. */
export const showQuestion = (
  { showModalDialog, hideModalDialog }: DialogFunctions,
  { title, content, label, cancelLabel = t('standard.Cancel'), isDestructive, action, onRefused }: Question,
): void => {
  const refuse = () => {
    hideModalDialog(true);
    onRefused?.();
  };
  const accept = () => {
    hideModalDialog(true);
    action();
  };
  showModalDialog({
    type: 'default',
    title,
    content,
    dismissable: true,
    onClose: refuse,
    buttons: [
      { type: 'text', theme: 'secondary', text: cancelLabel, action: refuse },
      { type: 'text', theme: isDestructive ? 'alert' : 'primary', text: label, action: accept },
    ],
  });
};
