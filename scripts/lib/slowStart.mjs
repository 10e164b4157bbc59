import { launchBrowser } from './browser.mjs';

export const SLOWDOWN = 4;
export const INTRODUCTION = 'Learn Anytime';

/** Runs in the page, before its own scripts. */
const watch = ({ text, saved }) => {
  [localStorage, sessionStorage].forEach((storage, index) => Object.assign(storage, saved?.[index]));
  // oxlint-disable-next-line unicorn/consistent-function-scoping -- the page gets this function's text alone
  const when = (isThere) =>
    new Promise((resolve) => {
      const end = () => resolve(performance.now());
      // What is posted in a frame runs after the frame has been drawn, and with this priority before all that waits.
      const look = () =>
        isThere() ? void scheduler.postTask(end, { priority: 'user-blocking' }) : requestAnimationFrame(look);
      look();
    });
  globalThis.drawn = when(() => document.body?.textContent.includes(text));
  globalThis.uncovered = globalThis.drawn.then(() =>
    when(() => !document.querySelector('[data-testid="start-up-loader"]')),
  );
};

/**
 * Opens an address on a slow phone's processor, in a browser that has nothing compiled yet, and answers what `read`
 * finds in the page. There the promises `drawn` and `uncovered` tell when `text` was drawn and when the loader had left it.
 * `prepare` runs in the page before its scripts; `saved` is what the two storages hold.
 */
export const startSlowly = async ({ address, text, saved, prepare }, read) => {
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.addInitScript(watch, { text, saved });
    if (prepare) await page.addInitScript(prepare);
    await page.goto(address, { waitUntil: 'commit' });
    // A page that never shows the text must not keep its browser for good.
    setTimeout(() => void browser.close(), 60_000).unref();
    // Not by `page.evaluate`, which counts as a press of the learner's.
    const { result, exceptionDetails } = await session.send('Runtime.evaluate', {
      expression: `(${read})()`,
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.text);
    return result.value;
  } finally {
    await browser.close();
  }
};
