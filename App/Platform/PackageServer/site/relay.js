/** Runs in a hidden frame of the client. The worker writes this function's text into a page, so it stands alone. */
self.runRelay = async function () {
  const { serviceWorker } = navigator;
  try {
    if (!serviceWorker.controller) {
      const { active, installing } = await serviceWorker.register('worker.js');
      const worker = installing ?? active;
      await new Promise((resolve, reject) => {
        const look = () => ({ activated: resolve, redundant: reject })[worker.state]?.();
        worker.addEventListener('statechange', look);
        look();
      });
    }
    // All packages share this origin, so none may find what the one before has left in its storage.
    if (new URLSearchParams(location.search).get('visit')) {
      localStorage.clear();
      sessionStorage.clear();
      for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
      for (const name of await caches.keys()) await caches.delete(name);
    }
    // The pages of the package look into it for what they cannot ask the worker for.
    self.files = new Map();
    addEventListener('message', ({ source, data }) => {
      if (source === parent) self.files = data.files;
    });
    serviceWorker.addEventListener('message', ({ data, ports }) => parent.postMessage(data, '*', ports));
    serviceWorker.startMessages();
    // A package could reach it through this frame, and end it for all others.
    delete Navigator.prototype.serviceWorker;
    parent.postMessage({ readyAt: location.pathname }, '*');
  } catch {
    parent.postMessage({}, '*');
  }
};
