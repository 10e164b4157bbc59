import { call, delay, put, select } from 'typed-redux-saga';

import * as PagesApi from 'App/Api/PagesApi';
import { eventBus } from 'App/Navigation/EventBus';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask, platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { widgetTask } from '../core/widgetTask';
import * as Actions from './actions';
import { getSinglePageInfo } from './widgetDescriptors';

/** Loads a page of the platform. The page screen that asks gets it; no slice keeps it. */
const saveSinglePageInfo = platformTask<ActionOf<typeof Actions.loadSinglePageInfo>>({
  *run({ payload: { pageId } }, session) {
    const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
    if (!RemoteConfig.get('CUSTOM_PAGES_ENABLED', { toggles }))
      throw new Error('Pages of the platform are switched off');

    const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
    const page = yield* call(PagesApi.getPage, session, { pageId, language });
    const pageSettings = page.settings[0]?.data;
    yield* put(Actions.loadSinglePageInfoSuccess());
    return {
      data: getSinglePageInfo({ page, pageSettings }),
      pageSettings: {
        title: page.title,
        enableContribute: pageSettings?.showContributeButton ?? false,
        enableAskTheExpert: pageSettings?.showAskTheExpertButton ?? false,
        isFullScreenWebView: Boolean(pageSettings?.url),
      },
    };
  },
  failure: Actions.loadSinglePageInfoFailure,
});

/** The listeners have heard of it when the success is dispatched. */
const emitDataToPageSagas = appTask<ActionOf<typeof Actions.emitDataToPage>>({
  *run({ payload: { uidPage, emitPayload } }) {
    eventBus.emit(uidPage, emitPayload);
    yield* put(Actions.emitDataToPageSuccess());
  },
  failure: Actions.emitDataToPageFailure,
});

function* getDemoDataSagas() {
  yield* delay(2000);
  return null;
}

export const pagesTaskRows = [
  taskRow({ on: Actions.EMIT_DATA_TO_PAGE_REQUEST, run: emitDataToPageSagas }),
  taskRow({ on: Actions.LOAD_SINGLE_PAGE_INFO_REQUEST, run: saveSinglePageInfo, mode: 'every' }),
  widgetTask(Actions.demoDataActions, getDemoDataSagas),
];
