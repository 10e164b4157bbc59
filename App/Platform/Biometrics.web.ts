import type { Biometrics as Contract } from './Biometrics.types';
import { FacilityUnavailableError } from './PlatformErrors';

export const Biometrics: Contract = {
  getSensorType: async () => null,
  authenticate: async () => {
    throw new FacilityUnavailableError('Biometrics');
  },
};
