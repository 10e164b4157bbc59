import { call, select, type SagaGenerator } from 'typed-redux-saga';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import type { Host } from 'App/Api/HttpClient';
import type { AppVersion } from 'App/Mappers/ConfigurationService/mappers';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getStartUpServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';

type OfferUpdate = (version: AppVersion, modalDialogContext: ModalDialogFunctions) => void;
let offerUpdate: OfferUpdate = () => undefined;

/** The dialog is a view, and tasks know no views: the shell hands it over. */
export const setUpdateDialog = (show: OfferUpdate): void => {
  offerUpdate = show;
};

const getAvailableVersion = (host: Host): Promise<AppVersion> =>
  ConfigurationServiceApi.checkAvailableVersion(host, {
    platform: DeviceInfo.system === 'ios' ? 'ios' : 'android',
    currentAppVersion: DeviceInfo.appVersion,
  });

/** A start that is made up for in the background begins anew, and whoever has said "Not now" is at work. */
let hasAnswer = false;

/** Offers the newer version that the app's maker has in the store. */
export function* checkAppVersionHelperSagas(modalDialogContext: ModalDialogFunctions): SagaGenerator<void> {
  const host = getStartUpServiceHost();
  if (!host || hasAnswer || RemoteConfig.get('AUTOMATION_ENABLED')) return;
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
  try {
    const version = yield* call(getAvailableVersion, { baseUrl: host });
    hasAnswer = true;
    offerUpdate(version, modalDialogContext);
  } catch {
    // Nobody is kept out because the service is down.
  }
}
