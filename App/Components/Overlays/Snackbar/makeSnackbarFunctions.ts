import { Keyboard } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { SnackbarData, SnackbarFunctions } from 'App/Utils/Overlays/Overlays.types';

export interface ShownSnackbar {
  id: number;
  visible: boolean;
  data: SnackbarData;
  /** 0 unless it was up when the snackbar came. */
  keyboardHeight: number;
  /** That of the bar at the bottom of the screen in view; 0 without one. */
  barHeight: number;
  /** Where in the window a main button was pressed last: it may have to be pressed again. */
  pressY: number;
}

const noBar = { height: 0 };

/** `draw` gets the snackbar to show, the same one with `visible` false to hide it, and nothing once it is gone. */
export const makeSnackbarFunctions = (draw: (snackbar: ShownSnackbar | undefined) => void) => {
  let current: ShownSnackbar | undefined;
  let lastId = 0;
  let bar = noBar;
  let pressY = 0;
  const set = (next: ShownSnackbar | undefined) => {
    current = next;
    draw(next);
  };
  const hideSnackbar = () => {
    if (!current?.visible) return;
    const { data } = current;
    set({ ...current, visible: false });
    data.onClose?.();
  };
  /** For the snackbar's own buttons and time-out: by then another one may have taken its place. */
  const close = (id: number) => {
    if (current?.id === id) hideSnackbar();
  };
  const finishHiding = (id: number) => {
    if (current?.id !== id) return;
    const { data } = current;
    set(undefined);
    data.onClosed?.();
  };
  const showSnackbar = (data: SnackbarData) => {
    hideSnackbar();
    if (current) finishHiding(current.id);
    const keyboardHeight = (Keyboard.isVisible() && Keyboard.metrics()?.height) || 0;
    set({ id: (lastId += 1), visible: true, data, keyboardHeight, barHeight: bar.height, pressY });
  };
  const functions: SnackbarFunctions = {
    showSnackbar,
    hideSnackbar,
    showGenericErrorSnackbar: () =>
      showSnackbar({
        label: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
        duration: 'SHORT',
        mode: 'ERROR',
        actionType: 'NONE',
      }),
    hideError: () => {
      if (current?.data.mode === 'ERROR') hideSnackbar();
    },
    keepClearOf: (height) => {
      const own = { height };
      bar = own;
      if (current) set({ ...current, barHeight: height });
      // What shows now stays where it is. The next screen's bar may be there already.
      return () => {
        if (bar === own) bar = noBar;
      };
    },
    notePress: ({ nativeEvent }) => {
      pressY = nativeEvent.pageY;
    },
  };
  return { functions, close, finishHiding };
};
