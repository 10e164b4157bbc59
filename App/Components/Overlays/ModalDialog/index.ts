export { ModalDialogProvider } from './ModalDialogProvider';
export { useModalDialogContext } from './context';
export { showMessage } from './showMessage';
export { useConfirm } from './useConfirm';
