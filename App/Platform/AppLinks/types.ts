export interface AppLinks {
  /** The link that launched the app. The browser takes it from the page's address: "#link=" and the encoded link. */
  getInitialLink: () => Promise<string | null>;
  /** Links that arrive while the app runs. Answers the function that ends the listening. */
  addListener: (listener: (link: string) => void) => () => void;
  /** Whether the system knows an app for the address. */
  canOpen: (url: string) => Promise<boolean>;
  open: (url: string) => Promise<void>;
}
