import type { InstallAttribution as Contract } from './types';

export const InstallAttribution: Contract = {
  async start(appKey) {
    // Few editions use it, and its module talks to the phone as soon as it is loaded.
    const { Adjust, AdjustConfig } = await import('react-native-adjust');
    Adjust.initSdk(new AdjustConfig(appKey, AdjustConfig.EnvironmentProduction));
  },
};
