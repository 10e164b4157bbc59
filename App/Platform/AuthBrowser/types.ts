/** The system's browser over the app. */
export interface AuthBrowser {
  open: (url: string) => Promise<void>;
  /** Shows a sign-in page; answers the address it ended on, or `null` when the learner closed it. */
  authenticate: (url: string, redirectUrl: string) => Promise<string | null>;
  /** Where a page that is told to return to `appUrl` really returns to: browsers know no app schemes. */
  getReturnUrl: (appUrl: string) => string;
  close: () => void;
}
