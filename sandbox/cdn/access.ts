import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import type { Call } from '../routing';
import { hasExpired, sign, toExpiry } from '../signatures';
import { siteData } from '../site/data';

const TOGGLE = 'toggle/global/enhanced-cdn-security';
const KEY_PAIR = 'TIDEWELL';

export const cdnData = defineData(() => ({
  /** How long the signed parameters hold. */
  seconds: 3600,
}));

export const grantCdnAccess = (data: ReadData): Record<string, string> => {
  const policy = toExpiry(data(cdnData).seconds);
  return { Policy: policy, Signature: sign(data, 'cdn', policy), 'Key-Pair-Id': KEY_PAIR };
};

/** Refuses a request that has the signed parameters neither in its query nor as cookies, if the platform wants them. */
export const checkCdnAccess = ({ data, headers, query }: Call): void => {
  if (!data(siteData).bootstrap.enabled_feature_toggles?.includes(TOGGLE)) return;
  const isSigned = (values: URLSearchParams) => {
    const policy = values.get('Policy') ?? '';
    const isGenuine = values.get('Key-Pair-Id') === KEY_PAIR && values.get('Signature') === sign(data, 'cdn', policy);
    return isGenuine && !hasExpired(policy);
  };
  const cookies = new URLSearchParams(headers.cookie?.replaceAll('; ', '&'));
  if (!isSigned(query) && !isSigned(cookies)) throw new Refusal(403, 'The request is not signed');
};
