import type { RemoteConfigSource as Contract } from './RemoteConfigSource.types';

export const RemoteConfigSource: Contract = {
  getStoredValues: () => ({}),
  fetchValues: async () => ({}),
};
