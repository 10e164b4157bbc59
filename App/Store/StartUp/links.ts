import type { SagaGenerator } from 'typed-redux-saga';

import type { ModalDialogFunctions } from 'App/Utils/Overlays.types';

/** Follows the link that opened the app; `before` runs first when there is one. Answers whether the link decides where the start ends. */
export function* followLaunchLink(_modalDialogContext: ModalDialogFunctions, _before?: () => SagaGenerator<void>): SagaGenerator<boolean> {
  return false;
}

/** Follows the links that arrive while the app runs. */
export function* registerDeepLinkListener(_modalDialogContext: ModalDialogFunctions): SagaGenerator<void> {}
