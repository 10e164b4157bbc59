import { put, select } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import { builtInProps } from 'App/Navigation/BuiltInPages';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { saveToCameraRoll } from 'App/Utils/Device/FileHelpers';

import { setRootScreen } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import type { ForwardNavigation, navigateForward } from './actions';
import { ContributeReducerSelectors } from './selectors';

function* finish({ asset, navigation, snackbarCallback }: ForwardNavigation, message: string) {
  const { source, filePath, isKestrune } = asset;
  if (source === 'camera' && filePath) void saveToCameraRoll(filePath);

  const pageId = BuiltInPageId.MY_CHANNEL_PAGEID;
  if (isKestrune || (yield* select(AppConfigReducerSelectors.getSelectedPage)) === pageId) navigation.popToTop();
  else {
    yield* put(setRootScreen(Screen.PAGE_SCREEN, pageId));
    navigation.reset({ index: 0, routes: [{ name: Screen.PAGE_SCREEN, params: builtInProps(pageId) }] });
  }
  snackbarCallback(message);
}

/** After the content come its skills where the platform has any, then channels and people unless it is private. */
export function* navigateForwardSagas({ payload }: ActionOf<typeof navigateForward>) {
  const { asset, navigation, sourceScreen } = payload;
  const isFirstStep = sourceScreen === Screen.CONTRIBUTE_LINK_NEW || sourceScreen === Screen.CONTRIBUTE_MEDIA_NEW;

  if (isFirstStep && (yield* select(ContributeReducerSelectors.hasSkillStep)))
    navigation.navigate(Screen.CONTRIBUTE_SKILL_SELECTION, { type: 'CONTRIBUTE', asset });
  else if (asset.isPrivate) yield* finish(payload, t('mobile.Your content has been saved successfully'));
  else if (sourceScreen === Screen.CHOICE_PEOPLE_AND_CHANNEL)
    yield* finish(payload, t('standard.Your content has been shared successfully'));
  else navigation.navigate(Screen.CHOICE_PEOPLE_AND_CHANNEL, { asset });
}
