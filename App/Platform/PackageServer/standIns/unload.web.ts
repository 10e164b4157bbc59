/**
 * Chrome is giving up the `unload` event, release by release and user by user, and packages save their result in it.
 * So every page is served with the event switched off and gets this stand-in: all learners get the same. Other browsers
 * ignore the header, and keep their own event.
 */
export const keepUnload = (): void => {
  const { featurePolicy } = document as { featurePolicy?: { features: () => string[] } };
  if (!featurePolicy?.features().includes('unload')) return;
  for (const name of ['addEventListener', 'removeEventListener'] as const) {
    const native = window[name].bind(window);
    const take = (type: string, ...rest: [EventListener]) => native(type === 'unload' ? 'stand-in' : type, ...rest);
    Object.assign(window, { [name]: take });
  }
  Object.defineProperty(window, 'onunload', { value: null, writable: true });
  addEventListener('unload', (event) => {
    // oxlint-disable-next-line typescript/no-implied-eval -- the attribute of the body, which the browser no longer reads
    const handle = window.onunload ?? Function('event', document.body?.getAttribute('onunload') ?? '');
    handle.call(window, event);
  });
  addEventListener('pagehide', () =>
    dispatchEvent(Object.defineProperty(new Event('stand-in'), 'type', { value: 'unload' })),
  );
};
