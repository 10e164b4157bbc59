import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import type { KeepAwake as Contract } from './types';

const ignoreFailure = () => undefined;

export const KeepAwake: Contract = {
  activate: (owner) => void activateKeepAwakeAsync(owner).catch(ignoreFailure),
  deactivate: (owner) => void deactivateKeepAwake(owner).catch(ignoreFailure),
};
