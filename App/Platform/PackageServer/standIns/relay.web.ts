/** The hidden frame of the client that shares the packages' origin. */
export interface Relay extends Window {
  /** The package's texts, by their decoded paths on this origin. */
  files: Map<string, Blob>;
}

const isRelay = (frame: Window | undefined): frame is Relay => {
  try {
    return !!(frame as Relay).files;
  } catch {
    return false;
  }
};

/** Nothing in a window of the browser's own. */
export const findRelay = (): Relay | undefined =>
  Array.from({ length: top?.length ?? 0 }, (_, index) => top?.[index]).find(isRelay);

/** Much content wants no service worker, and would end the one that serves every package. */
export const hideWorker = (page: Window): void => {
  Reflect.deleteProperty((page as typeof window).Navigator.prototype, 'serviceWorker');
};
