import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Spinner } from 'App/Components/Feedback/Spinner';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { WebView } from 'App/Platform/WebView';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ssoLogin } from 'App/Store/Session/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import {
  SSO_PROVIDER_AUTH_0,
  SSO_PROVIDER_OKTA,
  SSO_PROVIDER_OPEN_ID_CONNECT,
  SSO_PROVIDER_SAML,
} from 'App/Utils/Constants/accounts';
import { DESKTOP_USER_AGENT } from 'App/Utils/Constants/links';
import { onOpenExternalLinkFromWebView } from 'App/Utils/Urls/WebViewLinks';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useSignInCancel } from '../shared/useSignInCancel';
import { getStartAddress } from './getStartAddress';
import { parseUrl } from './parseUrl';

const successEvents: Partial<Record<string, UsageEvent>> = {
  [SSO_PROVIDER_OPEN_ID_CONNECT]: 'LOGIN_WITH_OPENID',
  [SSO_PROVIDER_SAML]: 'LOGIN_WITH_SAML',
  [SSO_PROVIDER_OKTA]: 'LOGIN_WITH_SAML',
};

/** The sign-in page of the platform or of its identity provider. The address on which it ends carries the token. */
export const SsoLmsScreen = ({ navigation, route }: ScreenProps<typeof Screen.SSO_LMS>) => {
  const { providerId, redirectUrl } = route.params;
  const dispatch = useAppDispatch();
  const showNotice = useNotice();
  const { aliasDomain, originalDomain } = useAppSelector(AppConfigReducerSelectors.getDomains);
  const isShortLivedTokenEnabled = useAppSelector(AppConfigReducerSelectors.isShortLivedTokenEnabled);
  const [source] = useState(() => ({ uri: getStartAddress(route.params, isShortLivedTokenEnabled) }));
  const [isLoading, setIsLoading] = useState(true);
  const [isSigningIn, setIsSigningIn] = useState(false);
  // Some web views report a page twice, and its token or refusal counts once.
  const hasEnded = useRef(false);
  useSignInCancel();

  const fail = (content: string) => {
    navigation.goBack();
    showNotice({ title: t('standard.Error!'), content, button: t('standard.OK') });
  };
  const failToSignIn = () => fail(t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));

  const onNavigationChange = ({ url }: { url: string }) => {
    if (hasEnded.current) return;
    const { error, login } = parseUrl(url, [redirectUrl, aliasDomain, originalDomain]);
    hasEnded.current = !!error || !!login;
    if (error) fail(error);
    if (!login) return;
    setIsSigningIn(true);
    const successEvent = successEvents[providerId];
    dispatch(
      ssoLogin(login, providerId, {
        onNavigate: { navigation, route },
        onError: failToSignIn,
        onMaintenance: failToSignIn,
        onSuccess: () => {
          if (successEvent) trackUserActivity(successEvent);
        },
      }),
    );
  };

  const onLoadError = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    fail(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'));
  };

  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="BottomBanner"
      homeIcon="close"
      onHomePress={() => navigation.goBack()}
    >
      <View style={[styles.page, { backgroundColor: ColorsHelper.get('color_layout_background') }]}>
        <WebView
          source={source}
          accessibilityLabel={t('standard.Sign in')}
          // The provider would let the next learner into the account of the last one.
          isPrivate
          isTrusted
          // Auth0 refuses the web views of phones by their name.
          userAgent={providerId === SSO_PROVIDER_AUTH_0 ? DESKTOP_USER_AGENT : undefined}
          shouldLoad={(url) => onOpenExternalLinkFromWebView({ request: { url } })}
          onNavigationChange={onNavigationChange}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          onError={onLoadError}
          style={styles.view}
        />
        <Spinner visible={isLoading || isSigningIn} />
      </View>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: Platform.OS === 'ios' ? 16 : 0 },
  view: { flex: 1 },
});
