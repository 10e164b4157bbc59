import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import { adaptPageIdentifierToScreenName } from 'App/Navigation/DeepLinkPages';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { TYPE_ASSET, TYPE_COURSE } from 'App/Utils/Constants/content';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { getHost } from 'App/Utils/Urls/UrlHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains, safeGetUser } from '../core/sessionHelpers';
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

function* isDownloaded({ typeContent, idContent }: DeepLinkData): SagaGenerator<boolean> {
  if (!idContent) return false;
  const { originalDomain } = yield* safeGetDomains();
  const { userId } = yield* safeGetUser();
  if (typeContent === TYPE_COURSE)
    return Boolean(yield* call(DbSelect.getCourseMetadataByKey, originalDomain, idContent, userId));
  return (
    typeContent === TYPE_ASSET && Boolean(yield* call(DbSelect.getAssetStatusByKey, originalDomain, idContent, userId))
  );
}

/** In offline mode only what is on the device can open. The learner is told of the rest. */
function* isWithinReach(link: DeepLinkData): SagaGenerator<boolean> {
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  if (!isOfflineMode || !(yield* select(SessionReducerSelectors.isUserLoggedIn))) return true;
  if (yield* call(isDownloaded, link)) return true;
  SystemAlert.show({
    title: t('mobile.Switch to Online Mode to Open Links'),
    message: t(
      'mobile.You cannot navigate to links while you are in offline mode, please switch your app to online mode',
    ),
    buttons: [{ text: t('standard.OK') }],
  });
  return false;
}

/** Anybody can send a link: one that changes session or platform goes on only when the learner says so. */
export function* mayFollow(link: DeepLinkData): SagaGenerator<boolean> {
  if (!canFollow(link)) return false;
  if (!(yield* changesSession(link))) return yield* isWithinReach(link);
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
