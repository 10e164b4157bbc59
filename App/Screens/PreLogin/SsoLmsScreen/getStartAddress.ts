import type { RouteInputs } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { SSO_PROVIDER_OPEN_ID_CONNECT } from 'App/Utils/Constants/accounts';
import { THEME_LEGACY } from 'App/Utils/Constants/pages';
import { fromHttpToHttps, updateParam } from 'App/Utils/Urls/UrlHelpers';

type SsoLmsInputs = RouteInputs[typeof Screen.SSO_LMS];

const getOpenIdAddress = (inputs: SsoLmsInputs, isShortLivedTokenEnabled: boolean) => {
  const { redirectUrl, idpLoginUrl, clientId, responseType, scope, state } = inputs;
  const hasLoginPage = !!idpLoginUrl && !!clientId;
  const parameters = {
    client_id: hasLoginPage ? clientId : undefined,
    response_type: responseType,
    scope,
    redirect_uri: isShortLivedTokenEnabled
      ? updateParam({ url: redirectUrl, key: 'device', value: 'mobile' })
      : redirectUrl,
    state,
  };
  return Object.entries(parameters).reduce(
    (url, [key, value]) => (url && value ? updateParam({ url, key, value, encode: true }) : url),
    hasLoginPage ? idpLoginUrl : redirectUrl,
  );
};

const getPlatformAddress = ({ activeTheme, redirectUrl }: SsoLmsInputs) =>
  activeTheme === THEME_LEGACY ? redirectUrl.replace('sso_auth_mode', 'auth_mode') : redirectUrl;

/** The page on which the learner begins to sign in; never one without encryption. */
export const getStartAddress = (inputs: SsoLmsInputs, isShortLivedTokenEnabled: boolean): string =>
  fromHttpToHttps(
    inputs.providerId === SSO_PROVIDER_OPEN_ID_CONNECT
      ? getOpenIdAddress(inputs, isShortLivedTokenEnabled)
      : getPlatformAddress(inputs),
  );
