import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { getTakenCourses } from 'sandbox/courses/progress';
import { findPersonByName } from 'sandbox/identity/data';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { openGalleryStory } from './browser/openGalleryStory';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const LONG = { timeout: 120_000 };
const PATIENCE = { timeout: 20_000 };
const TASKS = 'GET /zeph/widget/v1/task';
const OVERVIEW = 'GET /zeph/widget/v1/activity_overview/:userId';
const ABOUT_ME = 'mivora://pages/104';

const getText = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

const getCoursesInProgress = ({ data }: Sandbox) =>
  getTakenCourses({ data, person: findPersonByName(data, 'mara.lindqvist') })
    .filter(({ item }) => item.status === 'in_progress')
    .toSorted((one, other) => one.enrolledAt - other.enrolledAt);

test('a count leads to its tasks, page by page, to a course and back to the same place', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const courses = getCoursesInProgress(sandbox);
  await openLink(client, ABOUT_ME);
  await press(page, `${courses.length} Courses In Progress`);
  await getText(page, `${courses.length} items`).waitFor();
  await expectAccessible(page);

  // The fourteenth or so is on the second page. What has expired can't be opened.
  const course = courses.slice(13).find(({ item }) => !item.course_end_date);
  const list = page.getByTestId('tasks');
  const row = list.getByRole('button', { name: course?.offer.name });
  const scrollOn = async () => {
    await list.evaluate((element) => element.scrollBy(0, 300));
    return row.count();
  };
  await expect.poll(scrollOn, PATIENCE).toBe(1);
  await row.click();
  await page.getByRole('heading', { name: course?.offer.name, exact: true }).waitFor();
  const [oldest] = courses;
  if (oldest) oldest.item.status = 'completed';
  await press(page, 'Back');
  await expect.poll(async () => (await row.boundingBox())?.y, PATIENCE).toBeGreaterThan(0);

  await list.evaluate((element) => element.scrollTo(0, 0));
  await getText(page, `${courses.length - 1} items`).waitFor();
  await press(page, 'Back');
  await page.getByRole('button', { name: `${courses.length - 1} Courses In Progress` }).waitFor();
});

test('a failure is never told as "Well Done" or "nothing here"', LONG, async () => {
  const client = await openHome({
    prepare: ({ disturb }) => {
      disturb(TASKS, { status: 500, times: 1 });
      disturb(OVERVIEW, { status: 500, times: 1 });
    },
  });
  const { page, sandbox } = client;
  await press(page, 'Try again');
  sandbox.disturb(TASKS, { status: 500, times: 1 });
  await press(page, 'Deadlines');
  await press(page, 'Try again');
  await getText(page, /^\d+ items$/).waitFor();

  await openLink(client, ABOUT_ME);
  await press(page, 'Try again');
  await page.getByRole('listitem').filter({ hasText: 'Completed' }).waitFor();
  await expectAccessible(page);
  for (const { item } of getCoursesInProgress(sandbox)) item.status = 'completed';
  await press(page, 'Courses In Progress');
  await getText(page, 'Well Done').waitFor();
  await expectAccessible(page);
});

test('the chart grows to the shares that its legend tells in words', async () => {
  const page = await openGalleryStory('PieChart/Basic');
  await press(page, /show\/hide chart/i);
  await getText(page, '175').waitFor();
  expect(await page.getByRole('listitem').allInnerTexts()).toEqual([
    'Not Started\n12',
    'In Progress\n43',
    'Completed\n120',
  ]);
  // What is left of the ring beside the last arc.
  const getRest = () =>
    page
      .locator('circle')
      .last()
      .evaluate((arc) => Number.parseFloat(getComputedStyle(arc).strokeDashoffset) / (2 * Math.PI * 70));
  await expect.poll(getRest, PATIENCE).toBeCloseTo(0.32, 2);
});
