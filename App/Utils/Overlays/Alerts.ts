import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import type { DialogButton, ModalDialogFunctions } from './Overlays.types';

export interface AlertParams extends Pick<ModalDialogFunctions, 'showModalDialog' | 'hideModalDialog'> {
  content?: ReactNode;
  onAction?: () => void;
}

const textButton = (text: string, action: () => void, theme: DialogButton['theme'] = 'primary'): DialogButton => ({
  text,
  action,
  type: 'text',
  theme,
});

const show = ({ showModalDialog, content }: AlertParams, title: string, buttons: DialogButton[]): void =>
  showModalDialog({ type: 'default', title, content, dismissable: false, buttons });

/** One button that closes the alert and goes on, and a title that says no more than that it is one. */
const showNotice = (params: AlertParams): void => {
  const onPress = () => {
    params.hideModalDialog();
    params.onAction?.();
  };
  show(params, t('mobile.Alert'), [textButton(t('app5813.Got it'), onPress)]);
};

export const showNotMobilePlayableAlert = showNotice;
export const showInvalidLocationAlert = showNotice;
export const showNoCompatibleAppAlert = showNotice;
export const showComingSoon = showNotice;
export const showErrorAlert = showNotice;

export const showCourseIsLockedAlert = (params: AlertParams): void =>
  show(params, t('myteam.HEADS UP'), [textButton(t('app5813.Got it'), () => params.hideModalDialog())]);

/** Asks before a half-filled form is given up. The keyboard may still be up, so the dialog is hidden by force. */
export const showContributeCancelDialog = ({
  showModalDialog,
  hideModalDialog,
  content,
  onAction,
}: AlertParams): void => {
  const leave = () => {
    hideModalDialog(true);
    onAction?.();
  };
  showModalDialog({
    type: 'default',
    title: t('share5813.Delete Content Sharing'),
    content,
    dismissable: true,
    onClose: leave,
    buttons: [
      textButton(t('standard.Cancel'), () => hideModalDialog(true), 'secondary'),
      textButton(t('standard.Delete'), leave, 'alert'),
    ],
  });
};
