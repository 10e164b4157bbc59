/** Where a frame goes next: to an address, or with a form's fields to the address that takes them. */
export interface Destination {
  uri: string;
  form?: { method: 'get' | 'post'; fields: [name: string, value: string][] };
}

/**
 * Gives a page in a frame what pages on phones find to talk to the app with. The page hands its links to the client
 * instead of following them: whatever it loaded itself would go unasked, and would have no origin either.
 */
const BRIDGE = `
window.ReactNativeWebView = { postMessage: function (text) { window.parent.postMessage(String(text), '*'); } };
window.addEventListener('message', function (event) {
  if (event.source === window.parent && event.data && typeof event.data.script === 'string') (0, eval)(event.data.script);
});
window.addEventListener('click', function (event) {
  var link = event.target.closest && event.target.closest('a[href]');
  if (!link || event.defaultPrevented || link.target === '_blank' || link.protocol === 'javascript:') return;
  event.preventDefault();
  if (link.getAttribute('href').charAt(0) !== '#') return window.parent.postMessage({ uri: link.href }, '*');
  var name = decodeURIComponent(link.hash.slice(1));
  var place = document.getElementById(name) || document.getElementsByName(name)[0];
  if (place) place.scrollIntoView();
});`;

const FORM_BRIDGE = `
window.addEventListener('submit', function (event) {
  event.preventDefault();
  var form = event.target;
  var fields = Array.from(new FormData(form, event.submitter));
  window.parent.postMessage({ uri: form.action, form: { method: form.method, fields: fields } }, '*');
});`;

// A script that names its own end tag would end there.
const toScript = (text: string) => (text ? `<script>${text.replaceAll('</script', '<\\/script')}</script>` : '');

interface PageOptions {
  before: string;
  after: string;
  isTrusted: boolean;
}

/** The given page with the bridge and the caller's scripts around its content. */
export const toPage = (
  { html, baseUrl }: { html: string; baseUrl?: string },
  { before, after, isTrusted }: PageOptions,
) => {
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', '%22')}">` : '';
  const start = base + toScript(isTrusted ? BRIDGE + FORM_BRIDGE : BRIDGE) + toScript(before);
  const head = /<head(?:\s[^>]*)?>/i.exec(html)?.[0];
  return (head ? html.replace(head, () => head + start) : start + html) + toScript(after);
};

/** What a page's message asks for, when it asks to go on. */
export const readDestination = (data: unknown, isTrusted: boolean): Destination | undefined => {
  const { uri, form } = (data ?? {}) as Partial<Destination>;
  if (typeof uri !== 'string') return undefined;
  return isTrusted && form ? { uri, form } : { uri };
};

export const isWebAddress = (uri: string) => /^https?:\/\//i.test(uri) && URL.canParse(uri);

const PERMISSIONS = 'allow-scripts allow-forms allow-popups allow-modals allow-downloads allow-presentation';

interface Rights {
  isTrusted: boolean;
  isCourseContent: boolean;
}

/**
 * A site keeps its origin, and with it its cookies and storage. Everything else gets an origin of its own, or it could
 * read the learner's token: text, addresses that inherit the client's origin, and content served from that origin.
 * In any sandbox a frame can't lead another, so course content on an origin of its own goes without.
 */
export const getSandbox = (uri: string | undefined, clientOrigin: string, { isTrusted, isCourseContent }: Rights) => {
  const isElsewhere = !!uri && isWebAddress(uri) && new URL(uri).origin !== clientOrigin;
  if (isElsewhere && isCourseContent) return undefined;
  const keepsOrigin = isElsewhere || (isTrusted && !!uri && isWebAddress(uri));
  return keepsOrigin ? `${PERMISSIONS} allow-same-origin` : PERMISSIONS;
};
