import type { GoogleSignIn as Contract } from './GoogleSignIn.types';
import { FacilityUnavailableError } from './PlatformErrors';

export const GoogleSignIn: Contract = {
  signIn: async () => {
    throw new FacilityUnavailableError('Google sign-in');
  },
  signOut: async () => undefined,
};
