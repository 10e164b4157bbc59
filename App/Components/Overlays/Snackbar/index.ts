export { SnackbarProvider } from './SnackbarProvider';
export { useSnackbarContext } from './context';
export { useTell } from './useTell';
