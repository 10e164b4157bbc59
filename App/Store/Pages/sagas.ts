import { call, put, select } from 'typed-redux-saga';

import * as PagesApi from 'App/Api/PagesApi';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { WidgetType } from 'App/Utils/Constants/pages';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { getHomePage } from '../getHomePage';
import { keepHomePage } from '../Session/actions';
import * as Actions from './actions';
import { getSinglePageInfo } from './widgetDescriptors';

/** Loads a page of the platform. The page screen that asks gets it; no slice keeps it. */
const saveSinglePageInfo = platformTask<ActionOf<typeof Actions.loadSinglePageInfo>>({
  *run({ payload: { pageId } }, session) {
    const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
    if (!RemoteConfig.get('CUSTOM_PAGES_ENABLED', { toggles }))
      throw new RefusedError(undefined, 'Pages of the platform are switched off');

    const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
    const page = yield* call(PagesApi.getPage, session, { pageId, language });
    const pageSettings = page.settings[0]?.data;
    const data = getSinglePageInfo({ page, pageSettings });
    const loaded = {
      data,
      pageSettings: {
        title: page.title,
        enableContribute: pageSettings?.showContributeButton ?? false,
        enableAskTheExpert: pageSettings?.showAskTheExpertButton ?? false,
        isFullScreenWebView: data.length === 1 && data[0]?.type === WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER,
      },
    };
    // An outside address may carry the learner's signature, which is not for keeping.
    const isOwn = data.every(({ type }) => type !== WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER);
    if (pageId === (yield* select(getHomePage))?.pageId)
      yield* put(keepHomePage(isOwn ? { pageId, page: loaded, release: DeviceInfo.appVersion } : undefined));
    return loaded;
  },
});

export const pagesTaskRows = [
  taskRow({ on: Actions.LOAD_SINGLE_PAGE_INFO_REQUEST, run: saveSinglePageInfo, mode: 'every' }),
];
