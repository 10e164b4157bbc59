import type { VideoProvider } from 'App/Pages/Layouts/videoModels';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';
import { getVideoService } from 'App/Utils/Urls/VideoServices';

import { escapeAttribute, toPage, toPlaybackScript } from './pageShell';

/** The player fills its page until the app sends SET_SIZE. */
export interface VideoPageOptions {
  /** The service's name for the video; for the page of a plain file, its address. */
  videoId: string;
  /** Names the player for screen readers. */
  title: string;
  /** The second at which the first playback starts. */
  initialBookmarks?: number;
  /** The picture that a plain file shows before it plays. */
  previewUrl?: string;
  wistiaFullscreenOnRotateToLandscape?: boolean;
}

/** `marks` are the attributes by which a service's script finds its frame. */
const toServicePage = (
  { title, initialBookmarks = 0 }: VideoPageOptions,
  address: string,
  adapter: string,
  marks = '',
) =>
  toPage(
    `<iframe id="player" ${marks} title="${escapeAttribute(title)}"
  src="${escapeAttribute(address)}" width="100%" height="100%"
  allow="autoplay; encrypted-media; fullscreen" allowfullscreen></iframe>`,
    toPlaybackScript(initialBookmarks) + adapter,
  );

const vimeoHTML = (options: VideoPageOptions) => {
  const { player } = getVideoService('vimeo');
  const [id = '', hash] = options.videoId.split('?h=').map(encodeURIComponent);
  return toServicePage(
    options,
    `${player}/video/${id}?${hash ? `h=${hash}&` : ''}playsinline=1`,
    `
loadScript(${JSON.stringify(`${player}/api/player.js`)}, function () {
  var player = new Vimeo.Player(element);
  var reached = { seconds: 0 };
  playback.seek = function (seconds) { return player.setCurrentTime(seconds); };
  player.on('play', playback.started);
  player.on('timeupdate', function (place) {
    reached = place;
    playback.moved(place);
  });
  player.on('pause', playback.paused);
  player.on('ended', playback.ended);
  player.ready().then(function () {
    offerResuming(function () { return reached; });
    // Before its first playback a seek would start this player.
    orders.SET_SEEK = function (place) {
      reached = place;
      bookmark = place.seconds;
    };
  }, fail);
});`,
  );
};

const youtubeHTML = (options: VideoPageOptions) => {
  const { player } = getVideoService('youtube');
  return toServicePage(
    options,
    `${player}/embed/${encodeURIComponent(options.videoId)}?enablejsapi=1&playsinline=1&rel=0`,
    `
window.onYouTubeIframeAPIReady = function () {
  function getPlace() { return { seconds: player.getCurrentTime(), duration: player.getDuration() }; }
  var player = new YT.Player('player', { events: {
    onReady: function () {
      // This player tells nobody of its progress.
      setInterval(function () { playback.moved(getPlace()); }, 500);
      offerResuming(getPlace);
    },
    onStateChange: function (event) {
      if (event.data === YT.PlayerState.PLAYING) playback.started(getPlace());
      else if (event.data === YT.PlayerState.PAUSED) playback.paused(getPlace());
      else if (event.data === YT.PlayerState.ENDED) playback.ended(getPlace());
    },
    onError: fail
  } });
  playback.seek = function (seconds) { player.seekTo(seconds, true); };
};
loadScript(${JSON.stringify(`${player}/iframe_api`)});`,
  );
};

const wistiaHTML = (options: VideoPageOptions) => {
  const { player } = getVideoService('wistia');
  const { videoId, wistiaFullscreenOnRotateToLandscape: turns = true } = options;
  return toServicePage(
    options,
    `${player}/embed/iframe/${encodeURIComponent(videoId)}?playsinline=true&fullscreenOnRotateToLandscape=${turns}`,
    `
window._wq = [{ id: '_all', onReady: function (video) {
  function getPlace() { return { seconds: video.time(), duration: video.duration() }; }
  playback.seek = function (seconds) { video.time(seconds); };
  video.bind('play', function () { playback.started(getPlace()); });
  video.bind('timechange', function () { playback.moved(getPlace()); });
  video.bind('pause', function () { playback.paused(getPlace()); });
  video.bind('end', function () { playback.ended(getPlace()); });
  offerResuming(getPlace);
} }];
loadScript(${JSON.stringify(`${player}/assets/external/E-v1.js`)});`,
    'class="wistia_embed" name="wistia_embed"',
  );
};

/** A plain video file with the engine's own controls. It reports no playback. */
const customPlayerHTML = ({ videoId, title, previewUrl = '' }: VideoPageOptions) =>
  toPage(
    `<video id="player" aria-label="${escapeAttribute(title)}" poster="${escapeAttribute(previewUrl)}"
  width="100%" height="100%" preload="metadata" controls playsinline>
  <source src="${escapeAttribute(videoId)}" type="video/mp4"></video>`,
    `
element.addEventListener('error', fail, true);
// Back from full screen, iOS leaves the video at the size of the screen.
document.addEventListener('webkitfullscreenchange', function () {
  if (!document.webkitFullscreenElement) element.style.width = element.style.height = '100%';
});`,
  );

export const videoPages: Record<VideoProvider, (options: VideoPageOptions) => string> = {
  youtube: youtubeHTML,
  vimeo: vimeoHTML,
  wistia: wistiaHTML,
  custom: customPlayerHTML,
};

/** The site that a page claims to be on. Vimeo lets an owner keep a video to the company's own domain. */
export const getBaseUrl = (provider: VideoProvider, currentDomain: string | undefined): string | undefined => {
  if (provider === 'youtube') return getVideoService('youtube').player;
  return provider === 'vimeo' && currentDomain ? buildUrlWithProtocol(currentDomain) : undefined;
};
