export const MODAL_DEFAULT = 'default';
export const MODAL_GAMIFICATION = 'gamification';
export const MODAL_BTN_TEXT = 'text';

export { ModalDialogProvider } from './ModalDialogProvider';
export { useModalDialogContext } from './context';
export { showMessage } from './showMessage';
export { useConfirm } from './useConfirm';
