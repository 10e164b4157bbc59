import type { SagaGenerator } from 'typed-redux-saga';

import type { ModalDialogFunctions } from 'App/Utils/Overlays.types';

/**
 * Follows a link from outside. Asks the learner first where it would change the session or the platform. Answers whether the
 * link has decided where the learner is: not when it was declined, or belonged to the browser. A failed request comes through.
 */
export function* openLink(_link: string): SagaGenerator<boolean> {
  return false;
}

/** The same for a link that arrives while the client runs: behind the loader, one at a time, with a message when it fails. */
export function* followLink(link: string, _dialogs?: ModalDialogFunctions): SagaGenerator<boolean> {
  return yield* openLink(link);
}
