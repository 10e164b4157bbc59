export interface HostedSignInClient {
  /** Host name of the identity provider. */
  domain: string;
  clientId: string;
  scope?: string;
  connection?: string;
}

export interface HostedSignInTokens {
  accessToken: string;
  idToken: string;
}

/** Sign-in at an Auth0 tenant, in the system's browser. */
export interface HostedSignIn {
  /** Rejects with a `CancelledByUserError` when the learner closes the page. */
  signIn: (client: HostedSignInClient) => Promise<HostedSignInTokens>;
  signOut: (client: HostedSignInClient) => Promise<void>;
}
