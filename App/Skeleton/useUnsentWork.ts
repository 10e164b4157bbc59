import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { t } from 'App/I18n/i18n';
import { useGuardedWork } from 'App/Navigation/unfinishedWork';

interface UnsentWorkOptions {
  /** It will arrive without this screen: only offline mode asks. */
  isSending?: boolean;
  warning?: string | undefined;
  /** She has seen the question, and goes on writing. */
  onStay?: () => void;
}

/**
 * For a screen on which something is written and not sent: a link or offline mode asks before it takes the screen away.
 * So does the screen's own way out, by the answered function: `onHomePress={() => askFirst(leave)}`.
 */
export const useUnsentWork = (isUnsent: boolean, { isSending, warning, onStay }: UnsentWorkOptions = {}) => {
  const confirm = useConfirm();
  const askToLeave = (leave: () => void) =>
    confirm({
      title: t('standard.Are you sure you want to leave this area?'),
      content: warning,
      label: t('mobile.Proceed'),
      action: leave,
      onRefused: onStay,
    });
  const askFirst = useGuardedWork(isUnsent, askToLeave, isSending);
  return (leave: () => void) => (isSending ? leave() : askFirst(leave));
};
