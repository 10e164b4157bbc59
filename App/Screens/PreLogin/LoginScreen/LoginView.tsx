import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { Spinner } from 'App/Components/Feedback/Spinner';
import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { REGISTRATION_CODE_ADMIN } from 'App/Utils/Constants/accounts';
import { IMAGE } from 'App/Utils/Constants/pages';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { FormPanel, LOW_WINDOW, usePanelPicture } from '../shared/FormPanel';
import { DomainLine } from './DomainLine';
import type { LoginViewModel } from './LoginViewModel';
import { ExternalLoginSection, RegistrationSection } from './OtherWays';
import { PlatformLogo } from './PlatformLogo';
import { SignInForm, TermsPolicyCheck } from './SignInForm';
import { SsoLoginView } from './SsoLoginView';
import { SsoSection } from './SsoSection';

const getOfflineModeAction = ({ offlineMode, onOfflineModePress }: LoginViewModel, isBusy: boolean): ToolbarAction => ({
  type: ToolbarActionType.SIMPLE_ACTION,
  icon: 'Arrows-Switch',
  label: offlineMode ? t('mobile.Switch Online') : t('mobile.Switch Offline'),
  disabled: isBusy,
  onPress: onOfflineModePress,
});

/** Every way in that this platform offers, for this learner and at this moment. */
const SignInControls = ({ model, isDisabled }: { model: LoginViewModel; isDisabled: boolean }) => {
  const { signInFormEnabled, offlineMode, ssoProviders } = model;
  const hasRegistration =
    signInFormEnabled && !model.readerModeEnabled && !offlineMode && model.registrationType !== REGISTRATION_CODE_ADMIN;
  return (
    <>
      {signInFormEnabled && <SignInForm model={model} isDisabled={isDisabled} />}
      {!signInFormEnabled && model.appInChinaEnabled && <TermsPolicyCheck model={model} />}
      {model.ssoLoginEnabled && !offlineMode && ssoProviders.length > 0 && (
        <SsoSection model={model} isDisabled={isDisabled} />
      )}
      {model.externalLoginOnlyEnabled && model.redirectButtonEnabled && !offlineMode && (
        <ExternalLoginSection model={model} isDisabled={isDisabled} />
      )}
      {hasRegistration && <RegistrationSection model={model} />}
    </>
  );
};

export const LoginView = ({ model }: { model: LoginViewModel }) => {
  const { domain, error, isLoading, loadingByLoginType, logoUri, ssoLoginEnabled } = model;
  const { height } = useWindowDimensions();
  const panel = useRef<FormScrollHandle>(null);
  const [controlsHeight, setControlsHeight] = useState(0);
  const notice = error?.inlineNotificationError;

  // The notice stands above the form; the learner may be far below it.
  useEffect(() => {
    if (notice) panel.current?.scrollToTop();
  }, [notice]);

  const isSigningIn = isLoading || !!loadingByLoginType;
  const isBusy = isSigningIn || model.skeletonLoading;
  const isDisabled = isSigningIn || (model.appInChinaEnabled && !model.isChineseTermsPolicyChecked);
  const isFixedDomain = AppEdition.isFixedDomainRebranded();
  const pictureUri = model.backgroundType === IMAGE ? (model.backgroundImageURL?.remote ?? undefined) : undefined;
  const shownDomain = ssoLoginEnabled && !isFixedDomain ? domain : undefined;
  const [onlyProvider] = isFixedDomain && domain ? model.autoRedirectSsoProviders : [];
  // Without a form there is little to show beside the company's picture.
  const sheetHeight = model.signInFormEnabled && !onlyProvider ? 'tall' : 'low';
  const picture = usePanelPicture(pictureUri, sheetHeight);
  // In a low window the notice takes the logo's place, or it would push the button out of sight.
  const hasRoomForLogo = !notice || height >= LOW_WINDOW;
  const logo = logoUri && ssoLoginEnabled && hasRoomForLogo ? <PlatformLogo uri={logoUri} /> : null;

  return (
    <Skeleton
      type="Navigation"
      isTransparent
      isReverseTheme={!!picture}
      offlineBannerType="BottomBanner"
      backgroundColor={ColorsHelper.get('color_layout_background')}
      backgroundImageProp={picture}
      statusBarBackgroundColorForced={picture ? 'black' : undefined}
      safeAreaDisabledEdges={['bottom']}
      actions={model.switchOfflineEnabled ? [getOfflineModeAction(model, isBusy)] : []}
      {...(isFixedDomain
        ? { disableAndroidBackAction: true }
        : { homeIcon: 'arrow-left', onHomePress: model.onBackPress })}
    >
      <FormPanel ref={panel} isOverPicture={!!picture} sheetHeight={sheetHeight}>
        {notice && !isSigningIn && (
          <InlineNotification type="error" isInset title={notice.title} subtitle={notice.subtitle} />
        )}
        {onlyProvider ? (
          <SsoLoginView model={model} provider={onlyProvider} logo={logo} isDisabled={isDisabled} />
        ) : (
          <>
            {(logo || shownDomain) && (
              <View style={styles.platform}>
                {logo}
                {shownDomain && <DomainLine domain={shownDomain} />}
              </View>
            )}
            {isBusy ? (
              // As tall as what it replaces, so that nothing jumps; but never out of sight.
              <View style={[styles.busy, { minHeight: Math.min(controlsHeight, height / 2) }]}>
                <Spinner relative testID="login-spinner" />
              </View>
            ) : (
              <View
                style={styles.controls}
                onLayout={({ nativeEvent }) => setControlsHeight(nativeEvent.layout.height)}
              >
                <SignInControls model={model} isDisabled={isDisabled} />
              </View>
            )}
          </>
        )}
      </FormPanel>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  platform: { alignItems: 'center', gap: Spacing.md },
  busy: { flexGrow: 1, minHeight: 160, justifyContent: 'center' },
  controls: { gap: Spacing.lg },
});
