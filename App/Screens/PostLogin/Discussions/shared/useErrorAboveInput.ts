import { Keyboard } from 'react-native';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';

/** Room for an input bar and the line above it. */
export const ABOVE_BAR = 112;

/** Shows the generic error where neither the keyboard hides it, nor it the text that is to be sent again. */
export const useErrorAboveInput = () => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  return () => showGenericErrorSnackbar((Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0) + ABOVE_BAR);
};
