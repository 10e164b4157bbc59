import { createContext, useContext } from 'react';

import type { ActionSheetFunctions } from 'App/Utils/Overlays/Overlays.types';

export const ActionSheetContext = createContext<ActionSheetFunctions>({
  openActionSheet: () => undefined,
  closeActionSheet: () => undefined,
});

export const useActionSheetContext = () => useContext(ActionSheetContext);
