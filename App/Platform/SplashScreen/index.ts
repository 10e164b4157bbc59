import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { SplashScreen as Contract } from './types';

export const SplashScreen: Contract = {
  keep: () => void preventAutoHideAsync(),
  hide,
};
