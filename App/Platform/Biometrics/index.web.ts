import { FacilityUnavailableError } from '../shared/PlatformErrors';
import type { Biometrics as Contract } from './types';

export const Biometrics: Contract = {
  getSensorType: async () => null,
  authenticate: async () => {
    throw new FacilityUnavailableError('Biometrics');
  },
};
