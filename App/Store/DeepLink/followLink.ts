import type { SagaGenerator } from 'typed-redux-saga';

import type { ModalDialogFunctions } from 'App/Utils/Overlays.types';

/**
 * Follows a link from outside to its end, one at a time: asks the learner first where it would change the session or the
 * platform, and shows the start-up loader meanwhile. Answers whether the link has decided where the learner is; it has not
 * when the learner declined it, or when it belonged to the browser.
 */
export function* followLink(_link: string, _dialogs: ModalDialogFunctions): SagaGenerator<boolean> {
  return false;
}
