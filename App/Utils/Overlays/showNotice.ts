import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import type { ModalDialogFunctions } from './Overlays.types';

export type DialogFunctions = Pick<ModalDialogFunctions, 'showModalDialog' | 'hideModalDialog'>;

export interface Notice {
  title?: string;
  content?: ReactNode;
  button?: string;
  /** Runs once the learner has read it. */
  onRead?: (() => void) | undefined;
}

/**
 * Shows a dialog that only its one button closes; "Alert" and "Got it" unless the notice has words of its own.
 * Components have `useNotice`.
 */
export const showNotice = (
  { showModalDialog, hideModalDialog }: DialogFunctions,
  { title = t('mobile.Alert'), content, button = t('app5813.Got it'), onRead }: Notice,
): void => {
  const action = () => {
    hideModalDialog(true);
    onRead?.();
  };
  showModalDialog({
    type: 'default',
    title,
    content,
    dismissable: false,
    buttons: [{ type: 'text', theme: 'primary', text: button, action }],
  });
};
