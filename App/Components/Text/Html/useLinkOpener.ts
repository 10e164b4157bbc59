import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { toHarmlessUrl } from 'App/Utils/Urls/foreignLinks';

/** Hands a link that somebody else has written to the system, or says why not. HTML views do so unless told otherwise. */
export const useLinkOpener = () => {
  const showNotice = useNotice();
  const alert = (content: string) => showNotice({ content, button: t('standard.OK') });
  return (link: string) => {
    const url = toHarmlessUrl(link);
    if (!url) alert(t('mobile.This link is not supported by the mobile application'));
    else void openExternalLink(url, { onError: () => alert(t('mobile.Unfortunate your request can’t  be satisfied')) });
  };
};
