import { createHash, randomUUID, sign, verify } from 'node:crypto';

import { accountData, type Person } from '../account/data';
import { redirect, Refusal, type Reply } from '../answers';
import type { Platform, ReadData } from '../data';
import { anyone, type Call } from '../routing';
import { createSecret, findPersonByPassword, findProvider, identityData, type Provider, takeOnce } from './data';
import { messagePage, signInPage } from './pages';
import { getReturnAddress, rememberClient } from './returnAddress';
import { type Claims, signToken } from './signedTokens';

const TOKEN_SECONDS = 600;

export const createClaims = (person: Person, aud: string, nonce?: string): Claims => ({
  sub: person.username,
  aud,
  exp: Math.floor(Date.now() / 1000) + TOKEN_SECONDS,
  email: person.email,
  name: `${person.firstName} ${person.lastName}`,
  ...(nonce && { nonce }),
});

type Form = Partial<Record<string, string>>;

/** Adds to an address that may have a query already. */
const withQuery = (address: string, values: Record<string, string | null | undefined>): string => {
  const query = new URLSearchParams(Object.entries(values).flatMap(([name, value]) => (value ? [[name, value]] : [])));
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
};

interface FormAnswer {
  provider: Provider;
  onSignedIn: (person: Person) => Reply;
  onCancelled: () => Reply;
}

/** Checks what was typed; a wrong password leads back to the page. */
const answerForm = (call: Call, { provider, onSignedIn, onCancelled }: FormAnswer): Reply => {
  const { action, username = '', password = '' } = call.body as Form;
  if (action === 'cancel') return onCancelled();
  const person = findPersonByPassword(call.data, username, password);
  return person
    ? onSignedIn(person)
    : signInPage(provider, { username, error: 'That user name and password do not match.' });
};

// OpenID Connect

/** The browser client, the apps of an Auth0 tenant, and the platform itself. */
const mayReturnTo = (address: string) =>
  /^https?:\/\/(?:localhost|127\.0\.0\.1)(?::\d+)?\/(?:sign-in-return|lms\/index\.php\?r=sso\/openid(?:&device=mobile)?)$/.test(
    address,
  ) || /^[\w.-]+\.auth0:\/\//.test(address);

const readAuthorization = ({ data, params, query }: Call) => {
  const provider = findProvider(data, params.provider);
  const redirectUri = query.get('redirect_uri') ?? '';
  if (query.get('client_id') !== provider.clientId) throw new Refusal(400, 'Unknown client');
  if (!mayReturnTo(redirectUri)) throw new Refusal(400, `Sign-ins may not return to "${redirectUri}"`);
  if (query.get('response_type') !== 'code') throw new Refusal(400, 'Only codes are given');
  const challenge = query.get('code_challenge') ?? undefined;
  const keepsSecrets = provider.name === 'openid';
  if (!keepsSecrets && (!challenge || query.get('code_challenge_method') !== 'S256'))
    throw new Refusal(400, 'A code challenge is missing');
  return { provider, redirectUri, challenge, nonce: query.get('nonce') ?? undefined, state: query.get('state') };
};

interface CodeExchange {
  provider: Provider;
  code: string | null;
  redirectUri: string | null;
  verifier?: string | null;
}

/** Turns a code into the claims about its person, once. */
export const redeemCode = (data: ReadData, { provider, code, redirectUri, verifier }: CodeExchange): Claims => {
  const grant = takeOnce(data(identityData).codes, code);
  const person = data(accountData).people.find(({ id }) => id === grant?.personId);
  const isVerified =
    !grant?.challenge ||
    createHash('sha256')
      .update(verifier ?? '')
      .digest('base64url') === grant.challenge;
  if (!grant || !person || grant.provider !== provider.name || grant.redirectUri !== redirectUri || !isVerified) {
    throw new Refusal(400, 'invalid_grant');
  }
  return createClaims(person, provider.clientId, grant.nonce);
};

const openIdRoutes = [
  anyone.get('/identity/:provider/.well-known/openid-configuration', ({ params, platform }) => {
    const issuer = `${platform.address}/identity/${params.provider}`;
    return { issuer, authorization_endpoint: `${issuer}/authorize`, token_endpoint: `${issuer}/oauth/token` };
  }),

  anyone.get('/identity/:provider/authorize', (call) => {
    const page = signInPage(readAuthorization(call).provider);
    return Object.assign(page, { headers: { ...page.headers, ...rememberClient(call.headers) } });
  }),

  anyone.post('/identity/:provider/authorize', (call) => {
    const { provider, redirectUri, challenge, nonce, state } = readAuthorization(call);
    return answerForm(call, {
      provider,
      onCancelled: () => redirect(withQuery(redirectUri, { error: 'access_denied', state })),
      onSignedIn: (person) => {
        const code = createSecret();
        call
          .data(identityData)
          .codes.set(code, { provider: provider.name, personId: person.id, redirectUri, nonce, challenge });
        return redirect(withQuery(redirectUri, { code, state }));
      },
    });
  }),

  anyone.post<Form>('/identity/:provider/oauth/token', (call) => {
    const provider = findProvider(call.data, call.params.provider);
    const form = call.body;
    if (form.grant_type !== 'authorization_code' || form.client_id !== provider.clientId)
      throw new Refusal(400, 'invalid_request');
    const exchange = {
      provider,
      code: form.code ?? null,
      redirectUri: form.redirect_uri ?? null,
      verifier: form.code_verifier ?? null,
    };
    const claims = redeemCode(call.data, exchange);
    return {
      access_token: createSecret(),
      token_type: 'Bearer',
      expires_in: TOKEN_SECONDS,
      id_token: signToken(call.data(identityData).keys, claims),
    };
  }),

  anyone.get('/identity/:provider/logout', ({ query }) => {
    const returnTo = query.get('post_logout_redirect_uri');
    return returnTo ? redirect(returnTo) : messagePage('Signed out', 'You can close this window.');
  }),
];

// SAML: requests and answers travel in the address, the answer signed

const toAssertion = (person: Person, requestId: string, platform: Platform) =>
  `<samlp:Response xmlns:samlp="urn:oasis:names:tc:SAML:2.0:protocol" ID="_${randomUUID()}" InResponseTo="${requestId}" Destination="${platform.address}/lms/index.php?r=sso/acs">` +
  `<saml:Assertion xmlns:saml="urn:oasis:names:tc:SAML:2.0:assertion"><saml:Subject><saml:NameID>${person.username}</saml:NameID></saml:Subject></saml:Assertion></samlp:Response>`;

const samlRoutes = [
  anyone.get('/identity/:provider/saml', ({ data, params, query }) => {
    if (!query.get('SAMLRequest')) throw new Refusal(400, 'The request of the platform is missing');
    return signInPage(findProvider(data, params.provider));
  }),

  anyone.post('/identity/:provider/saml', (call) => {
    const { data, params, query, platform } = call;
    const relayState = query.get('RelayState') ?? '';
    const consumer = `${platform.address}/lms/index.php?r=sso/acs`;
    return answerForm(call, {
      provider: findProvider(data, params.provider),
      onCancelled: () => redirect(withQuery(consumer, { RelayState: relayState })),
      onSignedIn: (person) => {
        const requestId = Buffer.from(query.get('SAMLRequest') ?? '', 'base64url').toString();
        const response = Buffer.from(toAssertion(person, requestId, platform)).toString('base64url');
        const signature = sign(
          'sha256',
          Buffer.from(`${response}${relayState}`),
          data(identityData).keys.privateKey,
        ).toString('base64url');
        return redirect(withQuery(consumer, { SAMLResponse: response, RelayState: relayState, Signature: signature }));
      },
    });
  }),
];

/** The user name in a SAML provider's answer to one of the platform's own requests. */
export const readAssertion = (data: ReadData, query: URLSearchParams): string => {
  const { keys, samlRequests } = data(identityData);
  const response = query.get('SAMLResponse') ?? '';
  const content = Buffer.from(`${response}${query.get('RelayState') ?? ''}`);
  if (!verify('sha256', content, keys.publicKey, Buffer.from(query.get('Signature') ?? '', 'base64url')))
    throw new Refusal(401, 'The answer carries no valid signature');
  const xml = Buffer.from(response, 'base64url').toString();
  if (!samlRequests.delete(/InResponseTo="([^"]+)"/.exec(xml)?.[1] ?? ''))
    throw new Refusal(401, 'Nobody asked for this answer');
  return /<saml:NameID>([^<]+)</.exec(xml)?.[1] ?? '';
};

// The company's own portal, behind the external sign-in button

const APP_ADDRESS = 'mivora://';

const portalRoutes = [
  anyone.get('/identity/portal', ({ data, headers }) => {
    const page = signInPage(findProvider(data, 'portal'));
    return Object.assign(page, { headers: { ...page.headers, ...rememberClient(headers) } });
  }),

  anyone.post('/identity/portal', (call) => {
    const returnAddress = getReturnAddress(call.headers, APP_ADDRESS);
    return answerForm(call, {
      provider: findProvider(call.data, 'portal'),
      onCancelled: () => redirect(returnAddress),
      onSignedIn: (person) =>
        redirect(`${returnAddress}?token=${signToken(call.data(identityData).keys, createClaims(person, 'platform'))}`),
    });
  }),
];

/** Companies' sign-in services, which are no part of the platform. */
export const providerRoutes = [...openIdRoutes, ...samlRoutes, ...portalRoutes];
