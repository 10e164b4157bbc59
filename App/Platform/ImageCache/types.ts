export interface ImageCache {
  /** Fetches pictures that a later screen shows. Returns at once; a picture that cannot be had is loaded again by its screen. */
  preload: (addresses: readonly string[]) => void;
}
