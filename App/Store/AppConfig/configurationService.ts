import { call } from 'typed-redux-saga';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import type { Host } from 'App/Api/HttpClient';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { ERROR_FIREBASE_DISABLED } from 'App/Utils/Constants/platform';
import { getConfigurationServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { getErrorMessage, getErrorStatus, RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { callTask, createCall } from '../core/platformCall';
import { report } from '../core/report';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const requireService = (): Host => {
  if (RemoteConfig.get('APP_IN_CHINA_ENABLED')) throw new RefusedError(undefined, ERROR_FIREBASE_DISABLED);
  const baseUrl = getConfigurationServiceHost();
  if (!baseUrl) throw new RefusedError(undefined, 'This build has no configuration service');
  return { baseUrl };
};

const SERVICE_CALL = 'SERVICE_CALL';

/** Like `platformCall`, for the configuration service of the app's maker: `useRequest(serviceCall(getCoordinates))`. */
export const serviceCall = createCall<Host>(SERVICE_CALL);

/** A webinar can be joined without its tool's store links, so no failure here is more than the caller's affair. */
function* getWebinarToolsSagas({ payload, callbacks }: ActionOf<typeof Actions.getWebinarTools>) {
  let links;
  try {
    links = yield* call(ConfigurationServiceApi.getWebinarTools, requireService(), payload);
  } catch (errorCaught) {
    yield* report(callbacks?.onError, {
      code: getErrorStatus(errorCaught),
      errorCaught,
      message: getErrorMessage(errorCaught),
    });
    return;
  }
  yield* report(callbacks?.onSuccess, links);
}

export const configurationServiceTaskRows = [
  taskRow({ on: SERVICE_CALL, run: callTask(() => call(requireService)), mode: 'every' }),
  taskRow({ on: Actions.GET_WEBINAR_TOOLS, run: getWebinarToolsSagas }),
];
