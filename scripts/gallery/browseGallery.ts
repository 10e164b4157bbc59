import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core';

import { findBrowser } from '../lib/browser.mjs';

export const launchBrowser = (): Promise<Browser> => {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error('No Chromium found: name your browser in BROWSER_PATH');
  return chromium.launch({ executablePath, args: process.getuid?.() === 0 ? ['--no-sandbox'] : [] });
};

/** A phone-sized page that shows the gallery's list. */
export const openGallery = async (browser: Browser, address: string, options?: BrowserContextOptions): Promise<Page> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US', timezoneId: 'Europe/Rome', ...options });
  const page = await context.newPage();
  await page.goto(address);
  await page.getByText('VARNEX').waitFor();
  return page;
};

/** "Badge/Status" and so on, in the gallery's order. */
export const listStories = (page: Page): Promise<string[]> =>
  page.locator('[data-testid^="story "]').evaluateAll((rows) => rows.map((row) => (row.getAttribute('data-testid') ?? '').slice('story '.length)));

export const openStory = (page: Page, story: string) => page.getByTestId(`story ${story}`).click();
export const showStates = (page: Page) => page.getByTestId('tab_All states_unselected').click();
export const goBack = (page: Page) => page.getByTestId('gallery-bar').getByTestId('navigation_button_back').click();

/** What stands where a story broke. */
export const findBrokenStories = (page: Page): Promise<string[]> => page.getByTestId('broken-story').allInnerTexts();
