import { call } from 'typed-redux-saga';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import type { Host } from 'App/Api/HttpClient';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { ERROR_FIREBASE_DISABLED } from 'App/Utils/Constants/platform';
import { getConfigurationServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { getErrorMessage, getErrorStatus, RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf, RequestAction, ResultOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { report } from '../core/report';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const requireService = (): Host => {
  if (RemoteConfig.get('APP_IN_CHINA_ENABLED')) throw new RefusedError(undefined, ERROR_FIREBASE_DISABLED);
  const baseUrl = getConfigurationServiceHost();
  if (!baseUrl) throw new RefusedError(undefined, 'This build has no configuration service');
  return { baseUrl };
};

/** The frame of the tasks that talk to the configuration service of the app's maker. */
const serviceTask = <Action extends RequestAction<string, object, never>>(
  ask: (host: Host, payload: Action['payload']) => Promise<ResultOf<Action>>,
) =>
  appTask<Action>({
    *run({ payload }) {
      return yield* call(ask, requireService(), payload);
    },
  });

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
  taskRow({
    on: Actions.INITIALIZE_FILTER_COLLECTION,
    run: serviceTask<ActionOf<typeof Actions.initializeFilterCollection>>(ConfigurationServiceApi.initializeCollection),
    mode: 'every',
  }),
  taskRow({
    on: Actions.CREATE_FILTER,
    run: serviceTask<ActionOf<typeof Actions.createFilter>>(ConfigurationServiceApi.createFilter),
    mode: 'every',
  }),
  taskRow({
    on: Actions.DELETE_FILTER,
    run: serviceTask<ActionOf<typeof Actions.deleteFilter>>(ConfigurationServiceApi.deleteFilter),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_FILTER_BY_URL_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getFilterByUrlDomain>>(ConfigurationServiceApi.getFilterByUrlDomain),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_ALL_FILTERS,
    run: serviceTask<ActionOf<typeof Actions.getAllFilters>>(ConfigurationServiceApi.getAllFilters),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ALIAS_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getCustomSettingsByAliasDomain>>(
      ConfigurationServiceApi.getCustomSettingsByAliasDomain,
    ),
  }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ORIGINAL_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getCustomSettingsByOriginalDomain>>(
      ConfigurationServiceApi.getCustomSettingsByOriginalDomain,
    ),
  }),
  taskRow({ on: Actions.GET_WEBINAR_TOOLS, run: getWebinarToolsSagas }),
];
