// Chrome is giving up the `unload` event, release by release and user by user, and packages save their result in it.
// So every page is served with the event switched off and a stand-in for it: all learners get the same.

export const WITHOUT_UNLOAD = { 'Permissions-Policy': 'unload=()' };

/** Other browsers ignore the header, and keep their own event. */
const STAND_IN = `<script>(() => {
  document.currentScript.remove();
  if (!document.featurePolicy?.features().includes('unload')) return;
  for (const name of ['addEventListener', 'removeEventListener']) {
    const native = window[name].bind(window);
    window[name] = (type, ...rest) => native(type === 'unload' ? 'stand-in' : type, ...rest);
  }
  Object.defineProperty(window, 'onunload', { value: null, writable: true });
  addEventListener('unload', (event) =>
    (onunload ?? Function('event', document.body?.getAttribute('onunload') ?? '')).call(window, event));
  addEventListener('pagehide', () => dispatchEvent(Object.defineProperty(new Event('stand-in'), 'type', { value: 'unload' })));
})()</script>`;

/** What must stay in front: a byte order mark, and the doctype with whatever may precede it. */
const PREAMBLE = /^(?:ï»¿)?(?:(?:\s|<\?[^>]*>|<!--(?:(?!-->)[^])*-->)*<!doctype[^>]*>)?/i;

/** Works on bytes, since pages come in any encoding; one in UTF-16 stays as it is. */
export const withUnloadStandIn = async (page: Blob): Promise<Blob> => {
  const start = String.fromCharCode(...new Uint8Array(await page.slice(0, 4096).arrayBuffer()));
  if (/^(?:ÿþ|þÿ)/.test(start)) return page;
  const place = PREAMBLE.exec(start)?.[0].length ?? 0;
  return new Blob([page.slice(0, place), STAND_IN, page.slice(place)]);
};
