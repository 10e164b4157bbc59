import { expect, it } from 'vitest';

import { configurationData } from 'sandbox/configuration/data';

import { listStories, openStory, openTab } from '../scripts/gallery/browseGallery';
import { expectAccessible } from './browser/expectAccessible';
import { openClient, TABLET } from './browser/openClient';
import { openGalleryStory } from './browser/openGalleryStory';

/** Wide, so that the list of stories stays in reach. */
const openGallery = async () => {
  const { page } = await openClient({
    viewport: TABLET,
    prepare: (sandbox) => {
      sandbox.data(configurationData).remoteConfig.STORYBOOK_ENABLED = true;
    },
  });
  return { page, stories: await listStories(page) };
};

/** Runs in the page, which is ten times as fast as pressing from outside. */
const drawAllStories = async () => {
  const broken: string[] = [];
  for (const row of document.querySelectorAll<HTMLElement>('[data-testid^="story "]')) {
    row.click();
    // Stories are drawn once their room is measured.
    do await new Promise(requestAnimationFrame);
    while (document.querySelector('[data-testid="story-area"]:empty'));
    for (const place of document.querySelectorAll<HTMLElement>('[data-testid="broken-story"]'))
      broken.push(`${row.dataset.testid}: ${place.innerText}`);
  }
  return broken;
};

it('draws every control in every state', async () => {
  const { page, stories } = await openGallery();
  expect(stories.length).toBeGreaterThan(50);
  await openStory(page, stories[0] ?? '');
  await openTab(page, 'States');
  expect(await page.evaluate(drawAllStories)).toEqual([]);
});

it('every control is accessible in every state', { timeout: 180_000 }, async () => {
  const { page, stories } = await openGallery();
  await openStory(page, stories[0] ?? '');
  await openTab(page, 'States');
  for (const story of stories) {
    await page.getByTestId(`story ${story}`).dispatchEvent('click');
    await page.waitForFunction(() => !document.querySelector('[data-testid="story-area"]:empty'));
    await expectAccessible(page, '[data-testid="sheet"]').catch((cause: unknown) => {
      throw new Error(`In the story ${story}`, { cause });
    });
  }
});

it('opens overlays in the frame of the press, keeps the keyboard in them and gives it back', async () => {
  const { page } = await openGallery();
  for (const story of ['Action sheet/Basic', 'Rating/Wrapper']) {
    await openStory(page, story);
    const button = page.getByTestId('stage').getByRole('button');
    const isOpen = await button.evaluate(async (element: HTMLElement) => {
      element.focus();
      element.click();
      await new Promise(requestAnimationFrame);
      return !!document.querySelector('[role="dialog"]');
    });
    expect(isOpen).toBe(true);

    for (let step = 0; step < 8; step += 1) {
      await page.keyboard.press('Tab');
      expect(await page.evaluate(() => !document.activeElement?.closest('[inert]'))).toBe(true);
    }
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    expect(await button.evaluate((element) => element === document.activeElement)).toBe(true);

    await page.keyboard.press('Enter');
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
});

it('leaves open what a double press has opened, until the next one beside it', async () => {
  const page = await openGalleryStory('Action sheet/Basic');
  await page.getByRole('button', { name: 'OPEN' }).dblclick();
  await page.waitForTimeout(600);
  await page.getByRole('dialog').waitFor();
  await page.mouse.click(5, 5);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

it('keeps two ticks of which the second comes before the first is reported', async () => {
  const page = await openGalleryStory('Choices/Checkbox group');
  const boxes = page.getByRole('checkbox');
  await boxes.first().waitFor();
  await boxes.evaluateAll(async ([leadership, , safety]: HTMLElement[]) => {
    leadership?.click();
    await new Promise((resolve) => setTimeout(resolve, 40));
    safety?.click();
    await new Promise((resolve) => setTimeout(resolve, 400));
  });
  expect(await page.getByRole('checkbox', { checked: true }).count()).toBe(3);
});

it('leads the keyboard through a list of choices by letters', async () => {
  const page = await openGalleryStory('Input Select/Selectable');
  await page.getByRole('button', { name: /None$/ }).press('Enter');
  for (const [key, choice] of [
    ['', /^None/],
    ['f', /^First/],
    ['End', /^Third/],
    ['Home', /^None/],
  ] as const) {
    if (key) await page.keyboard.press(key);
    await page.getByRole('option', { name: choice }).and(page.locator(':focus')).waitFor();
  }
});

it('opens a shortened text whose hidden rest the keyboard reaches', async () => {
  const page = await openGalleryStory('ExpandableHtml/Basic');
  await page.getByText('Show more').waitFor();
  await page.getByText('All hundred days').focus();
  await page.getByText('Show less').waitFor();
});

it('shows a sheet in its place at once to readers whom motion disturbs', async () => {
  const page = await openGalleryStory('Action sheet/Basic', { browser: { reducedMotion: 'reduce' } });
  const bottoms = await page.getByRole('button', { name: 'OPEN' }).evaluate(async (button: HTMLElement) => {
    button.click();
    const seen: (number | undefined)[] = [];
    for (let frame = 0; frame < 4; frame += 1) {
      await new Promise(requestAnimationFrame);
      seen.push(document.querySelector('[data-testid^="bottomsheet-"]')?.getBoundingClientRect().bottom);
    }
    return seen.slice(1);
  });
  expect(new Set(bottoms).size).toBe(1);
});
