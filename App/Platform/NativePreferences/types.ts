/** `flagSecure` "true" keeps the app's screens out of screenshots, recordings and the app switcher. */
export type NativePreferenceName = 'flagSecure';

/** Wishes that the system acts upon, also at the next start before any platform is known. */
export interface NativePreferences {
  setItem: (name: NativePreferenceName, value: string) => void;
  /** Applies what was stored; call it once at start. */
  restore: () => void;
}
