import { BackHandler } from 'react-native';

import type { GetBackAction } from './backKey.types';

/** Android's back key belongs to the screen: the system must never close the app with it. */
export const listenToBackKey = (getAction: GetBackAction): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    getAction()?.();
    return true;
  });
  return () => subscription.remove();
};
