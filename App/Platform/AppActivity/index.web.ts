import type { ActivityState, AppActivity as Contract } from './types';

const getCurrent = (): ActivityState => (typeof document !== 'undefined' && document.hidden ? 'background' : 'active');

export const AppActivity: Contract = {
  getCurrent,
  addListener(listener) {
    if (typeof document === 'undefined') return () => undefined;
    const notify = () => listener(getCurrent());
    document.addEventListener('visibilitychange', notify);
    return () => document.removeEventListener('visibilitychange', notify);
  },
};
