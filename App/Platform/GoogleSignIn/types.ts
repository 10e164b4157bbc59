export interface GoogleClientIds {
  iosClientId: string;
  webClientId: string;
}

export interface GoogleSignIn {
  /** The account's id token; `null` when Google gave none. Rejects with a `CancelledByUserError` when the learner closes the dialog. */
  signIn: (clientIds: GoogleClientIds) => Promise<string | null>;
  signOut: () => Promise<void>;
}
