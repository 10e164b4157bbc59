import { Keyboard } from 'react-native';

import type { ModalDialogFunctions, ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

export interface DialogState {
  open: boolean;
  /** Kept while the dialog fades out. */
  params?: ModalDialogParams;
}

export const makeDialogFunctions = (draw: (state: DialogState) => void): ModalDialogFunctions => {
  // Known at once, before anything is drawn: a task may ask for two dialogs in a row, or hide one and show the next.
  let state: DialogState = { open: false };
  const set = (next: DialogState) => {
    state = next;
    draw(next);
  };
  return {
    showModalDialog: (params) => {
      if (state.open) return params.type === 'default' ? params.onIgnored?.() : undefined;
      Keyboard.dismiss();
      set({ open: true, params });
    },
    hideModalDialog: (force) => {
      // Handed over as a press handler it gets an event, which is no wish to force anything.
      if (force !== true && Keyboard.isVisible()) Keyboard.dismiss();
      else if (state.open) set({ ...state, open: false });
    },
    updateContentModalDialog: (params) => {
      if (state.open) set({ open: true, params });
    },
  };
};
