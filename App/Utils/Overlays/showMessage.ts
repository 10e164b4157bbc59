import { t } from 'App/I18n/i18n';

import type { ModalDialogFunctions } from './Overlays.types';

/** Something to read and to confirm. */
export const showMessage = (
  { showModalDialog, hideModalDialog }: Pick<ModalDialogFunctions, 'showModalDialog' | 'hideModalDialog'>,
  title: string,
  content: string,
  label = t('standard.OK'),
): void =>
  showModalDialog({
    type: 'default',
    title,
    content,
    dismissable: false,
    buttons: [{ type: 'text', theme: 'primary', text: label, action: () => hideModalDialog() }],
  });
