import { AppState, type AppStateStatus } from 'react-native';

import type { ActivityState, AppActivity as Contract } from './types';

const toActivityState = (state: AppStateStatus | null): ActivityState =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const AppActivity: Contract = {
  getCurrent: () => toActivityState(AppState.currentState),
  addListener(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(toActivityState(state)));
    return () => subscription.remove();
  },
};
