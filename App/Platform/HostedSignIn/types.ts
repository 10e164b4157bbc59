export interface HostedSignInClient {
  /** Of the identity provider, with its scheme. */
  address: string;
  clientId: string;
  audience?: string;
}

export interface HostedSignInTokens {
  accessToken: string;
  idToken: string;
}

/** Sign-in at an Auth0 tenant, in the system's browser. The hosted page always asks for credentials. */
export interface HostedSignIn {
  /** Rejects with a `CancelledByUserError` when the learner closes the page. */
  signIn: (client: HostedSignInClient) => Promise<HostedSignInTokens>;
}
