import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { useSignInCancel } from '../shared/useSignInCancel';
import type { LoadingByLoginType, LoginFormError } from './LoginViewModel';
import { useBlur } from './useBlur';

/** Which sign-in is under way, and what went wrong with the last one. */
export const useSignInAttempt = () => {
  const isLoading = useAppSelector(SessionReducerSelectors.getSendingRequest);
  const isSignedIn = useAppSelector((state) => !!SessionReducerSelectors.getLoggedUser(state));
  const [error, setError] = useState<LoginFormError>();
  const [loadingByLoginType, setLoadingByLoginType] = useState<LoadingByLoginType>();
  // Some tasks end without a word to their caller. A sign-in that succeeded goes on until the screen is left.
  const hasEnded = !isLoading && !isSignedIn;
  const [hadEnded, setHadEnded] = useState(hasEnded);
  if (hasEnded !== hadEnded) {
    setHadEnded(hasEnded);
    if (hasEnded) setLoadingByLoginType(undefined);
  }

  // A sign-in that succeeds leaves the screen, and so do some failures.
  useBlur(() => setLoadingByLoginType(undefined));
  useSignInCancel();

  return {
    isLoading,
    loadingByLoginType,
    error,
    setError,
    begin(type: LoadingByLoginType) {
      Keyboard.dismiss();
      setLoadingByLoginType(type);
    },
    end(loginError?: LoginFormError) {
      setLoadingByLoginType(undefined);
      if (loginError) setError(loginError);
    },
  };
};
