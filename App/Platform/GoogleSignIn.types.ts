export interface GoogleClientIds {
  iosClientId: string;
  webClientId: string;
}

export interface GoogleAccount {
  idToken: string;
  accessToken: string;
  email: string;
}

export interface GoogleSignIn {
  isAvailable: () => boolean;
  /** Rejects with a `CancelledByUserError` when the learner closes the dialog. */
  signIn: (clientIds: GoogleClientIds) => Promise<GoogleAccount>;
  signOut: () => Promise<void>;
}
