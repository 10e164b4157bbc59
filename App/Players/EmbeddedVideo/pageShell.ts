// What the pages of all embedded videos share. Their scripts are texts, since the phones' engine keeps no source.

export const escapeAttribute = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const STYLE = `
html, body { height: 100%; margin: 0; padding: 0; overflow: hidden; background: #000; }
body { display: flex; align-items: center; justify-content: center; }
#player { flex: none; border: 0; }`;

/** Messages in both directions, full screen, size, and a page that stays where it is. */
const BASICS = `
var element = document.getElementById('player');
var orders = {
  SET_SIZE: function (size) {
    element.setAttribute('width', size.width);
    element.setAttribute('height', size.height);
  },
  EXIT_FULLSCREEN: function () {
    if (document.fullscreenElement) document.exitFullscreen();
    else if (document.webkitFullscreenElement) document.webkitExitFullscreen();
  }
};

function send(type, payload) {
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, payload: payload || {} }));
}
function fail() {
  send('FAILED');
}
function receive(event) {
  var message;
  try {
    message = JSON.parse(event.data);
  } catch (error) {
    return;
  }
  if (message && orders.hasOwnProperty(message.type)) orders[message.type](message.payload || {});
}
window.addEventListener('message', receive);
document.addEventListener('message', receive);

['', 'webkit', 'moz', 'ms'].forEach(function (prefix) {
  document.addEventListener(prefix + 'fullscreenchange', function () {
    var shown = document.fullscreenElement || document.webkitFullscreenElement;
    send(shown === element ? 'UNLOCK_ORIENTATION' : 'LOCK_ORIENTATION', { seconds: element.currentTime });
  });
});
['scroll', 'touchmove'].forEach(function (type) {
  window.addEventListener(type, function (event) {
    // A finger on the video's own slider must still move it.
    if (event.target === element) return;
    event.preventDefault();
    event.stopPropagation();
    window.scrollTo(0, 0);
  }, { passive: false });
});`;

/**
 * For a service's adapter, which calls `playback.started`, `.moved`, `.paused` and `.ended` with `{seconds, duration}`
 * and sets `playback.seek`. PLAYING goes out every ten seconds; MOVED tells the app where a learner who leaves has been.
 */
export const toPlaybackScript = (bookmark: number) => `
var bookmark = ${Number.isFinite(bookmark) ? bookmark : 0};
var reportTimer, isReportDue = false, isPlaying = false, toldSecond;

function stopReports() {
  clearInterval(reportTimer);
  isReportDue = isPlaying = false;
}
var playback = {
  started: function (place) {
    // A seek to the end would complete a video that nobody has seen. One that fails is tried at the next start.
    if (bookmark > 0 && !(place.duration && bookmark >= Math.floor(place.duration)))
      Promise.resolve(playback.seek(bookmark)).then(function () { bookmark = 0; }, function () {});
    stopReports();
    isPlaying = true;
    reportTimer = setInterval(function () { isReportDue = true; }, 10000);
    send('PLAYING', place);
  },
  moved: function (place) {
    if (!isPlaying || (!isReportDue && Math.floor(place.seconds) === toldSecond)) return;
    toldSecond = Math.floor(place.seconds);
    send(isReportDue ? 'PLAYING' : 'MOVED', place);
    isReportDue = false;
  },
  paused: function (place) {
    stopReports();
    send('PAUSED', place);
  },
  ended: function (place) {
    stopReports();
    send('ENDED', place);
  }
};

function offerResuming(getPlace) {
  orders.BACKGROUND = function () { send('BACKGROUND', { seconds: getPlace().seconds }); };
  orders.SET_SEEK = function (place) { playback.seek(place.seconds); };
  send('PLAYER_IS_READY');
}
function loadScript(address, onLoad) {
  var script = document.createElement('script');
  script.onload = onLoad;
  script.onerror = fail;
  script.src = address;
  document.body.appendChild(script);
}`;

/** `player` is the markup of one element with the id "player". */
export const toPage = (player: string, script: string): string => `<!DOCTYPE html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${STYLE}</style></head>
<body>${player}<script>(function () {${BASICS}${script}
})();</script></body></html>`;
