/**
 * Opens a web page beside the client. With "noopener" a browser does not say that it has refused, as it does when the press
 * was too long ago; so the page loses its way back to the client here.
 */
export const openWindow = (url: string): void => {
  // Anything else, such as "javascript:", would run as the client's own.
  if (!/^https?:/i.test(url)) throw new Error('The address is none of a web page');
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has refused the window');
  page.opener = null;
};
