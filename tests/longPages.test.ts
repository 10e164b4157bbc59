import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';

import { openGalleryStory } from './browser/openGalleryStory';

const scrollTo = (area: Locator, top: number) => area.evaluate((element, y) => void (element.scrollTop = y), top);
const getOffset = (area: Locator) => area.evaluate((element) => element.scrollTop);
const getLessons = (page: Page) => page.getByText(/^Lesson \d+:/);

/** Runs in the page: scrolls a step in each frame, and answers by how much a row moved more or less than that at worst. */
const findLargestJump = async (area: Element, step: number) => {
  let largest = 0;
  for (let frame = 0; frame < 60; frame += 1) {
    const row = document.elementFromPoint(200, 400)?.closest('[data-testid^="lesson-"]');
    const before = row?.getBoundingClientRect().top;
    area.scrollBy(0, step);
    await new Promise(requestAnimationFrame);
    if (row && before !== undefined)
      largest = Math.max(largest, Math.abs(row.getBoundingClientRect().top - before + step));
  }
  return largest;
};

it('keeps title, controls and tabs in reach above 500 rows, of which only the near ones are drawn', async () => {
  const page = await openGalleryStory('Page layouts/Parallax');
  const area = page.getByTestId('course-scrollview');
  const tabs = page.getByTestId('stage').getByRole('tab');
  const getTabsTop = async () => (await tabs.first().boundingBox())?.y;
  await tabs.first().waitFor();
  expect(await tabs.allTextContents()).toEqual(['Overview', 'Content']);
  const top = (await area.boundingBox())?.y ?? NaN;

  // The pinned tabs lie there unseen, and must leave the press to the picture.
  await page.mouse.click(300, top + 80);
  expect(await getLessons(page).count()).toBe(0);

  await tabs.last().click();
  await page.getByTestId('lesson-1').waitFor();
  await scrollTo(area, 20_000);
  await page.getByTestId('lesson-1').waitFor({ state: 'detached' });
  await expect.poll(getTabsTop).toBe(top + 56);
  expect(await tabs.count()).toBe(2);
  // The rows above have never been drawn, so their heights were guesses.
  expect(await area.evaluate(findLargestJump, -40)).toBeLessThan(2);
  expect(await getLessons(page).count()).toBeLessThan(45);

  await tabs.first().click();
  await expect.poll(() => getOffset(area)).toBe(0);
  await expect.poll(getTabsTop).toBe(top + Math.round(844 / 3));
});

it('asks for the next page of unequal rows at the end of the last, and for one only', async () => {
  const page = await openGalleryStory('Page layouts/Unequal rows');
  const area = page.getByTestId('page');
  const getLength = () => area.evaluate((element) => element.scrollHeight);
  await page.getByTestId('lesson-1').waitFor();
  const onePage = await getLength();

  await scrollTo(area, onePage);
  await expect.poll(getLength, { timeout: 10_000 }).toBeGreaterThan(1.8 * onePage);
  await page.waitForTimeout(1000);
  expect(await getLength()).toBeLessThan(2.2 * onePage);

  await expect
    .poll(() => scrollTo(area, 1e6).then(() => page.getByTestId('lesson-900').count()), { timeout: 20_000 })
    .toBe(1);
  expect(await getLessons(page).count()).toBeLessThan(45);
});
