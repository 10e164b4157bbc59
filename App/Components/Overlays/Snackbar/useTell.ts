import { useCallback } from 'react';

import { useSnackbarContext } from './context';

interface TellOptions {
  isError?: boolean;
  /** Lifts the message above a bar at the bottom of the screen. */
  bottomSpacing?: number | undefined;
}

/** `tell(text)` shows a short message that goes by itself. */
export const useTell = () => {
  const { showSnackbar } = useSnackbarContext();
  return useCallback(
    (label: string, { isError, bottomSpacing }: TellOptions = {}) =>
      showSnackbar({ label, mode: isError ? 'ERROR' : 'EVENT', duration: 'SHORT', actionType: 'NONE' }, bottomSpacing),
    [showSnackbar],
  );
};
