/** Types of the messages that pages send when a link wants a window of its own. */
export const CLICK_TARGET_BLANK_EVENT = 'CLICK_TARGET_BLANK';
export const CLICK_WINDOW_OPEN_WITH_BLANK_TARGET = 'CLICK_WINDOW_OPEN_WITH_BLANK_TARGET';

/** Some players refuse a `postMessage` that isn't built in, so the replacement reads like one. */
const routeMessagesToApp = `
  window.postMessage = function (data) {
    window.ReactNativeWebView.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
  };
  window.postMessage.toString = function () {
    return String(Object.prototype.hasOwnProperty).replace('hasOwnProperty', 'postMessage');
  };`;

export const PATCH_POST_MESSAGE_SCRIPT = `(function () {${routeMessagesToApp}
})();
true;`;

/** Hands links and windows with the target "_blank" to the app, also those that the page makes later. */
export const OPEN_EXTERNAL_LINK_SCRIPT = `(function () {
  if (window.opensLinksInApp) return;
  window.opensLinksInApp = true;${routeMessagesToApp}

  function tellApp(type, payload) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, payload: payload }));
  }

  function patchWindow(target) {
    if (!target || target.hasPatchedOpen) return;
    var open = target.open;
    target.open = function (url, name) {
      if (name !== '_blank') return open.apply(target, arguments);
      tellApp('${CLICK_WINDOW_OPEN_WITH_BLANK_TARGET}', { url: String(url), location: target.location.href });
      return null;
    };
    target.hasPatchedOpen = true;
  }

  function onLinkClick(event) {
    var link = event.currentTarget;
    if (link.target !== '_blank') return;
    event.preventDefault();
    tellApp('${CLICK_TARGET_BLANK_EVENT}', { url: link.href });
  }

  function patchPage() {
    patchWindow(window);
    try {
      patchWindow(window.frames[0]);
      patchWindow(window.frames[0] && window.frames[0].frames[0]);
    } catch (error) {
      // Frames of other sites are out of reach.
    }
    // Listening twice with the same function counts once.
    document.querySelectorAll('a[target="_blank"]').forEach(function (link) {
      link.addEventListener('click', onLinkClick);
    });
  }

  patchPage();
  new MutationObserver(patchPage).observe(document, { attributes: true, childList: true, subtree: true });
})();
true;`;

/** Ends a course package's page, so that it reports its last state. */
export const UNLOAD_SCORM_INJJS = `(function () {
  var page = document.getElementById('sco');
  if (page) page.src = 'about:blank';
})();
true;`;
