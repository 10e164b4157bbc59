/** What pages on phones find to talk to the app with, for pages inside a frame. */
const BRIDGE = `
window.ReactNativeWebView = { postMessage: function (text) { window.parent.postMessage(String(text), '*'); } };
window.addEventListener('message', function (event) {
  if (event.source === window.parent && event.data && typeof event.data.script === 'string') (0, eval)(event.data.script);
});`;

// A script that names its own end tag would end there.
const toScript = (text: string) => (text ? `<script>${text.replaceAll('</script', '<\\/script')}</script>` : '');

/** Runs in a page that has loaded, where nothing can come before the content any more. */
export const toBridge = (before: string, after: string) => [BRIDGE, before, after].join('\n;');

/** The given page with the bridge and the caller's scripts around its content. */
export const toPage = ({ html, baseUrl }: { html: string; baseUrl?: string }, before: string, after: string) => {
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', '%22')}">` : '';
  const start = base + toScript(BRIDGE) + toScript(before);
  const head = /<head[^>]*>/i.exec(html)?.[0];
  return (head ? html.replace(head, () => head + start) : start + html) + toScript(after);
};
