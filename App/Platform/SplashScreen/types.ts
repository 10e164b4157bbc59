export interface SplashScreen {
  /** Keeps the system's picture up until `hide`; call it before the first drawing. */
  keep: () => void;
  hide: () => void;
}
