import { FILE_TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';
import type { CLICK_TARGET_BLANK_EVENT } from 'App/Utils/Urls/WebViewScripts';

import { followPages, hasFrame } from './frames.web';
import { showPopup } from './popups.web';

type LinkMessage = { type: typeof CLICK_TARGET_BLANK_EVENT; payload: { url: string } };
type Address = Pick<URL, 'origin' | 'pathname' | 'protocol'>;

interface Options {
  closeLabel: string;
  tell: (message: LinkMessage) => void;
  /** The package's own documents go to the client, as no frame can show them. */
  handsOverDocuments: boolean;
}

/** A link in a drawing has objects. */
const toText = (value: string | SVGAnimatedString) => (typeof value === 'string' ? value : value.baseVal);

const isOwnDocument = ({ origin, pathname }: Address) =>
  origin === location.origin && FILE_TYPE_TO_DOWNLOAD.includes(pathname.split('.').pop()?.toLowerCase() ?? '');

/** As in a browser, each window without a name is a new one. */
const findFreeName = (name = 'popup'): string => (hasFrame(name) ? findFreeName(`${name}+`) : name);

/** The words are written in any way. What only begins like them, such as "_new", is a name. */
const toTarget = (written: string) => (/^_(?:blank|self|parent|top)$/i.test(written) ? written.toLowerCase() : written);

const leadsFrame = (target: string) => ['_self', '_parent', '_top'].includes(target) || hasFrame(target);

/** Looks after whatever wants a window of its own, in every frame that the content has or will make. */
export const takeOverLinks = ({ closeLabel, tell, handsOverDocuments }: Options) => {
  const handOver = (url: string) => tell({ type: 'CLICK_TARGET_BLANK', payload: { url } });

  /** Who shows an address: the client, a popup, or the frame that the target names. */
  const choosePlace = (address: Address | undefined, target: string) => {
    if (address && /^(?:mailto|tel):$/.test(address.protocol)) return 'client';
    if (address && handsOverDocuments && isOwnDocument(address)) return 'client';
    if (leadsFrame(target)) return 'frame';
    // Without an address the content writes the page.
    if (!address) return 'popup';
    // A named window is part of the content, which goes on talking to it.
    return target !== '_blank' && address.origin === location.origin ? 'popup' : 'client';
  };

  followPages((frame) => {
    const { document, open } = frame;
    const openPopup = (url: string, name: string) => {
      const popup = showPopup(name, closeLabel);
      // The browser finds the frame by its name, and notes who has opened it.
      open.call(frame, url, name);
      return popup.contentWindow;
    };
    document.addEventListener('click', (event) => {
      const link = (event.target as Partial<Element>).closest?.<HTMLAnchorElement | SVGAElement>(
        'a[*|href], area[href]',
      );
      if (!link || event.defaultPrevented) return;
      const [href, ownTarget] = [toText(link.href), toText(link.target)];
      const address = new URL(href, document.baseURI);
      if (address.protocol === 'javascript:') return;
      const target = toTarget(ownTarget || document.querySelector<HTMLBaseElement>('base[target]')?.target || '_self');
      const place = choosePlace(address, target);
      if (place === 'frame') return;
      event.preventDefault();
      if (place === 'client') handOver(address.href);
      else openPopup(address.href, target);
    });
    frame.open = (url, target, features) => {
      const address = url && url !== 'about:blank' ? new URL(url, document.baseURI) : undefined;
      const name = toTarget(target || findFreeName());
      const place = choosePlace(address, name);
      if (place === 'frame') return open.call(frame, url, name, features);
      // By the word "_blank" the browser would open a window of its own.
      if (place === 'popup') return openPopup(address?.href ?? '', name === '_blank' ? findFreeName() : name);
      if (address) handOver(address.href);
      return null;
    };
  });
};
