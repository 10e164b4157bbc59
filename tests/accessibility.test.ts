import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { expectAccessible } from './expectAccessible';
import { openClient } from './openClient';
import { openHome } from './openHome';
import { mara, signInWithPassword } from './signInSteps';

const SMALL_PHONE = { width: 320, height: 568 };

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

const expectFocus = (page: Page, place: Locator) => place.and(page.locator(':focus')).waitFor();

/** What screen readers are told beside the screen; only the browser's own tree for them shows it. */
const getAnnouncements = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  const regions = new Set(nodes.filter(({ role }) => role?.value === 'status').map(({ nodeId }) => nodeId));
  return nodes.filter(({ parentId }) => parentId && regions.has(parentId)).map(({ name }) => String(name?.value));
};

/** Runs in the page: the texts below a card's title that lack room, and the badges that lie on a lock. */
const findHiddenFacts = (card: HTMLElement) => {
  const [, ...facts] = card.querySelectorAll<HTMLElement>('div[dir="auto"]:not([aria-hidden="true"], [role="img"])');
  const lock = card.querySelector('[aria-label="Locked"]')?.getBoundingClientRect();
  return facts
    .filter((fact) => {
      const { top, bottom, left, right } = fact.getBoundingClientRect();
      const isOnLock = lock && top < lock.bottom && bottom > lock.top && left < lock.right && right > lock.left;
      return isOnLock || fact.scrollWidth > fact.clientWidth || fact.scrollHeight > fact.clientHeight + 1;
    })
    .map((fact) => fact.innerText);
};

test(
  'the keyboard follows the screens, keeps out of what is covered, and a result is announced',
  { timeout: 90_000 },
  async () => {
    const { page } = await openHome();
    const card = getButton(page, /^A short history of the coffee break .*Rating 4\.6 .*In progress$/);
    await card.waitFor();
    await expectFocus(page, page.getByRole('heading', { name: 'Home', level: 1 }));
    await page.getByRole('heading', { name: 'My learning', level: 2 }).waitFor();
    await expectAccessible(page);

    await card.press('Enter');
    await expectFocus(page, page.locator('h1:visible, [data-screen]:visible'));
    await page.goBack();
    await expectFocus(page, card);

    await getButton(page, /^Options, Market hour: South Korea/).press('Tab');
    const locked = getButton(page, /^Holiday planning without tears Other courses first .*Locked/);
    await expectFocus(page, locked);
    expect(await locked.isDisabled()).toBe(true);

    await getButton(page, 'Add').press('Enter');
    await getButton(page, 'Share a Link').waitFor();
    await expectAccessible(page);
    await page.keyboard.press('Tab');
    await expectFocus(page, getButton(page, 'Share a Link'));
    await getButton(page, 'Add').press('Shift+Tab');
    await expectFocus(page, getButton(page, 'Search'));
    await page.keyboard.press('Escape');

    const count = page.getByText(/^\d+ items$/).first();
  const countBefore = await count.innerText();
  await getButton(page, 'Filters').press('Enter');
    await page.getByRole('checkbox', { name: 'Completed' }).press('Space');
    await page.getByText(countBefore).waitFor({ state: 'hidden' });
  await expect.poll(() => getAnnouncements(page), { timeout: 10_000 }).toEqual([await count.innerText()]);
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await expectFocus(page, page.getByRole('button', { name: 'Filters', pressed: true }));

    await getButton(page, 'Menu').press('Enter');
    const learner = getButton(page, 'Mara Lindqvist');
    await learner.waitFor();
    await expectAccessible(page);
    await learner.press('Enter');
    await getButton(page, 'Log out').waitFor();
    await learner.press('Shift+Tab');
    expect(await page.locator('[data-testid^="drawer-item"]:focus').count()).toBe(0);
    await learner.press('Enter');
    await getButton(page, 'About me').press('Enter');
    await expectFocus(page, page.getByRole('heading', { name: 'About me', level: 1 }));
  },
);

test('on a small phone nothing that matters is cut, covered or pushed out of sight', { timeout: 90_000 }, async () => {
  const { page, sandbox } = await openClient({ viewport: SMALL_PHONE });
  await page.getByRole('progressbar', { name: 'Page 1 / 3' }).waitFor();
  await expectAccessible(page);
  await getButton(page, 'Skip').click();
  await page.getByText('Need help?').click();
  await page.getByRole('heading', { name: 'Platform URL' }).waitFor();
  await expectAccessible(page);
  await getButton(page, 'Close').click();
  await page.getByLabel('Platform URL').fill(sandbox.address);
  await page.getByText('GO TO LOGIN').click();

  await signInWithPassword(page, { ...mara, password: 'wrong' });
  await page.getByRole('alert').waitFor();
  const isInSight = async (locator: Locator) => {
    const box = await locator.boundingBox();
    return !!box && box.y >= 0 && box.y + box.height <= SMALL_PHONE.height;
  };
  await expect.poll(() => isInSight(page.getByRole('alert')), { timeout: 10_000 }).toBe(true);
  expect(await isInSight(getButton(page, 'Sign in'))).toBe(true);
  await signInWithPassword(page, mara);
  await getButton(page, 'Not now').waitFor();
  await expectAccessible(page);
  await getButton(page, 'Not now').click();

  await getButton(page, /^Taking the Fjord apart/)
    .first()
    .focus();
  const floating = await getButton(page, 'Add').boundingBox();
  for (let step = 0; step < 15; step += 1) {
    await page.keyboard.press('Tab');
    const focused = page.locator(':focus');
    expect(await focused.evaluate(findHiddenFacts)).toEqual([]);
    expect((await focused.boundingBox())?.y).toBeLessThan(floating?.y ?? 0);
  }
});
