import { delay, type SagaGenerator } from 'typed-redux-saga';

import type { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

const CHECK_MS = 20;
const CHECKS = 100;

/** A stack is mounted a moment after the store has taken the learner in, or let go of them. */
export function* waitForScreen(name: typeof Screen.LOGIN | typeof Screen.PAGE_SCREEN): SagaGenerator<void> {
  const navigator = StartupNavigatorHelper.getInstance();
  for (let checks = 0; checks < CHECKS && !navigator.isInCurrentStack({ name }); checks += 1) yield* delay(CHECK_MS);
}
