import { html, redirect, Refusal, Reply } from '../answers';
import { media } from '../media/library';
import { anyone, type Call, foreign } from '../routing';
import { PLAYER_SCRIPT, VIMEO_SCRIPT, WISTIA_SCRIPT, YOUTUBE_SCRIPT } from './scripts';

const ROOT = '/video-services';

/** Every id plays the sample film, except those that hold "404": such a video has been taken down. */
const isGone = (id: string) => id.includes('404');

const STYLE = `
html, body { height: 100%; margin: 0; overflow: hidden; background: #000; color: #fff; font: 12px system-ui, sans-serif; }
video { width: 100%; height: 100%; }
p { position: absolute; top: 8px; left: 8px; margin: 0; padding: 4px 10px; border-radius: 12px; background: #000c; }
button { position: absolute; inset: 0; width: 72px; height: 48px; margin: auto; border: 0; border-radius: 12px; background: #000c; color: #fff; cursor: pointer; }
svg { display: block; margin: auto; }`;

const drawPlayer = (service: string) => (call: Call) => {
  const { video, poster } = media(call.platform);
  return html(`<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><title>${service}</title><style>${STYLE}</style></head><body>
<video ${isGone(call.params.id ?? '') ? '' : `src="${video}" poster="${poster}"`} playsinline></video>
<p>The sandbox stands in for ${service}</p>
<button aria-label="Play"><svg width="20" height="20" viewBox="0 0 20 20"><path d="M4 1l14 9-14 9z" fill="#fff"/></svg></button>
<script>${PLAYER_SCRIPT}</script></body></html>`);
};

const script = (text: string) => () => new Reply(text, 'text/javascript; charset=utf-8');

/** Each service describes only the addresses of its own videos' pages. */
const describe = (service: string, page: RegExp) => (call: Call) => {
  const id = page.exec(call.query.get('url') ?? '')?.[1];
  if (!id || isGone(id)) throw new Refusal(404, 'No such video');
  return { version: '1.0', type: 'video', provider_name: service, title: 'Espresso', width: 960, height: 540 };
};

export const videoServiceRoutes = [
  // The client's settings can name only the origin that it came from.
  anyone.get(`${ROOT}/*`, ({ platform, url }) => redirect(platform.foreignAddress + url.pathname + url.search)),

  foreign.get(`${ROOT}/youtube/iframe_api`, script(YOUTUBE_SCRIPT)),
  foreign.get(`${ROOT}/youtube/embed/:id`, drawPlayer('YouTube')),
  foreign.get(`${ROOT}/youtube/embed`, describe('YouTube', /youtube\.com\/watch\?v=([\w-]+)$/)),

  foreign.get(`${ROOT}/vimeo/api/player.js`, script(VIMEO_SCRIPT)),
  foreign.get(`${ROOT}/vimeo/video/:id`, drawPlayer('Vimeo')),
  foreign.get(`${ROOT}/vimeo/oembed.json`, describe('Vimeo', /vimeo\.com\/(\d+)(?:\/[\da-f]+)?$/)),

  foreign.get(`${ROOT}/wistia/assets/external/E-v1.js`, script(WISTIA_SCRIPT)),
  foreign.get(`${ROOT}/wistia/embed/iframe/:id`, drawPlayer('Wistia')),
  foreign.get(`${ROOT}/wistia/oembed`, describe('Wistia', /wistia\.com\/medias\/(\w+)$/)),
];
