export { ModalDialogProvider } from './ModalDialogProvider';
export { useModalDialogContext } from './context';
export { useConfirm } from './useConfirm';
