import { hideWorker, type Relay } from './relay.web';

const LOADS_FILES = /\s(?:src|srcset|data|poster|background)\s*=|<link\s|url\(|\bimport\b/i;

/** Writes into an empty page of the worker's. The content hears only that its own text has loaded. */
const writeServed = (frame: Window, emptyPage: string, text: string) => {
  const element = frame.frameElement;
  const owner = element?.ownerDocument;
  const fill = (event: Event) => {
    if (event.target !== element) return;
    owner?.removeEventListener('load', fill, true);
    event.stopImmediatePropagation();
    // A page that is written during this event would never hear of its own.
    setTimeout(() => {
      frame.document.open();
      frame.document.write(text);
      frame.document.close();
    });
  };
  owner?.addEventListener('load', fill, true);
  frame.location.replace(emptyPage);
};

/**
 * The worker serves no files to an empty frame into which a script writes a page. A page that needs none is written as
 * ever, since many scripts go on at once with what they have written.
 */
export const serveWrittenFrames = (relay: Relay, standIns: string): void => {
  const known = new WeakSet<Document>();
  const watch = (frame: Window | null | undefined) => {
    const page = frame?.document;
    if (!frame || page?.URL !== 'about:blank' || known.has(page)) return;
    known.add(page);
    hideWorker(frame);
    const { open, write, close } = page;
    let text = '';
    /** Runs while more of the text may come; many never say that it has ended. */
    let timer: ReturnType<typeof setTimeout> | undefined;
    const serve = () => {
      clearTimeout(timer);
      timer = undefined;
      // The addresses in a popup's text are meant from the page that has opened it.
      const base = frame.opener ? `<base href="${frame.opener.document.baseURI}">` : '';
      const whole = text.replace(/^(?:\s*<!doctype[^>]*>)?/i, (doctype) => doctype + base + standIns);
      writeServed(frame, relay.location.pathname, whole);
    };
    Object.assign(page, {
      open(...rest: Parameters<typeof open>) {
        text = '';
        return open.apply(page, rest);
      },
      write(...texts: string[]) {
        text += texts.join('');
        if (LOADS_FILES.test(text)) timer ??= setTimeout(serve);
        else write.apply(page, texts);
      },
      writeln: (...texts: string[]) => page.write(...texts, '\n'),
      close() {
        if (timer === undefined) close.call(page);
        else serve();
      },
    });
  };
  const watchAll = () => {
    for (let index = 0; index < window.length; index += 1) {
      try {
        watch(window[index]);
      } catch {
        // Frames of other sites are out of reach.
      }
    }
  };
  new MutationObserver(watchAll).observe(document, { childList: true, subtree: true });
  document.addEventListener('load', watchAll, true);

  // A script may write into the frame that it has just made.
  for (const { prototype } of [HTMLIFrameElement, HTMLFrameElement]) {
    for (const name of ['contentDocument', 'contentWindow']) {
      const { get } = Object.getOwnPropertyDescriptor(prototype, name) ?? {};
      Object.defineProperty(prototype, name, {
        configurable: true,
        get() {
          watchAll();
          return get?.call(this);
        },
      });
    }
  }
};
