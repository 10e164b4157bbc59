// Answers "<home>/<visit>/<path>" with what the client hands over. It keeps nothing: a package could change a cache.
importScripts('relay.js');

const home = new URL(registration.scope);

const draw = (text) => new Response(text, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
const drawRelay = () => draw(`<!doctype html><title>Package server</title><script>(${runRelay})()</script>`);

const askClient = async (visit, path, { headers, mode }) => {
  const windows = await clients.matchAll({ includeUncontrolled: true });
  const relay = windows.find(({ url }) => url === `${home}?visit=${visit}`);
  if (!relay) return new Response(null, { status: 404 });
  const { port1, port2 } = new MessageChannel();
  const { data } = await new Promise((resolve) => {
    port1.addEventListener('message', resolve);
    port1.start();
    relay.postMessage({ path, range: headers.get('Range'), isNavigation: mode === 'navigate' }, [port2]);
  });
  port1.close();
  return new Response(data.body, data);
};

addEventListener('install', () => skipWaiting());

addEventListener('fetch', (event) => {
  const { origin, pathname, search } = new URL(event.request.url);
  if (origin !== home.origin || !pathname.startsWith(home.pathname)) return;
  const [visit, ...names] = pathname.slice(home.pathname.length).split('/');
  if (visit) event.respondWith(askClient(visit, names.join('/'), event.request));
  // Without a visit it is the empty page into which content writes.
  else event.respondWith(search ? drawRelay() : draw(''));
});
