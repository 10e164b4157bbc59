import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';

import { hasFirebase } from '../shared/firebase';
import type { RemoteConfigSource as Contract } from './types';

export const RemoteConfigSource: Contract = {
  async fetchValues() {
    if (!hasFirebase()) return {};
    const service = getRemoteConfig();
    await fetchAndActivate(service);
    return Object.fromEntries(Object.entries(getAll(service)).map(([key, value]) => [key, value.asString()]));
  },
};
