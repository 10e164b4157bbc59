/*
 * Wraps the native Google dialog: configure, check Play services, then ask for the account. The
 * order matters, since `signIn` works with the configured client ids.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { CancelledByUserError } from '../shared/PlatformErrors';
import type { GoogleSignIn as Contract } from './types';

export const GoogleSignIn: Contract = {
  async signIn(clientIds) {
    GoogleSignin.configure(clientIds);
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { type, data } = await GoogleSignin.signIn();
    // Turns the library's "cancelled" answer into the rejection that the contract promises.
    if (type === 'cancelled') throw new CancelledByUserError('Google sign-in');
    return data.idToken;
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
