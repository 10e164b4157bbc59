export interface PushMessage {
  title?: string;
  body?: string;
  data: Record<string, string>;
}

export interface PushMessages {
  /** Whether this edition can receive messages here. The functions below answer nothing when it cannot. */
  isAvailable: () => boolean;
  requestPermission: () => Promise<boolean>;
  getToken: () => Promise<string | null>;
  /** The message whose press started the app. */
  getInitialMessage: () => Promise<PushMessage | null>;
  /** Both answer the function that ends the listening. */
  addMessageListener: (listener: (message: PushMessage) => void) => () => void;
  addOpenedListener: (listener: (message: PushMessage) => void) => () => void;
}
