import { call, put, select, take, type SagaGenerator } from 'typed-redux-saga';

import { SETTINGS_FORM } from 'App/Mappers/Pages/widgetSettings';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { WidgetType } from 'App/Utils/Constants/pages';
import { getErrorStatus, isNotThere } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getHomePage } from '../getHomePage';
import type { RootState } from '../rootReducer';
import { GET_USER_SUCCESS, keepHomePage, REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import { openPage } from '../StartUp/pendingLink';
import type { LoadedPage } from './actions';

// The learner's home page as the platform described it last. A later start draws it while the platform is asked.

const getKept = (state: RootState) => SessionReducerSelectors.getSlice(state).homePage;

/** Another release may draw other widgets, or the same ones from other settings. */
const getRelease = () => `${DeviceInfo.appVersion}/${SETTINGS_FORM}`;

export const getKnownPage = (state: RootState, pageId: string | undefined): LoadedPage | undefined => {
  const kept = getKept(state);
  return kept?.pageId === pageId && kept?.release === getRelease() ? kept.page : undefined;
};

/** An outside address may carry the learner's signature, which is not for keeping. */
const mayKeep = ({ data }: LoadedPage) => data.every(({ type }) => type !== WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER);

/** Loads a page, and keeps it if it is the home page. What the platform refuses isn't shown again. */
export function* loadAndKeep(pageId: string, load: () => SagaGenerator<LoadedPage>): SagaGenerator<LoadedPage> {
  try {
    const page = yield* call(load);
    if (pageId === (yield* select(getHomePage))?.pageId)
      yield* put(keepHomePage(mayKeep(page) ? { pageId, page, release: getRelease() } : undefined));
    return page;
  } catch (error) {
    if (isNotThere(getErrorStatus(error)) && pageId === (yield* select(getKept))?.pageId)
      yield* put(keepHomePage(undefined));
    throw error;
  }
}

const getHomePageId = (state: RootState) => getHomePage(state)?.pageId;

/**
 * A start opens on the home page of the last session. When a fresh one names another, a learner who still stands there goes
 * along; whoever has moved on is left alone.
 */
export function* followHomePage(): SagaGenerator<void> {
  while (true) {
    const before = yield* select(getHomePageId);
    yield* take([GET_USER_SUCCESS, REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS]);
    const home = yield* select(getHomePage);
    const isStillThere =
      StartupNavigatorHelper.getInstance().isAlone({ name: Screen.PAGE_SCREEN }) &&
      before === (yield* select(AppConfigReducerSelectors.getSelectedPage));
    if (home && home.pageId !== before && isStillThere)
      yield* call(openPage, { selectedPage: home.pageId, props: home.screenProps });
  }
}
