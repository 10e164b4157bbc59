import { useCallback } from 'react';

import { useSnackbarContext } from './context';

/** `tell(text)` shows a short message that goes by itself. */
export const useTell = () => {
  const { showSnackbar } = useSnackbarContext();
  return useCallback(
    (label: string, { isError }: { isError?: boolean } = {}) =>
      showSnackbar({ label, mode: isError ? 'ERROR' : 'EVENT', duration: 'SHORT', actionType: 'NONE' }),
    [showSnackbar],
  );
};
