import { createContext, useContext } from 'react';

import type { SideSheetFunctions } from 'App/Utils/Overlays/Overlays.types';

const SideSheetContext = createContext<SideSheetFunctions>({
  openLpPresentationSideSheet: () => undefined,
  openFiltersSideSheet: () => undefined,
  openCatalogsCategorySideSheet: () => undefined,
  openCommentAndQuestionsFilter: () => undefined,
  openQuestionsAndAnswersWidgetSideSheet: () => undefined,
  openChecklistWidgetSideSheet: () => undefined,
  closeSideSheet: () => undefined,
});

export const SideSheetContextProvider = SideSheetContext.Provider;
export const useSideSheetContext = () => useContext(SideSheetContext);
