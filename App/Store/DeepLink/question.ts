import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import { adaptPageIdentifierToScreenName } from 'App/Navigation/DeepLinkPages';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { getHost } from 'App/Utils/Urls/UrlHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains } from '../core/sessionHelpers';
import { SessionReducerSelectors } from '../Session/selectors';
import { isCurrentPlatform } from './platforms';

const screensBeforeSignIn: ReadonlySet<string> = new Set([Screen.PRE_LOGIN, Screen.LOGIN, Screen.CONFIRM_EMAIL]);

/** Whether the link would sign somebody in or out, or move the client to another platform. */
function* changesSession({ pageIdentifier, domainParam, tokenParam }: DeepLinkData): SagaGenerator<boolean> {
  const { aliasDomain } = yield* safeGetDomains();
  if (domainParam && (tokenParam || (aliasDomain && !(yield* isCurrentPlatform(domainParam))))) return true;
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  return user !== undefined && screensBeforeSignIn.has(adaptPageIdentifierToScreenName(pageIdentifier));
}

/** A token says nothing of the platform that it is for, and an edition with its platform built in has no screen to name one. */
const canFollow = ({ pageIdentifier, domainParam, tokenParam }: DeepLinkData): boolean => {
  const screen = adaptPageIdentifierToScreenName(pageIdentifier);
  if (screen === Screen.PRE_LOGIN) return !AppEdition.isFixedDomainRebranded();
  return !tokenParam || domainParam !== undefined || screensBeforeSignIn.has(screen);
};

const ask = (title: string, host: string): Promise<boolean> =>
  new Promise((resolve) => {
    SystemAlert.show({
      title,
      message: `${t('mobile.You are logging into')} ${host}`,
      buttons: [
        { text: t('standard.Cancel'), style: 'cancel', onPress: () => resolve(false) },
        { text: t('standard.Confirm'), onPress: () => resolve(true) },
      ],
    });
  });

/** Anybody can send a link: one that changes session or platform goes on only when the learner says so. */
export function* mayFollow(link: DeepLinkData): SagaGenerator<boolean> {
  if (!canFollow(link)) return false;
  if (!(yield* changesSession(link))) return true;
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const { aliasDomain } = yield* safeGetDomains();
  const isStarting = yield* select(AppConfigReducerSelectors.isInitialLottieVisible);
  const navigator = StartupNavigatorHelper.getInstance();
  navigator.stopLottieAnimation();
  const title = user ? t('mobile.You will be logged out') : t('mobile.Alert');
  const isConfirmed = yield* call(ask, title, getHost(link.domainParam ?? aliasDomain));
  // The rest of the start goes on behind the loader.
  if (isStarting) navigator.startLottieAnimation();
  return isConfirmed;
}
