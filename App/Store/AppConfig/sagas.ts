import { notBuiltYet } from '../notBuiltYet';
import { taskRow } from '../taskRow';
import * as Actions from './actions';

export const appConfigTaskRows = [
  taskRow({ on: Actions.GET_TRANSLATIONS, run: notBuiltYet<typeof Actions.getTranslations>(Actions.getTranslationsFailure) }),
  taskRow({ on: Actions.REFRESH_BOOTSTRAP_REQUEST, run: notBuiltYet<typeof Actions.refreshBootstrap>(Actions.refreshBootstrapFailure) }),
  taskRow({ on: Actions.RESET_BOOTSTRAP_REQUEST, run: notBuiltYet<typeof Actions.resetBootstrap>(Actions.resetBootstrapFailure) }),
  taskRow({ on: Actions.SET_ONLINE_MODE, run: notBuiltYet<typeof Actions.setOnlineMode>() }),
  taskRow({
    on: Actions.INITIALIZE_FILTER_COLLECTION,
    run: notBuiltYet<typeof Actions.initializeFilterCollection>(Actions.initializeFilterCollectionFailure),
    mode: 'every',
  }),
  taskRow({ on: Actions.CREATE_FILTER, run: notBuiltYet<typeof Actions.createFilter>(Actions.createFilterFailure), mode: 'every' }),
  taskRow({ on: Actions.DELETE_FILTER, run: notBuiltYet<typeof Actions.deleteFilter>(Actions.deleteFilterFailure), mode: 'every' }),
  taskRow({
    on: Actions.GET_FILTER_BY_URL_DOMAIN,
    run: notBuiltYet<typeof Actions.getFilterByUrlDomain>(Actions.getFilterByUrlDomainFailure),
    mode: 'every',
  }),
  taskRow({ on: Actions.GET_ALL_FILTERS, run: notBuiltYet<typeof Actions.getAllFilters>(Actions.getAllFiltersFailure), mode: 'every' }),
  taskRow({ on: Actions.CHECK_APP_VERSION, run: notBuiltYet<typeof Actions.checkAppVersion>(Actions.checkAppVersionFailure) }),
  taskRow({ on: Actions.ENABLE_BIOMETRIC_LOGIN, run: notBuiltYet<typeof Actions.enableBiometricLogin>() }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ALIAS_DOMAIN,
    run: notBuiltYet<typeof Actions.getCustomSettingsByAliasDomain>(Actions.getCustomSettingsByAliasDomainFailure),
  }),
  taskRow({
    on: Actions.GET_CUSTOM_SETTINGS_BY_ORIGINAL_DOMAIN,
    run: notBuiltYet<typeof Actions.getCustomSettingsByOriginalDomain>(Actions.getCustomSettingsByOriginalDomainFailure),
  }),
  taskRow({ on: Actions.GET_WEBINAR_TOOLS, run: notBuiltYet<typeof Actions.getWebinarTools>(Actions.getWebinarToolsFailure) }),
];
