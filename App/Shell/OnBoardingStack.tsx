import type { InitialState } from '@react-navigation/native';
import { useState } from 'react';

import type { RouteName } from 'App/Navigation/RouteInputs';
import { Screen, StackName } from 'App/Navigation/Screens';
import { TransitionConfiguration } from 'App/Navigation/TransitionConfiguration';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppIntroScreen } from 'App/Screens/PostLogin/AppIntroScreen/AppIntroScreen';
import { NoConnectionScreen } from 'App/Screens/PostLogin/NoConnectionScreen/NoConnectionScreen';
import { PdfPlayerScreen } from 'App/Screens/PostLogin/Players/PdfPlayerScreen/PdfPlayerScreen';
import { AccessDeniedScreen } from 'App/Screens/PreLogin/AccessDeniedScreen/AccessDeniedScreen';
import { AdditionalUserFieldsScreen } from 'App/Screens/PreLogin/AdditionalUserFieldsScreen/AdditionalUserFieldsScreen';
import { AdvancedOptionsOemScreen } from 'App/Screens/PreLogin/AdvancedOptionsOemScreen/AdvancedOptionsOemScreen';
import { ChineseEntryController } from 'App/Screens/PreLogin/ChineseEntryScreen/ChineseEntryController';
import { ConfirmEmailScreen } from 'App/Screens/PreLogin/ConfirmEmailScreen/ConfirmEmailScreen';
import { PolicyScreen } from 'App/Screens/PreLogin/ConsentScreen/PolicyScreen';
import { TermsAndConditionsScreen } from 'App/Screens/PreLogin/ConsentScreen/TermsAndConditionsScreen';
import { LoaderScreen } from 'App/Screens/PreLogin/LoaderScreen/LoaderScreen';
import { LoginOemScreen } from 'App/Screens/PreLogin/LoginOemScreen/LoginOemScreen';
import { LoginController } from 'App/Screens/PreLogin/LoginScreen/LoginController';
import { MultiDomainSelectorScreen } from 'App/Screens/PreLogin/MultiDomainSelectorScreen/MultiDomainSelectorScreen';
import { PostLoginChangePasswordScreen } from 'App/Screens/PreLogin/PostLoginChangePasswordScreen/PostLoginChangePasswordScreen';
import { PreloginNeedHelpScreen } from 'App/Screens/PreLogin/PreloginNeedHelpScreen/PreloginNeedHelpScreen';
import { PreloginOemScreen } from 'App/Screens/PreLogin/PreloginOemScreen/PreloginOemScreen';
import { PreloginController } from 'App/Screens/PreLogin/PreloginScreen/PreloginController';
import { RegistrationCompletedScreen } from 'App/Screens/PreLogin/RegistrationCompletedScreen/RegistrationCompletedScreen';
import { RegistrationScreen } from 'App/Screens/PreLogin/RegistrationScreen/RegistrationScreen';
import { ResetPwdCompletedScreen } from 'App/Screens/PreLogin/ResetPwdScreen/ResetPwdCompletedScreen';
import { ResetPwdScreen } from 'App/Screens/PreLogin/ResetPwdScreen/ResetPwdScreen';
import { SsoLmsScreen } from 'App/Screens/PreLogin/SsoLmsScreen/SsoLmsScreen';
import { WelcomeScreen } from 'App/Screens/PreLogin/WelcomeScreen/WelcomeScreen';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { ChinaReducerSelectors } from 'App/Store/China/selectors';
import { useAppStore } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { getAutoLoginDecision } from 'App/Store/Session/autoLogin';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { createOnBoardingStackNavigator } from './createStackNavigator';
import { renderScreens } from './ScreenGroups/renderScreens';
import { type ScreenGroup, screenGroup } from './ScreenGroups/screenGroup';

const OnBoarding = createOnBoardingStackNavigator();

const introduction = screenGroup({ [Screen.APP_INTRO]: () => AppIntroScreen });

/** The company's name instead of its platform's address. */
const oemEntry = screenGroup({
  [Screen.PRE_LOGIN]: () => PreloginOemScreen,
  [Screen.LOGIN]: () => LoginOemScreen,
  [Screen.ADVANCED_OPTIONS_OEM]: () => AdvancedOptionsOemScreen,
});

const login = screenGroup({ [Screen.LOGIN]: () => LoginController });

const platformEntry = screenGroup({
  [Screen.PRE_LOGIN]: () => PreloginController,
  [Screen.PRELOGIN_NEED_HELP]: () => PreloginNeedHelpScreen,
  ...login,
});

const commonScreens = screenGroup({
  [Screen.MULTI_DOMAIN_SELECTOR]: () => MultiDomainSelectorScreen,
  [Screen.ACCESS_DENIED]: () => AccessDeniedScreen,
  [Screen.SSO_LMS]: () => SsoLmsScreen,
  [Screen.REGISTRATION]: () => RegistrationScreen,
  [Screen.ADDITIONAL_USER_FIELDS]: () => AdditionalUserFieldsScreen,
  [Screen.POLICY]: () => PolicyScreen,
  [Screen.TERMS_AND_CONDITIONS]: () => TermsAndConditionsScreen,
  [Screen.REGISTRATION_COMPLETED]: () => RegistrationCompletedScreen,
  [Screen.CONFIRM_EMAIL]: () => ConfirmEmailScreen,
  [Screen.RESET_PWD]: () => ResetPwdScreen,
  [Screen.RESET_PWD_COMPLETED]: () => ResetPwdCompletedScreen,
  [Screen.WELCOME]: () => WelcomeScreen,
  [Screen.POST_LOGIN_CHANGE_PASSWORD]: () => PostLoginChangePasswordScreen,
  [Screen.LOADER]: () => LoaderScreen,
  [Screen.CHINESE_ENTRY]: () => ChineseEntryController,
  [Screen.PDF_PLAYER_SCREEN]: () => PdfPlayerScreen,
  [Screen.NO_CONNECTION]: () => NoConnectionScreen,
});

const withSwipeBack = new Set<string>([
  Screen.SSO_LMS,
  Screen.REGISTRATION,
  Screen.REGISTRATION_COMPLETED,
  Screen.CONFIRM_EMAIL,
  Screen.RESET_PWD,
  Screen.RESET_PWD_COMPLETED,
  Screen.NO_CONNECTION,
]);

// With a platform built in, nothing lies behind the login screen.
const hasSwipeBack = (routeName: string) =>
  routeName === Screen.LOGIN ? RemoteConfig.get('OEM_ENABLED') || !BuildSettings.API_URL : withSwipeBack.has(routeName);

const getEntryScreens = (): ScreenGroup => {
  if (RemoteConfig.get('OEM_ENABLED')) return oemEntry;
  return AppEdition.isFixedDomainRebranded() ? login : platformEntry;
};

const getFirstScreen = (state: RootState): RouteName => {
  if (AppEdition.isMivoraInChina() && !ChinaReducerSelectors.arePolicyTermsAccepted(state)) return Screen.CHINESE_ENTRY;
  if (!AppConfigReducerSelectors.isAppIntroShown(state) && !RemoteConfig.get('OEM_ENABLED')) return Screen.APP_INTRO;
  return Object.hasOwn(getEntryScreens(), Screen.PRE_LOGIN) ? Screen.PRE_LOGIN : Screen.LOGIN;
};

/**
 * A later start shows the login screen of the last platform as it was, while the start-up tasks ask that platform. One
 * step back a learner names another.
 */
export const getOpeningState = (state: RootState): InitialState | undefined => {
  const isLoginNext =
    getFirstScreen(state) === Screen.PRE_LOGIN &&
    !RemoteConfig.get('OEM_ENABLED') &&
    AppConfigReducerSelectors.isManualBootstrapExecuted(state) &&
    getAutoLoginDecision(state).proceedToLoginScreen;
  if (!isLoginNext) return undefined;
  const routes = [{ name: Screen.PRE_LOGIN }, { name: Screen.LOGIN, params: {} }];
  return { routes: [{ name: StackName.ON_BOARDING_STACK, state: { routes } }] };
};

/** Everything that can come before the home page; the edition decides how a learner gets in. */
export const OnBoardingStack = () => {
  const store = useAppStore();
  const [firstScreen] = useState(() => getFirstScreen(store.getState()));
  return (
    <OnBoarding.Navigator
      initialRouteName={firstScreen}
      screenOptions={({ route }) => ({ headerShown: false, ...TransitionConfiguration({ route }) })}
    >
      {[introduction, getEntryScreens(), commonScreens].flatMap((group) =>
        renderScreens(OnBoarding.Screen, group, hasSwipeBack),
      )}
    </OnBoarding.Navigator>
  );
};
