import { TurboModuleRegistry } from 'react-native';

import { BuildSettings } from '../BuildSettings';

/**
 * Whether this edition has Firebase's keys. In the others its packages are not linked, and their JavaScript, which runs
 * at the first call of one of its functions, fails at once: ask this first.
 */
export const hasFirebase = (): boolean =>
  !BuildSettings.DISABLE_FIREBASE && TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
