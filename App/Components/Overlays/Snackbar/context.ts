import { createContext, useContext } from 'react';

import type { SnackbarFunctions, SnackbarState } from 'App/Utils/Overlays/Overlays.types';

export const SnackbarContext = createContext<SnackbarFunctions>({
  showSnackbar: () => undefined,
  hideSnackbar: () => undefined,
  showGenericErrorSnackbar: () => undefined,
  hideError: () => undefined,
  keepClearOf: () => () => undefined,
  notePress: () => undefined,
});

/** Apart from the functions, so that only what moves with the snackbar is drawn again. */
export const SnackbarStateContext = createContext<SnackbarState>({ isSnackbarVisible: false, snackbarHeight: 0 });

export const useSnackbarContext = () => useContext(SnackbarContext);
export const useSnackbarState = () => useContext(SnackbarStateContext);
