/*
 * Signs in through the Google library's own dialog and passes on the account's id token. The
 * client ids must be configured before the dialog opens.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';

import type { GoogleSignIn as Contract } from './GoogleSignIn.types';
import { CancelledByUserError } from './PlatformErrors';

export const GoogleSignIn: Contract = {
  async signIn(clientIds) {
    GoogleSignin.configure(clientIds);
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { type, data } = await GoogleSignin.signIn();
    // The library reports a closed dialog as an ordinary answer; callers expect a rejection.
    if (type === 'cancelled') throw new CancelledByUserError('Google sign-in');
    return data.idToken;
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
