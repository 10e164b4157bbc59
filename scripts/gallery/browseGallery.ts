import type { Page } from 'playwright-core';

/** "Badge/Status" and so on, in the gallery's order. */
export const listStories = async (page: Page): Promise<string[]> => {
  await page.getByText('VARNEX').waitFor();
  return page
    .locator('[data-testid^="story "]')
    .evaluateAll((rows) => rows.map((row) => (row.getAttribute('data-testid') ?? '').slice('story '.length)));
};

export const openStory = (page: Page, story: string) => page.getByTestId(`story ${story}`).click();
export const openTab = (page: Page, tab: 'Story' | 'Addons' | 'States') =>
  page.getByTestId(`tab_${tab}_unselected`).click();

/** What stands where a story broke. */
export const findBrokenStories = (page: Page): Promise<string[]> => page.getByTestId('broken-story').allInnerTexts();
