import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';

interface Notice {
  title: string;
  content?: string;
  onRead?: (() => void) | undefined;
}

/** A notice whose button says "Got it", as those of the account do. */
export const useNoticeDialog = () => {
  const showNotice = useNotice();
  return ({ title, content, onRead }: Notice) => showNotice({ title, content, onRead, button: t('app5813.Got it') });
};
