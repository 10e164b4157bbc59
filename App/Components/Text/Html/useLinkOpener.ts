import { showMessage, useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { t } from 'App/I18n/i18n';
import { AppLinks } from 'App/Platform/AppLinks';

/** A link in somebody's text leads to the web, a mail or a call, never into an app. */
const SAFE_LINK = /^(?:https?|mailto|tel):/i;

const open = async (url: string) => {
  if (!SAFE_LINK.test(url) || !(await AppLinks.canOpen(url))) throw new Error('Not to be opened');
  await AppLinks.open(url);
};

/** Opens links for texts whose screen doesn't take care of them. */
export const useLinkOpener = () => {
  const dialog = useModalDialogContext();
  return (url: string) => {
    open(url.trim()).catch(() =>
      showMessage(dialog, t('mobile.Alert'), t('mobile.Unfortunate your request can’t  be satisfied')),
    );
  };
};
