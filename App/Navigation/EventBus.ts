import type { GlyphName } from 'App/Theme/Icons';

export interface CustomHeaderAction {
  id: string;
  icon?: GlyphName;
  label?: string;
  hasRightIcon?: boolean;
  disabled?: boolean;
}

/** What a page and the widgets on it tell each other. */
export type EventBusPayload =
  | { action: 'SET_PAGE_TITLE'; newTitle: string }
  | { action: 'WIDGET_FOCUS' | 'WIDGET_BLUR' | 'REFRESH_WIDGETS' }
  | { action: 'CUSTOM_HEADER_ACTION'; customHeaderActionId: string }
  | { action: 'UPDATE_CUSTOM_HEADER_ACTIONS'; newCustomHeaderActions: CustomHeaderAction[] };

export type EventBusHandler = (payload: EventBusPayload) => void;

export interface EventBusSubscription {
  remove: () => void;
}

class EventBusClass {
  private readonly channels = new Map<string, Set<{ handler: EventBusHandler }>>();

  /** A channel is the `UUID` of a page; its widgets know it as `uidPage`. */
  addListener(channel: string, handler: EventBusHandler): EventBusSubscription {
    const listeners = this.channels.get(channel) ?? new Set();
    const listener = { handler };
    this.channels.set(channel, listeners.add(listener));
    return {
      remove: () => {
        listeners.delete(listener);
        if (listeners.size === 0 && this.channels.get(channel) === listeners) this.channels.delete(channel);
      },
    };
  }

  emit(channel: string, payload: EventBusPayload): void {
    const listeners = this.channels.get(channel);
    if (!listeners) return;
    // A listener may unsubscribe others while it runs: those must not hear this event any more.
    for (const listener of Array.from(listeners)) {
      if (listeners.has(listener)) listener.handler(payload);
    }
  }
}

export const eventBus = new EventBusClass();
