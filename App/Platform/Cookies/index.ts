import { type TurboModule, TurboModuleRegistry } from 'react-native';

import type { Cookies as Contract } from './types';

interface Networking extends TurboModule {
  clearCookies: (done: (hadCookies: boolean) => void) => void;
}

export const Cookies: Contract = {
  clear: () => TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => undefined),
};
