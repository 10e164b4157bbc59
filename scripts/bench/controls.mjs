import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient } from '../lib/client.mjs';

const PRESSES = 15;

/** Runs in the page: what a press costs until the browser knows how the next frame looks. */
const timePress = async (control) => {
  await new Promise(requestAnimationFrame);
  const start = performance.now();
  control.click();
  await Promise.resolve();
  document.body.getBoundingClientRect();
  return performance.now() - start;
};

const printMedian = async (name, press) => {
  const times = [];
  for (let count = 0; count < PRESSES; count += 1) times.push(await press());
  const median = times.toSorted((a, b) => a - b)[Math.floor(PRESSES / 2)];
  console.log(`${name.padEnd(66)}${`${median.toFixed(1)} ms`.padStart(12)}`);
};

/** Both have to fit into one frame, which lasts 16.7 ms. */
export const bench = async () => {
  await buildClient();
  const { startGallery } = await tsImport('../gallery/startGallery.ts', import.meta.url);
  const { listStories, openStory } = await tsImport('../gallery/browseGallery.ts', import.meta.url);
  const gallery = await startGallery();
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 1024, height: 768 } });
    await page.goto(gallery.address);
    const lists = (await listStories(page)).filter((story) => story.startsWith('1,000 rows/'));
    for (const story of lists) {
      await openStory(page, story);
      await printMedian(`Drawing ${story} again`, () => page.getByTestId('draw-again').evaluate(timePress));
    }
    await openStory(page, 'Action sheet/Basic');
    await printMedian('Opening a sheet', async () => {
      const time = await page.getByRole('button', { name: 'OPEN' }).evaluate(timePress);
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      return time;
    });
  } finally {
    await browser.close();
    await gallery.close();
  }
};
