import { Dialog } from 'App/Components/Overlays/ModalDialog/Dialog';
import { t } from 'App/I18n/i18n';

interface LogoutQuestionProps {
  content: string;
  onClose: () => void;
  onProceed: () => void;
}

/** Asked before a mandatory consent is taken back. */
export const LogoutQuestion = ({ content, onClose, onProceed }: LogoutQuestionProps) => (
  <Dialog
    title={t('mobile.You will be logged out')}
    content={content}
    dismissable={false}
    onClose={onClose}
    buttons={[
      {
        text: t('standard.Yes, I want to proceed'),
        theme: 'primary',
        action: () => {
          onClose();
          onProceed();
        },
      },
      { text: t('standard.Cancel'), theme: 'primary', action: onClose },
    ]}
  />
);
