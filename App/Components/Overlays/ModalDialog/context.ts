import { createContext, useContext } from 'react';

import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { makeDialogFunctions } from './makeDialogFunctions';

/** What callers get outside a provider: the use is reported, so that it doesn't go unnoticed. */
export const ModalDialogContext = createContext<ModalDialogFunctions>({
  showModalDialog: () => trackUserActivity('ModalDialogHelper_showModalDialog_modalDialogContext_is_undefined'),
  hideModalDialog: () => trackUserActivity('ModalDialogHelper_hideModalDialog_modalDialogContext_is_undefined'),
  updateContentModalDialog: () => undefined,
});

/** For the frame of a screen, which gives the screen functions of its own. */
export const AppDialogsContext = createContext(makeDialogFunctions(() => undefined));

export const useModalDialogContext = () => useContext(ModalDialogContext);
