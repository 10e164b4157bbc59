import { Refusal } from '../answers';
import { anyone } from '../routing';
import { findPersonByPassword, identityData } from './data';
import { createClaims } from './providerRoutes';
import { signToken } from './signedTokens';

/** What learners of the OEM edition type in place of an address. */
export const COMPANY = 'tidewell';

const readCredentials = (authorization = ''): [string, string] => {
  const credentials = Buffer.from(authorization.replace(/^Basic /, ''), 'base64').toString();
  const colon = credentials.indexOf(':');
  return [credentials.slice(0, colon), credentials.slice(colon + 1)];
};

/** The service that knows which platform belongs to which company, and one company's own sign-in service. */
export const oemRoutes = [
  anyone.get('/oem/companies/:company', ({ params, platform }) => {
    if (params.company?.toLowerCase() !== COMPANY) throw new Refusal(404, 'Unknown company');
    return { lms: platform.address, authentication: `${platform.address}/oem/authentication` };
  }),

  anyone.get('/oem/authentication', ({ data, headers }) => {
    const person = findPersonByPassword(data, ...readCredentials(headers.authorization));
    if (!person) throw new Refusal(401, 'Wrong username or password');
    return { jwt: signToken(data(identityData).keys, createClaims(person, 'platform')) };
  }),
];
