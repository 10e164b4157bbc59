import { call, put } from 'typed-redux-saga';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import type { Host } from 'App/Api/HttpClient';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { ERROR_FIREBASE_DISABLED } from 'App/Utils/Constants/platform';
import { getConfigurationServiceHost, getStartUpServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { getErrorMessage, getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf, RequestAction, ResultOf, StoreAction } from '../core/action';
import { appTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { getAvailableVersion } from '../StartUp/appVersion';
import * as Actions from './actions';

interface ServiceTask<Action extends StoreAction> {
  ask: (host: Host, payload: Action['payload']) => Promise<ResultOf<Action>>;
  success: (result: ResultOf<Action>) => StoreAction;
  failure: () => StoreAction;
  getHost?: () => string;
}

const requireService = (getHost = getConfigurationServiceHost): Host => {
  if (RemoteConfig.get('APP_IN_CHINA_ENABLED')) throw new Error(ERROR_FIREBASE_DISABLED);
  const baseUrl = getHost();
  if (!baseUrl) throw new Error('This build has no configuration service');
  return { baseUrl };
};

/** The frame of the tasks that talk to the configuration service of the app's maker. */
const serviceTask = <Action extends RequestAction<string, object, never>>({
  ask,
  success,
  failure,
  getHost,
}: ServiceTask<Action>) =>
  appTask<Action>({
    *run({ payload }) {
      const result = yield* call(ask, requireService(getHost), payload);
      yield* put(success(result));
      return result;
    },
    failure,
  });

type CheckAppVersion = ActionOf<typeof Actions.checkAppVersion>;

const askForVersion = serviceTask<CheckAppVersion>({
  ask: getAvailableVersion,
  success: Actions.checkAppVersionSuccess,
  failure: Actions.checkAppVersionFailure,
  getHost: getStartUpServiceHost,
});

/** The service may switch the check off: the caller then hears nothing. */
function* checkAppVersionSagas(action: CheckAppVersion) {
  const onSuccess: NonNullable<CheckAppVersion['callbacks']>['onSuccess'] = (version) => {
    if (version.enableCheckAppVersion) action.callbacks?.onSuccess?.(version);
  };
  yield* askForVersion({ ...action, callbacks: { ...action.callbacks, onSuccess } });
}

/** A webinar can be joined without its tool's store links, so no failure here is more than the caller's affair. */
function* getWebinarToolsSagas({ payload, callbacks }: ActionOf<typeof Actions.getWebinarTools>) {
  let links;
  try {
    links = yield* call(ConfigurationServiceApi.getWebinarTools, requireService(), payload);
  } catch (errorCaught) {
    yield* put(Actions.getWebinarToolsFailure());
    callbacks?.onError?.({ code: getErrorStatus(errorCaught), errorCaught, message: getErrorMessage(errorCaught) });
    return;
  }
  yield* put(Actions.getWebinarToolsSuccess(links));
  callbacks?.onSuccess?.(links);
}

export const configurationServiceTaskRows = [
  taskRow({ on: Actions.CHECK_APP_VERSION, run: checkAppVersionSagas }),
  taskRow({
    on: Actions.INITIALIZE_FILTER_COLLECTION,
    run: serviceTask<ActionOf<typeof Actions.initializeFilterCollection>>({
      ask: ConfigurationServiceApi.initializeCollection,
      success: Actions.initializeFilterCollectionSuccess,
      failure: Actions.initializeFilterCollectionFailure,
    }),
    mode: 'every',
  }),
  taskRow({
    on: Actions.CREATE_FILTER,
    run: serviceTask<ActionOf<typeof Actions.createFilter>>({
      ask: ConfigurationServiceApi.createFilter,
      success: Actions.createFilterSuccess,
      failure: Actions.createFilterFailure,
    }),
    mode: 'every',
  }),
  taskRow({
    on: Actions.DELETE_FILTER,
    run: serviceTask<ActionOf<typeof Actions.deleteFilter>>({
      ask: ConfigurationServiceApi.deleteFilter,
      success: Actions.deleteFilterSuccess,
      failure: Actions.deleteFilterFailure,
    }),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_FILTER_BY_URL_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getFilterByUrlDomain>>({
      ask: ConfigurationServiceApi.getFilterByUrlDomain,
      success: Actions.getFilterByUrlDomainSuccess,
      failure: Actions.getFilterByUrlDomainFailure,
    }),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_ALL_FILTERS,
    run: serviceTask<ActionOf<typeof Actions.getAllFilters>>({
      ask: ConfigurationServiceApi.getAllFilters,
      success: Actions.getAllFiltersSuccess,
      failure: Actions.getAllFiltersFailure,
    }),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ALIAS_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getCustomSettingsByAliasDomain>>({
      ask: ConfigurationServiceApi.getCustomSettingsByAliasDomain,
      success: Actions.getCustomSettingsByAliasDomainSuccess,
      failure: Actions.getCustomSettingsByAliasDomainFailure,
    }),
  }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ORIGINAL_DOMAIN,
    run: serviceTask<ActionOf<typeof Actions.getCustomSettingsByOriginalDomain>>({
      ask: ConfigurationServiceApi.getCustomSettingsByOriginalDomain,
      success: Actions.getCustomSettingsByOriginalDomainSuccess,
      failure: Actions.getCustomSettingsByOriginalDomainFailure,
    }),
  }),
  taskRow({ on: Actions.GET_WEBINAR_TOOLS, run: getWebinarToolsSagas }),
];
