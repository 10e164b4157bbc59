import { BackHandler } from 'react-native';

/** What the back key does on a screen; nothing when the screen takes no notice of it. */
export type BackAction = () => (() => void) | undefined;

/** Android's back key belongs to the screen: the system must never close the app with it. */
export const listenToBackKey = (getAction: BackAction): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    getAction()?.();
    return true;
  });
  return () => subscription.remove();
};
