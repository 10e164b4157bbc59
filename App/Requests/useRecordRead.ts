import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { AnyRequest } from 'App/Store/core/action';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { useLoad } from './useLoad';
import { type ToReason, useRefusal } from './useRefusal';

interface RecordScreen {
  /** What the screen has to show, if anything. */
  record: object | undefined;
  leave: () => void;
  toReason?: ToReason;
}

/**
 * For a screen that shows one record and reads it whenever it comes into view. A refusal leaves the screen. After any other
 * failure an empty page offers another try, by `<LoadState isEmpty status={pageStatus}>`, and a full one stays as it is.
 * `onError` is for other requests that the platform may refuse for the same reasons.
 */
export const useRecordRead = <Args extends unknown[]>(
  create: (...args: Args) => AnyRequest,
  { record, leave, toReason }: RecordScreen,
) => {
  const navigation = useNavigation();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const refuse = useRefusal(leave, toReason);
  const [isRefused, setIsRefused] = useState(false);

  const onError = useSteady((failure: TaskFailure) => {
    const isFinal = refuse(failure);
    setIsRefused(isFinal);
    // The notice of a lost connection has just been closed.
    const isTold = isFinal || failure.code === ErrorCodes.CONNECTION_ERROR;
    if (record && !isTold && navigation.isFocused()) showGenericErrorSnackbar();
  });

  const [load, status] = useLoad((...args: Args): AnyRequest => {
    const action = create(...args);
    return { ...action, callbacks: { ...action.callbacks, onError } };
  });

  const failure = isRefused ? 'refused' : 'failed';
  return {
    load,
    onError,
    status,
    pageStatus: status === 'failed' ? failure : 'loading',
  } as const;
};
