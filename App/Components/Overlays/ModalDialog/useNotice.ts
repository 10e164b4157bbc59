import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import { useModalDialogContext } from './context';

interface Notice {
  title?: string;
  content: ReactNode;
  button?: string;
  /** Runs once the learner has read it. */
  onRead?: () => void;
}

/** Shows a dialog that only its one button closes; "Alert" and "OK" unless the notice has words of its own. */
export const useNotice = () => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  return ({ title = t('mobile.Alert'), content, button = t('standard.OK'), onRead }: Notice) => {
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
};
