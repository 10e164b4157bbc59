const passOver = (event: Event) => event.stopImmediatePropagation();

/** Browsers take a link to another app, such as a mail's, for the end of the page. */
export const openOtherApp = (url: string): void => {
  // Only this once: a package could ask for a mail first, and then lead the page away.
  window.addEventListener('beforeunload', passOver, { capture: true, once: true });
  // Some browsers never tell.
  setTimeout(() => window.removeEventListener('beforeunload', passOver, true), 1000);
  location.assign(url);
};

/** The browser asks before the page is left, until the returned function is called. */
export const askBeforeLeaving = (): (() => void) => {
  const listening = new AbortController();
  window.addEventListener('beforeunload', (event) => event.preventDefault(), { signal: listening.signal });
  return () => listening.abort();
};
