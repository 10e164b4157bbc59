/** `inactive` is short: an incoming call, the app switcher. */
export type ActivityState = 'active' | 'inactive' | 'background';

export interface AppActivity {
  getCurrent: () => ActivityState;
  /** Answers the function that ends the listening. */
  addListener: (listener: (state: ActivityState) => void) => () => void;
}
