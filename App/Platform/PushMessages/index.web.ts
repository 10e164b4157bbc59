import type { PushMessages as Contract } from './types';

const ignore = () => undefined;

export const PushMessages: Contract = {
  isAvailable: () => false,
  requestPermission: async () => false,
  getToken: async () => null,
  getInitialMessage: async () => null,
  addMessageListener: () => ignore,
  addOpenedListener: () => ignore,
};
