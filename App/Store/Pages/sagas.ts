import { call, select } from 'typed-redux-saga';

import * as PagesApi from 'App/Api/PagesApi';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { loadAndKeep } from './keptHomePage';
import { toLoadedPage } from './loadedPage';

/** Loads a page of the platform. The page screen that asks gets it; no slice keeps it. */
const saveSinglePageInfo = platformTask<ActionOf<typeof Actions.loadSinglePageInfo>>({
  *run({ payload: { pageId } }, session) {
    const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
    if (!RemoteConfig.get('CUSTOM_PAGES_ENABLED', { toggles }))
      throw new RefusedError(undefined, 'Pages of the platform are switched off');

    const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
    return yield* loadAndKeep(pageId, function* load() {
      return toLoadedPage(yield* call(PagesApi.getPage, session, { pageId, language }));
    });
  },
});

export const pagesTaskRows = [
  taskRow({ on: Actions.LOAD_SINGLE_PAGE_INFO_REQUEST, run: saveSinglePageInfo, mode: 'every' }),
];
