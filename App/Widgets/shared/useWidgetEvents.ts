import { useEffect, useEffectEvent } from 'react';

import { eventBus } from 'App/Navigation/EventBus';

interface WidgetEventHandlers {
  /** The page came into view, for the first time or again: time to load. */
  onFocus?: (() => void) | undefined;
  onBlur?: () => void;
  /** The learner pulled the page down, or returned after a long while. */
  onRefresh?: () => void;
  /** A button that the widget has put into the page's header. */
  onHeaderAction?: (id: string) => void;
}

/** Listens to what the page `uidPage` tells its widgets, for as long as the widget is there. */
export const useWidgetEvents = (uidPage: string, handlers: WidgetEventHandlers) => {
  const handle = useEffectEvent((event: Parameters<Parameters<typeof eventBus.addListener>[1]>[0]) => {
    if (event.action === 'WIDGET_FOCUS') handlers.onFocus?.();
    if (event.action === 'WIDGET_BLUR') handlers.onBlur?.();
    if (event.action === 'REFRESH_WIDGETS') handlers.onRefresh?.();
    if (event.action === 'CUSTOM_HEADER_ACTION') handlers.onHeaderAction?.(event.customHeaderActionId);
  });
  useEffect(() => eventBus.addListener(uidPage, (event) => handle(event)).remove, [uidPage]);
};
