import { useRef, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { Coverable } from 'App/Components/Accessibility/Coverable';
import { useOverlayFocus } from 'App/Components/Overlays/Overlay/useOverlayFocus';
import { SideSheetContextProvider } from 'App/Components/Overlays/SideSheetContext';
import type { SideSheetFunctions } from 'App/Utils/Overlays/Overlays.types';

import { SideSheet } from './SideSheet';
import type { SideSheetParams } from './SideSheet.types';

interface OpenSheet {
  /** Each opening starts afresh, also in place of another sheet. */
  id: number;
  params: SideSheetParams;
  isLeaving: boolean;
}

const useSideSheet = () => {
  const [sheet, setSheet] = useState<OpenSheet>();
  const held = useRef<SideSheetParams>(undefined);
  const [functions] = useState<SideSheetFunctions>(() => {
    let openings = 0;
    const open = (params: SideSheetParams) => {
      held.current = params;
      setSheet({ id: ++openings, params, isLeaving: false });
    };
    return {
      openLpPresentationSideSheet: (params) => open({ ...params, type: 'LP_PRESENTATION' }),
      openFiltersSideSheet: (params) => open({ ...params, type: 'WIDGET_GRID_FILTERS' }),
      openCatalogsCategorySideSheet: (params) => open({ ...params, type: 'WIDGET_CATALOG_CATEGORIES' }),
      openCommentAndQuestionsFilter: (params) => open({ ...params, type: 'COMMENT_AND_QUESTIONS_FILTER' }),
      openQuestionsAndAnswersWidgetSideSheet: (params) =>
        open({ ...params, type: 'QUESTIONS_AND_ANSWERS_WIDGET_FILTER' }),
      openChecklistWidgetSideSheet: (params) => open({ ...params, type: 'CHECKLIST_WIDGET_FILTER' }),
      closeSideSheet: () => {
        const params = held.current;
        held.current = undefined;
        params?.onClose?.();
        setSheet(undefined);
      },
    };
  });
  const [slideOut] = useState(() => () => setSheet((current) => current && { ...current, isLeaving: true }));
  return { sheet, functions, slideOut };
};

/** The sheet that slides in over the signed-in client's screens, below its drawer. `screenKey` is that of the screen on top. */
export const SideSheetProvider = ({ screenKey, children }: PropsWithChildren<{ screenKey: string | undefined }>) => {
  const { sheet, functions, slideOut } = useSideSheet();
  const isOpen = sheet !== undefined && !sheet.isLeaving;
  const panel = useOverlayFocus(isOpen);
  // A sheet belongs to the screen that opened it: a notice or a link may bring up another at any time.
  const [screenBelow, setScreenBelow] = useState(screenKey);
  if (screenKey !== screenBelow) {
    setScreenBelow(screenKey);
    slideOut();
  }
  return (
    <SideSheetContextProvider value={functions}>
      <Coverable isCovered={isOpen}>{children}</Coverable>
      {sheet && (
        <SideSheet
          key={sheet.id}
          ref={panel}
          params={sheet.params}
          isOpen={isOpen}
          onRequestClose={slideOut}
          onGone={functions.closeSideSheet}
        />
      )}
    </SideSheetContextProvider>
  );
};
