import { accountData, issueAccessToken, issueRefreshToken, issueToken } from '../account/data';
import { redirect, Refusal, type Reply } from '../answers';
import type { ReadData } from '../data';
import { anyone, type Call, signedIn } from '../routing';
import { createSecret, findPersonByName, findProvider, identityData, OPEN_ID_STATE, takeOnce } from './data';
import { oemRoutes } from './oemRoutes';
import { messagePage } from './pages';
import { providerRoutes, readAssertion, redeemCode } from './providerRoutes';
import { getReturnAddress, rememberClient } from './returnAddress';
import { readToken } from './signedTokens';

const EXCHANGE_ADDRESS = 'mivora://sso_login_exchange_token';
const LOGOUT_ADDRESS = 'mivora://sso_logout';

const issueExchangeToken = (data: ReadData, personId: number): string => {
  const token = createSecret();
  data(identityData).exchangeTokens.set(token, personId);
  return token;
};

/** Hands the learner back: to the app by its own address, to a web view by the address of a last page. */
const returnToClient = ({ data, headers, platform }: Call, isApp: boolean, username: string | undefined): Reply => {
  const person = username ? findPersonByName(data, username) : undefined;
  if (isApp) {
    const returnAddress = getReturnAddress(headers, EXCHANGE_ADDRESS);
    return redirect(person ? `${returnAddress}?exchange_token=${issueExchangeToken(data, person.id)}` : returnAddress);
  }
  const answer = person
    ? `access_token=${issueAccessToken(data, person.id)};id_user=${person.id}`
    : `error=${encodeURIComponent('The sign-in was cancelled')}`;
  return redirect(`${platform.address}/lms/signed-in;${answer}`);
};

/** Pages of the platform's older half, told apart by the parameter "r". */
const pages: Record<string, (call: Call) => object> = {
  'sso/saml': ({ data, headers, platform, query }) => {
    const provider = findProvider(data, query.get('sso_auth_mode') ?? undefined);
    const requestId = `_${createSecret()}`;
    data(identityData).samlRequests.add(requestId);
    const request = new URLSearchParams({
      SAMLRequest: Buffer.from(requestId).toString('base64url'),
      RelayState: query.get('device') ?? 'web',
    });
    return redirect(`${platform.address}/identity/${provider.name}/saml?${request}`, rememberClient(headers));
  },
  'sso/acs': (call) => {
    const isApp = call.query.get('RelayState') === 'mobile';
    return returnToClient(
      call,
      isApp,
      call.query.has('SAMLResponse') ? readAssertion(call.data, call.query) : undefined,
    );
  },
  'sso/openid': (call) => {
    const { data, platform, query } = call;
    const isApp = query.get('device') === 'mobile';
    if (query.get('state') !== OPEN_ID_STATE) throw new Refusal(400, 'The answer belongs to another sign-in');
    if (query.has('error')) return returnToClient(call, isApp, undefined);
    const redirectUri = `${platform.address}/lms/index.php?r=sso/openid${isApp ? '&device=mobile' : ''}`;
    const { sub } = redeemCode(data, { provider: findProvider(data, 'openid'), code: query.get('code'), redirectUri });
    return returnToClient(call, isApp, sub);
  },
  'site/logout': ({ data, headers, query }) => {
    data(accountData).accessTokens.delete(query.get('access_token') ?? '');
    return redirect(getReturnAddress({ ...headers, cookie: rememberClient(headers)['Set-Cookie'] }, LOGOUT_ADDRESS));
  },
  'player/training/keepAlive': ({ person }) => {
    if (!person) throw new Refusal(401, 'Nobody is signed in');
    return { success: true };
  },
};

interface Assertion {
  id_token?: string;
  token?: string;
  exchange_token?: string;
}

export const identityRoutes = [
  ...providerRoutes,
  ...oemRoutes,

  anyone.get('/lms/index.php', (call) => {
    const page = pages[call.query.get('r') ?? ''];
    if (!page) throw new Refusal(404, `Nobody built the page ${call.query.get('r')}`);
    return page(call);
  }),

  anyone.get('/lms/signed-in*', () => messagePage('One moment', 'The app takes over from here.')),

  anyone.post<Assertion>('/manage/v1/site/google-auth', ({ body, data }) => {
    const { sub } = readToken(data(identityData).keys, body.id_token ?? '', findProvider(data, 'google').clientId);
    const person = findPersonByName(data, sub);
    return {
      data: { id_user: person.id, ...issueToken(data, person.id), refresh_token: issueRefreshToken(data, person.id) },
    };
  }),

  anyone.post<Assertion>('/manage/v1/auth0/login', ({ body, data, platform }) => {
    const { sub } = readToken(data(identityData).keys, body.token ?? '', findProvider(data, 'auth0').clientId);
    const person = findPersonByName(data, sub);
    return {
      data: { userId: person.id, url: `${platform.address}/lms;exchange_token=${issueExchangeToken(data, person.id)}` },
    };
  }),

  anyone.post<Assertion>('/manage/v1/site/token/exchange', ({ body, data }) => {
    const personId = takeOnce(data(identityData).exchangeTokens, body.exchange_token);
    if (!personId) throw new Refusal(400, 'The token was used before, or never given');
    return { data: { token: issueAccessToken(data, personId) } };
  }),

  signedIn.post('/manage/v1/openidconnect/logout', ({ accessToken, data, platform }) => {
    data(accountData).accessTokens.delete(accessToken);
    const returnTo = new URLSearchParams({ post_logout_redirect_uri: LOGOUT_ADDRESS });
    return { data: { idp_logout_url: `${platform.address}/identity/openid/logout?${returnTo}` } };
  }),
];
