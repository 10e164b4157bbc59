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
  | { action: 'WIDGET_FOCUS' | 'WIDGET_BLUR' | 'REFRESH_WIDGETS' | 'PROGRESS_SENT' }
  | { action: 'CUSTOM_HEADER_ACTION'; customHeaderActionId: string }
  | { action: 'UPDATE_CUSTOM_HEADER_ACTIONS'; newCustomHeaderActions: CustomHeaderAction[] };

type EventBusHandler = (payload: EventBusPayload) => void;

export interface EventBusSubscription {
  remove: () => void;
}

interface Channel {
  listeners: Set<{ handler: EventBusHandler }>;
  /** Its page has been in view. */
  hasHadFocus: boolean;
}

class EventBusClass {
  private readonly channels = new Map<string, Channel>();

  /**
   * A channel is the `UUID` of a page; its widgets know it as `uidPage`. Who joins after the page came into view, such as
   * a widget that had to be loaded, hears of that at once.
   */
  addListener(name: string, handler: EventBusHandler): EventBusSubscription {
    const channel = this.channels.get(name) ?? { listeners: new Set(), hasHadFocus: false };
    this.channels.set(name, channel);
    const listener = { handler };
    channel.listeners.add(listener);
    if (channel.hasHadFocus) handler({ action: 'WIDGET_FOCUS' });
    return {
      remove: () => {
        channel.listeners.delete(listener);
        if (channel.listeners.size === 0 && this.channels.get(name) === channel) this.channels.delete(name);
      },
    };
  }

  emit(name: string, payload: EventBusPayload): void {
    const channel = this.channels.get(name);
    if (!channel) return;
    if (payload.action === 'WIDGET_FOCUS') channel.hasHadFocus = true;
    // A listener may unsubscribe others while it runs: those must not hear this event any more.
    for (const listener of Array.from(channel.listeners)) {
      if (channel.listeners.has(listener)) listener.handler(payload);
    }
  }
}

/** The channel on which a synchronisation tells that the platform has got something new. */
export const SYNCHRONISATION = 'synchronisation';

/** The channel on which a start that has failed before tells the widgets that the platform answers again. */
export const RECOVERY = 'recovery';

export const eventBus = new EventBusClass();
