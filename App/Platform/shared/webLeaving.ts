/** Browsers take a link to another app, such as a mail's, for the end of the page. */
let isHandingOver = false;

export const openOtherApp = (url: string): void => {
  isHandingOver = true;
  setTimeout(() => (isHandingOver = false), 1000);
  location.assign(url);
};

const ask = (event: Event) => {
  if (!isHandingOver) event.preventDefault();
};

/** The browser asks before the page is left, until the returned function is called. */
export const askBeforeLeaving = (): (() => void) => {
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
};
