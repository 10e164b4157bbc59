import type { Relay } from './relay.web';

/** A request for which the page waits never reaches the worker; the address of a blob answers it. */
export const answerWaitingRequests = (relay: Relay): void => {
  const { open } = XMLHttpRequest.prototype;
  const findFile = (url: string) => {
    try {
      return relay.files.get(decodeURIComponent(new URL(url, document.baseURI).pathname));
    } catch {
      return undefined;
    }
  };
  XMLHttpRequest.prototype.open = function (...request: [method: string, url: string, isAsync?: boolean]) {
    const [, url, isAsync] = request;
    const file = request.length > 2 && !isAsync ? findFile(url) : undefined;
    if (file) open.call(this, 'GET', URL.createObjectURL(file), false);
    else open.apply(this, request as Parameters<typeof open>);
  };
};
