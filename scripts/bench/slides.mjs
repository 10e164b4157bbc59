import { loadavg } from 'node:os';

import { print, withSignedInPage } from './slowPage.mjs';

const TURNS = 15;
/** Longer than the time within which presses count as one. */
const PAUSE_MS = 300;

/** Runs in the page: from a press until the next page's picture stands in the window, in milliseconds. */
const timeTurn = async (number) => {
  const isShown = () => {
    const picture = document.querySelector(`img[alt="Page ${number}"]`);
    return picture?.complete && picture.getBoundingClientRect().x === 0;
  };
  await new Promise(requestAnimationFrame);
  const start = performance.now();
  document.querySelector('[data-testid="slides-button-next"]').click();
  await Promise.resolve();
  while (!isShown()) await new Promise(requestAnimationFrame);
  return performance.now() - start;
};

/** A deck of 300 is to turn a page within a frame or two, also while its pictures are still being cached. */
export const bench = () =>
  withSignedInPage(async (page, sandbox) => {
    await page.evaluate((link) => {
      location.hash = `#link=${encodeURIComponent(link)}`;
    }, `${sandbox.address}/learn/courses/12/course/lessons/12024`);
    await page.getByRole('img', { name: 'Page 1', exact: true }).waitFor();
    await page.waitForTimeout(1000);

    let number = 1;
    const measure = async (name) => {
      const times = [];
      while (times.length < TURNS) {
        await page.waitForTimeout(PAUSE_MS);
        times.push(await page.evaluate(timeTurn, ++number));
      }
      times.sort((a, b) => a - b);
      print(`${name}: median, and the longest`, `${times[TURNS >> 1].toFixed(0)}, ${times.at(-1).toFixed(0)} ms`);
    };
    console.log(`A deck of 300 slides (load ${loadavg()[0].toFixed(1)})`);
    await measure('Turning a page while the others are cached');
    while (!sandbox.requests.some((request) => request.endsWith('/300-of-300.svg'))) await page.waitForTimeout(500);
    await measure('Turning a page afterwards');
  });
