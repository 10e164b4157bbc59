import { storeAction } from '../core/action';

export const GET_LOCATION_FROM_IP_UPDATE = 'GET_LOCATION_FROM_IP_UPDATE';
export const SET_POLICY_TERMS_ACCEPTED = 'SET_POLICY_TERMS_ACCEPTED';

/** `lastUpdate`: when the look-up ran, in milliseconds since 1970. */
export const getLocationFromIpUpdate = (countryCode: string, lastUpdate: number) =>
  storeAction(GET_LOCATION_FROM_IP_UPDATE, { countryCode, lastUpdate });
export const setPolicyTermsAccepted = () => storeAction(SET_POLICY_TERMS_ACCEPTED);
