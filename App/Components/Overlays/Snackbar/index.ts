export const SNACKBAR_BOTTOM_SPACING_WITH_BOTTOM_ACTION = 40;
export const SNACKBAR_BOTTOM_SPACING_WITH_ESIGNATURE = 48;

export { SnackbarProvider } from './SnackbarProvider';
export { useSnackbarContext } from './context';
export { useTell } from './useTell';
