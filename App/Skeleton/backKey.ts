import { BackHandler } from 'react-native';

import { answerBackKey } from 'App/Components/Overlays/Overlay/openOverlays';

import type { GetBackAction } from './backKey.types';

/** Android's back key belongs to the screen: the system must never close the app with it. */
export const listenToBackKey = (getAction: GetBackAction): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    // A screen may come up below an open dialog, and is then the first to be asked.
    if (!answerBackKey()) getAction()?.();
    return true;
  });
  return () => subscription.remove();
};
