import { useState } from 'react';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';

import type { Notice } from './notices';

/** Shows notices one after the other, until one leaves the course. */
export const useNotices = (leave: () => void) => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const [told] = useState(() => new Set<Notice>());

  const showNotices = (wanted: readonly Notice[]): void => {
    const [notice, ...rest] = wanted.filter((candidate) => !told.has(candidate));
    if (!notice) return;
    const action = () => {
      if (notice.isToldOnce) told.add(notice);
      hideModalDialog(true);
      if (notice.leaves) leave();
      else showNotices(rest);
    };
    showModalDialog({
      type: 'default',
      title: t(notice.title),
      content: t(notice.text),
      buttons: [
        {
          type: 'text',
          theme: notice.button ? 'alert' : 'primary',
          text: t(notice.button ?? 'app5813.Got it'),
          action,
        },
      ],
    });
  };
  return showNotices;
};
