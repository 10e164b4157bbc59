import type { Ref } from 'react';

export interface ModalButton {
  text: string;
  /** `flat` is drawn as `outlined`; any other word as text. */
  type: 'raised' | 'flat' | 'outlined' | 'text';
  /** Without one the button leads to the next page. */
  action?: () => void;
}

export interface ModalPage {
  /** Name of an illustration; it wins over `imageUri`. */
  svg?: string;
  imageUri?: string;
  badgeText?: string;
  titleText: string;
  descriptionText: string;
  buttons: readonly ModalButton[];
}

export interface ModalHandle {
  /** Zooms the dialog out and then calls `onClosed`, so that the host can remove it. */
  onClose: (onClosed?: () => void) => void;
}

export interface ModalProps {
  content: readonly ModalPage[];
  horizontalButtons: boolean;
  ref?: Ref<ModalHandle>;
}
