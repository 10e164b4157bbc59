import type { WidgetReference } from './widgetActions';

interface WidgetAction {
  payload: Pick<WidgetReference, 'uidWidget'>;
}

// Cases of the widgets' slices that are no `widgetSlice` yet. A widget that is gone has no entry, so a late answer changes nothing.

export const endWidgetRequest = (entries: Record<string, { sendingRequest?: boolean }>, { payload }: WidgetAction) => {
  const entry = entries[payload.uidWidget];
  if (entry) entry.sendingRequest = false;
};

export const dropWidgetEntry = (entries: Record<string, object>, { payload }: WidgetAction) => {
  delete entries[payload.uidWidget];
};
