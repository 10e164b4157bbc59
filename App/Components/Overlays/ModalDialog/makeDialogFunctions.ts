import { Keyboard } from 'react-native';

import type { ModalDialogFunctions, ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

export interface DialogState {
  open: boolean;
  /** Kept while the dialog fades out. */
  params?: ModalDialogParams;
}

/** Runs a button's action, unless the dialog has been answered. */
export type PressButton = (action: () => void) => void;

/** The functions that one screen gets, and what its frame tells them of its life. */
export interface ScreenDialogs extends ModalDialogFunctions {
  stepAside: () => void;
  comeBack: () => void;
  end: () => void;
}

export interface AppDialogs extends ModalDialogFunctions {
  /** A dialog that a screen in view shows belongs to it: it leaves the view, returns and ends with that screen. */
  forScreen: (isInView: () => boolean) => ScreenDialogs;
  /** Runs the action of a dialog's button. One press is enough: a second may come before the dialog is seen to go. */
  press: (pressed: ModalDialogParams, action: () => void) => void;
}

export const makeDialogFunctions = (draw: (state: DialogState) => void): AppDialogs => {
  // Known at once, before anything is drawn: a task may ask for two dialogs in a row, or hide one and show the next.
  let state: DialogState = { open: false };
  /** The screen that has shown the open dialog, if a screen has. */
  let author: ScreenDialogs | undefined;
  let isBoundToAuthor = false;
  /** By a press that has closed them or changed their content. */
  const answered = new WeakSet<ModalDialogParams>();
  const set = (next: DialogState) => {
    state = next;
    draw(next);
  };

  const show = (params: ModalDialogParams, screen?: ScreenDialogs, isBound = false) => {
    if (state.open) return params.type === 'default' ? params.onIgnored?.() : undefined;
    Keyboard.dismiss();
    answered.delete(params);
    author = screen;
    isBoundToAuthor = isBound;
    set({ open: true, params });
  };
  const close = () => {
    author = undefined;
    if (state.open) set({ ...state, open: false });
  };
  const hide: ModalDialogFunctions['hideModalDialog'] = (force) => {
    // Handed over as a press handler it gets an event, which is no wish to force anything.
    if (force !== true && Keyboard.isVisible()) Keyboard.dismiss();
    else close();
  };
  const update = (params: ModalDialogParams) => {
    if (state.open) set({ open: true, params });
  };

  const forScreen: AppDialogs['forScreen'] = (isInView) => {
    /** Not answered yet when the screen went out of view. */
    let waiting: ModalDialogParams | undefined;
    const takeAway = () => {
      if (author !== screen || !isBoundToAuthor) return undefined;
      close();
      return state.params;
    };
    const takeWaiting = () => {
      const params = waiting;
      waiting = undefined;
      return params;
    };
    const screen: ScreenDialogs = {
      // What a screen still says as it closes is for the learner, who is elsewhere by then.
      showModalDialog: (params) => show(params, screen, isInView()),
      hideModalDialog: (force) => {
        waiting = undefined;
        if (author === screen) hide(force);
      },
      updateContentModalDialog: (params) => {
        if (waiting) waiting = params;
        else if (author === screen) update(params);
      },
      stepAside: () => {
        waiting = takeAway() ?? waiting;
      },
      comeBack: () => {
        const params = takeWaiting();
        if (params) show(params, screen, true);
      },
      end: () => {
        const params = takeAway() ?? takeWaiting();
        // A task may still need the answer.
        if (params?.type === 'default') params.onIgnored?.();
      },
    };
    return screen;
  };

  return {
    showModalDialog: (params) => show(params),
    hideModalDialog: hide,
    updateContentModalDialog: update,
    forScreen,
    press: (pressed, action) => {
      if (answered.has(pressed)) return;
      action();
      if (!state.open || state.params !== pressed) answered.add(pressed);
    },
  };
};
