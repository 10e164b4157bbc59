import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { t } from 'App/I18n/i18n';

interface Notice {
  title: string;
  content?: string;
  onRead?: (() => void) | undefined;
}

/** Shows something that the learner must have read before going on: only its button closes it. */
export const useNoticeDialog = () => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  return ({ title, content, onRead }: Notice) => {
    const action = () => {
      hideModalDialog(true);
      onRead?.();
    };
    showModalDialog({
      type: 'default',
      title,
      content,
      dismissable: false,
      buttons: [{ type: 'text', theme: 'primary', text: t('app5813.Got it'), action }],
    });
  };
};
