import { FILE_TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';
import type { CLICK_TARGET_BLANK_EVENT } from 'App/Utils/Urls/WebViewScripts';

type LinkMessage = { type: typeof CLICK_TARGET_BLANK_EVENT; payload: { url: string } };

/** The windows inside of `outer`, however deep, but for those of other sites. */
export const getFrames = (outer: Window): Window[] =>
  Array.from({ length: outer.length }, (_, index) => outer[index]).flatMap((frame) => {
    try {
      return frame?.document ? [frame].concat(getFrames(frame)) : [];
    } catch {
      return [];
    }
  });

/** No frame can show these, so the client opens them. */
const isOwnDocument = (url: URL | HTMLAnchorElement) =>
  url.origin === location.origin && FILE_TYPE_TO_DOWNLOAD.includes(url.pathname.split('.').pop()?.toLowerCase() ?? '');

/** Hands what wants a window of its own to the client, from every frame that the content has or will make. */
export const handOverLinks = (tell: (message: LinkMessage) => void) => {
  const handOver = (url: string) => tell({ type: 'CLICK_TARGET_BLANK', payload: { url } });
  const known = new WeakSet<Document>();
  const takeOver = (frame: Window) => {
    const { document, open } = frame;
    known.add(document);
    document.addEventListener('load', look, true);
    document.addEventListener('click', (event) => {
      const link = (event.target as Partial<Element>).closest?.<HTMLAnchorElement>('a[href]');
      if (!link || event.defaultPrevented || link.protocol === 'javascript:') return;
      if (link.target !== '_blank' && !isOwnDocument(link) && !/^(?:mailto|tel):$/.test(link.protocol)) return;
      event.preventDefault();
      handOver(link.href);
    });
    frame.open = (url, target, features) => {
      const address = url && new URL(url, document.baseURI);
      // A named window is part of the content, which goes on talking to it.
      const isLink = address && (!target || target === '_blank' || isOwnDocument(address));
      if (!isLink) return open.call(frame, url, target, features);
      handOver(address.href);
      return null;
    };
  };
  const look = () => {
    for (const frame of getFrames(window)) if (!known.has(frame.document)) takeOver(frame);
  };
  document.addEventListener('load', look, true);
};
