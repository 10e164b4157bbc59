import { select, take } from 'typed-redux-saga';

import { goToPreloginScreen } from 'App/Navigation/StartupNavigatorHelper';

import { INIT_APP, type initApp, SET_APP_INTRO_SHOWN } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { type TaskRow, taskRow } from '../taskRow';

/** Ends the loader and, after the introduction, opens the way in. */
export function* initAppSagas({ callbacks }: ReturnType<typeof initApp>) {
  callbacks?.onSuccess?.();
  if (yield* select(AppConfigReducerSelectors.isAppIntroShown)) return;
  yield* take(SET_APP_INTRO_SHOWN);
  goToPreloginScreen();
}

export const startUpTaskRows: TaskRow[] = [taskRow({ on: INIT_APP, run: initAppSagas })];
