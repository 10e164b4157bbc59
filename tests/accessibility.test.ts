import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { getEnrolments } from 'sandbox/courses/data';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { openClient } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { mara, signInWithPassword } from './browser/signInSteps';

const SMALL_PHONE = { width: 320, height: 568 };

const MARA = 101;
/** Among them a classroom, a deadline, a long badge, a learning plan and, after the webinar, a locked course. */
const COURSES =
  /^(Taking the Fjord apart|A short history of the coffee|How people drink their coffee in the Neth|From colleague to|Market hour: South Korea|Holiday planning without)/;

const keepFewCourses = ({ data }: Sandbox) => {
  const enrolments = getEnrolments(data, MARA);
  enrolments.splice(0, Infinity, ...enrolments.filter(({ item }) => COURSES.test(item.name)));
};

const getButton = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name, exact: true });

const getCourses = (page: Page) => page.getByTestId('widget_box-My learning');

/** Whatever has the keyboard shows it in the client's own way, or is no control: the browser's frame is nowhere. */
const expectOwnRing = async (page: Page) =>
  expect(await page.locator(':focus').evaluate((place) => getComputedStyle(place).outlineStyle)).not.toBe('auto');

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
    const { page } = await openHome({ prepare: keepFewCourses });
    const card = getButton(getCourses(page), /^A short history of the coffee break .*Rating 4\.6 .*In progress$/);
    await card.waitFor();
    await expectFocus(page, page.getByRole('heading', { name: 'Home', level: 1 }));
    await page.getByRole('heading', { name: 'My learning', level: 2 }).waitFor();
    await expectAccessible(page);

    await card.press('Enter');
    await expectFocus(page, page.getByRole('heading', { name: /^A short history of the coffee break/, level: 1 }));
    await page.goBack();
    await expectFocus(page, card);

    await getButton(getCourses(page), /^Options, Market hour: South Korea/).press('Tab');
    const locked = getButton(getCourses(page), /^Holiday planning without tears Other courses first .*Locked/);
    await expectFocus(page, locked);
    expect(await locked.isDisabled()).toBe(true);

    await getButton(page, 'Add').press('Enter');
    await getButton(page, 'Share a Link').waitFor();
    await expectAccessible(page);
    await page.keyboard.press('Tab');
    await expectFocus(page, getButton(page, 'Share a Link'));
    await getButton(page, 'Search').waitFor({ state: 'hidden' });
    await page.keyboard.press('Escape');

    const count = getCourses(page).getByText(/^\d+ items$/);
    const countBefore = await count.innerText();
    await getButton(getCourses(page), 'Filters').press('Enter');
    await page.getByRole('checkbox', { name: 'In progress' }).press('Space');
    await count.filter({ hasText: countBefore }).waitFor({ state: 'hidden' });
    await expect.poll(() => getAnnouncements(page), { timeout: 10_000 }).toEqual([await count.innerText()]);
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await expectFocus(page, page.getByRole('button', { name: 'Filters', pressed: true }));

    await getButton(page, 'Menu').press('Enter');
    const learner = getButton(page, 'Mara Lindqvist');
    await learner.waitFor();
    await expectOwnRing(page);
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

test('the keyboard comes to the title of each course and lesson once, however late that is', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  for (const endpoint of ['GET /learn/v1/courses/:id', 'GET /learn/v1/lo/:id/play'] as const)
    sandbox.disturb(endpoint, { delayMs: 300 });
  await page.evaluate(() =>
    addEventListener('focusin', ({ target }) => {
      if (target instanceof HTMLHeadingElement) document.title += `|${target.innerText}`;
    }),
  );
  const titles = [
    'My courses and learning plans',
    'Espresso from bean to cup',
    'What makes an espresso an espresso',
    'The machine, part by part',
  ] as const;
  const [list, course, lesson, nextLesson] = titles;
  const arriveAt = (name: string) => expectFocus(page, page.getByRole('heading', { name, level: 1 }));
  await openLink(client, `${sandbox.address}/learn/mycourses`);
  await arriveAt(list);
  await getButton(page, new RegExp(`^${course}`)).press('Enter');
  await arriveAt(course);
  // Its ring would be as transparent as the bar over the picture.
  await page.keyboard.press('Tab');
  await expectFocus(page, getButton(page, 'Options'));
  expect(await page.locator(':focus').evaluate((place) => place.checkVisibility({ opacityProperty: true }))).toBe(true);
  await page.getByRole('tab', { name: 'Content' }).press('Enter');
  await getButton(page, new RegExp(`^${lesson}`)).press('Enter');
  await arriveAt(lesson);
  await getButton(page, 'Next').press('Enter');
  await arriveAt(nextLesson);
  expect((await page.title()).split('|').slice(1)).toEqual(titles);

  await openLink(client, 'mivora://course/30');
  await getButton(page, 'Enroll').press('Enter');
  await getButton(page, /^Details, Workshop in New York/).press('Enter');
  await getButton(page, 'Enroll into this session').press('Enter');
  await getButton(page, 'Change Session').waitFor();
  // The button that led there has gone.
  await arriveAt('Repair café for beginners');
});

test('on a small phone nothing that matters is cut, covered or pushed out of sight', { timeout: 90_000 }, async () => {
  const browser = { reducedMotion: 'reduce' } as const;
  const { page, sandbox } = await openClient({ viewport: SMALL_PHONE, prepare: keepFewCourses, browser });
  await page.getByRole('progressbar', { name: 'Page 1 / 3' }).waitFor();
  await page.evaluate(() =>
    addEventListener('animationstart', ({ target }) => {
      if (target instanceof HTMLElement && 'screen' in target.dataset) throw new Error('A screen moves');
    }),
  );
  await expectAccessible(page);
  await getButton(page, 'Skip').click();
  await page.getByText('Need help?').click();
  await page.getByRole('heading', { name: 'Platform URL' }).waitFor();
  await expectAccessible(page);
  await getButton(page, 'Close').click();
  await page.getByLabel('Platform URL').fill(sandbox.address);
  await page.getByText('GO TO LOGIN').click();
  await expectFocus(page, page.getByRole('heading', { name: /^You are logging into/, level: 1 }));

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

  await getButton(getCourses(page), /^Taking the Fjord apart/).focus();
  const floating = await getButton(page, 'Add').boundingBox();
  // Six cards, each with its options.
  for (let step = 0; step < 12; step += 1) {
    const focused = page.locator(':focus');
    expect(await focused.evaluate(findHiddenFacts)).toEqual([]);
    expect((await focused.boundingBox())?.y).toBeLessThan(floating?.y ?? 0);
    await page.keyboard.press('Tab');
  }
});
