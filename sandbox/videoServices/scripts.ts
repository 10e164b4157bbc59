// The few calls of each service's script that the client makes, by the names that the services publish.

/** Talks to the player in a frame: hears its events, remembers where it stands, and makes it seek. */
const REMOTE = `
function connect(frame, onEvent) {
  var remote = { seconds: 0, duration: 0, seek: function (seconds) { frame.contentWindow.postMessage({ seek: seconds }, '*'); } };
  window.addEventListener('message', function (event) {
    if (event.source !== frame.contentWindow || !event.data.event) return;
    remote.seconds = event.data.seconds;
    remote.duration = event.data.duration;
    if (event.data.event === 'ready' && remote.isReady) return;
    remote.isReady = remote.isReady || event.data.event === 'ready';
    onEvent(event.data.event);
  });
  // The frame may have been ready before this script.
  frame.contentWindow.postMessage({ hello: true }, '*');
  return remote;
}`;

export const YOUTUBE_SCRIPT = `(function () {${REMOTE}
var states = { ended: 0, play: 1, pause: 2 };
window.YT = {
  PlayerState: { ENDED: 0, PLAYING: 1, PAUSED: 2 },
  Player: function (id, options) {
    var frame = document.getElementById(id);
    if (frame.src.indexOf('enablejsapi=1') < 0) return;
    var remote = connect(frame, function (name) {
      if (name === 'ready') options.events.onReady({});
      else if (name === 'error') options.events.onError({ data: 100 });
      else if (name in states) options.events.onStateChange({ data: states[name] });
    });
    this.getCurrentTime = function () { return remote.seconds; };
    this.getDuration = function () { return remote.duration; };
    this.seekTo = remote.seek;
  }
};
window.onYouTubeIframeAPIReady();
})();`;

export const VIMEO_SCRIPT = `(function () {${REMOTE}
window.Vimeo = {
  Player: function (frame) {
    var listeners = {};
    var ready = new Promise(function (resolve, reject) { listeners = { ready: resolve, error: reject }; });
    var remote = connect(frame, function (name) {
      if (listeners[name]) listeners[name]({ seconds: remote.seconds, duration: remote.duration });
    });
    this.on = function (name, listener) { listeners[name] = listener; };
    this.ready = function () { return ready; };
    this.setCurrentTime = function (seconds) {
      if (seconds > remote.duration) return Promise.reject(new RangeError('The time lies beyond the end'));
      return Promise.resolve(remote.seek(seconds));
    };
  }
};
})();`;

export const WISTIA_SCRIPT = `(function () {${REMOTE}
var names = { play: 'play', pause: 'pause', ended: 'end', timeupdate: 'timechange' };
var listeners = {};
var video = {
  bind: function (name, listener) { listeners[name] = listener; },
  time: function (seconds) { return seconds === undefined ? remote.seconds : remote.seek(seconds); },
  duration: function () { return remote.duration; }
};
var remote = connect(document.querySelector('iframe.wistia_embed'), function (name) {
  if (name === 'ready') window._wq.forEach(function (entry) { entry.onReady(video); });
  else if (listeners[names[name]]) listeners[names[name]]();
});
})();`;

/** Runs in the frame, beside the video. */
export const PLAYER_SCRIPT = `
var video = document.querySelector('video');
function tell(event) {
  parent.postMessage({ event: event, seconds: video.currentTime, duration: video.duration || 0 }, '*');
}
function tellState() {
  if (!video.getAttribute('src')) tell('error');
  else if (video.readyState) tell('ready');
}
['play', 'timeupdate', 'ended', 'error'].forEach(function (name) {
  video.addEventListener(name, function () { tell(name); });
});
video.addEventListener('pause', function () { if (!video.ended) tell('pause'); });
video.addEventListener('loadedmetadata', tellState);
window.addEventListener('message', function (event) {
  if (event.data.hello) tellState();
  else if ('seek' in event.data) video.currentTime = event.data.seek;
});
var start = document.querySelector('button');
start.addEventListener('click', function () { video.play(); });
video.addEventListener('play', function () { start.hidden = video.controls = true; });
tellState();`;
