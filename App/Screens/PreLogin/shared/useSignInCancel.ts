import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { useAppDispatch } from 'App/Store/hooks';
import { cancelLogin } from 'App/Store/Session/actions';

/** Whoever goes back gives up the sign-in that runs: its answer must not carry them off from where they are by then. */
export const useSignInCancel = (): void => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type !== 'GO_BACK' && data.action.type !== 'POP') return;
        dispatch(cancelLogin());
        AuthBrowser.close();
      }),
    [dispatch, navigation],
  );
};
