import { expect, test } from 'vitest';

import { findCourse, findEnrolment } from 'sandbox/courses/data';

import { expectAccessible } from './browser/expectAccessible';
import type { Client, ClientOptions } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const COURSE = 'GET /learn/v1/courses/:id';
const ENROLMENT = 'POST /learn/v1/enrollments/:courseId/:userId';
const LONG = { timeout: 120_000 };

const start = async (options?: ClientOptions) => {
  const client: Client = await openHome(options);
  const { page } = client;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const dialog = page.getByRole('dialog');
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  return {
    ...client,
    button,
    title,
    open: (path: number | string) => openLink(client, `mivora://course/${path}`),
    showContent: () => page.getByRole('tab', { name: 'Content' }).click(),
    /** Reads a dialog, and presses its button. */
    answer: async (text: string, name = 'Got it') => {
      await dialog.getByText(text).waitFor();
      await dialog.getByRole('button', { name }).click();
      await dialog.getByText(text).waitFor({ state: 'detached' });
    },
    isHome: () => button('Menu').waitFor(),
  };
};

test('a learner works through a course, gets its certificate and rates it', LONG, async () => {
  const { page, sandbox, button, title, showContent } = await start();
  await button(/^Your first repair, step by step/)
    .first()
    .click();
  await button('Start learning now').waitFor();
  await page.getByText('File repository area').waitFor();
  expect(sandbox.received(COURSE)).toHaveLength(1);
  await expectAccessible(page);

  await showContent();
  await page.getByText('0/3 lessons completed').waitFor();
  await expectAccessible(page);
  // A locked object says so, to eyes and ears, and stays closed; each one that is read opens the next.
  await button(/^Finding the leak .*Locked$/).click();
  await page.getByText('Locked').waitFor();
  for (const [index, name] of [
    'Before you open the housing',
    'Finding the leak',
    'Closing up and signing off',
  ].entries()) {
    await button('Start learning now').click();
    await title(name).waitFor();
    await expect.poll(() => findEnrolment({ ...sandbox, person: { id: 101 } }, 13)?.progress?.size).toBe(index + 1);
    await button('Close').click();
    await page.getByText(`${index + 1}/3 lessons completed`).waitFor();
  }

  await page.getByRole('tab', { name: 'Overview' }).press('Enter');
  const certificate = page.waitForResponse((response) => response.url().includes('/certificates/'));
  await button(/^Certificate of attendance/).click();
  expect((await certificate).headers()['content-type']).toBe('application/pdf');
  const reads = sandbox.received(COURSE).length;
  await page.goBack();

  const rate = async () => {
    await button('Rate this content').click();
    await page.getByRole('slider').press('ArrowRight');
    await button('Rate now').click();
  };
  sandbox.disturb('POST /learn/v1/courses/:id/rating', { status: 200, body: { data: { success: false } }, times: 1 });
  await rate();
  await page.getByText('an error occurred').waitFor();
  // No message covers the main button.
  await button('Play again').click({ trial: true });
  await rate();
  await expect.poll(() => sandbox.received('GET /learn/v1/courses/:id/rating')).toHaveLength(1);
  expect(await button('Rate this content').count()).toBe(0);
  expect(sandbox.received(COURSE)).toHaveLength(reads);
});

test('a learner enrols once, with the answers that are asked for, and leaves again', LONG, async () => {
  const { page, sandbox, button, title, open, answer, isHome } = await start();
  await open(21);
  await button('Enroll').click();
  const field = (id: number) => page.getByTestId(`additional_enrollment_field_${id}`);
  await field(1).fill('4711');
  expect(await button('Enroll now').isDisabled()).toBe(true);
  await expectAccessible(page);
  await field(2).click();
  await page.getByRole('option', { name: 'Hamburg' }).click();
  await field(3).click();
  await page.getByTestId('datetimepicker').fill('2027-03-05');
  await page.getByTestId('datetimepicker-confirm').click();
  sandbox.disturb(ENROLMENT, { status: 500, body: { message: ['Not today'] }, times: 1 });
  await button('Enroll now').click();
  await answer('Not today');
  expect(await field(1).inputValue()).toBe('4711');
  await button('Enroll now').dblclick();
  await page.getByText('enrolled successfully').waitFor();
  expect(
    sandbox
      .received(ENROLMENT)
      .slice(1)
      .map(({ body }) => body),
  ).toEqual([{ level: '3', enrollment_fields: { 1: '4711', 2: '12', 3: '2027-03-05 00:00:00' } }]);

  const unenroll = async () => {
    await page.getByRole('button', { name: 'Options', exact: true }).click();
    await page.getByText('Unenroll', { exact: true }).click();
    await answer('Are you sure', 'Yes, I want to proceed');
  };
  sandbox.disturb('DELETE /learn/v1/enrollments/:courseId/:userId', { status: 500, times: 1 });
  await unenroll();
  await page.getByText('an error occurred').waitFor();
  await unenroll();
  await isHome();

  await open(22);
  await button('Enroll').dblclick();
  await page.getByText('ON THE WAITING LIST').waitFor();
  expect(sandbox.received(ENROLMENT)).toHaveLength(3);

  await open(25);
  await title('Roasting at home: the pilot group').waitFor();
  await button('Enroll').click();
  await answer('The pilot group is complete');
  await button('Enroll').waitFor();
});

test('whatever keeps a course closed is said, and leaves a way back', LONG, async () => {
  const { page, sandbox, button, title, open, answer, isHome } = await start();
  for (const [disturbance, text] of [
    [{ status: 400 }, 'Course has expired'],
    [{ status: 403, body: { message: ['Not for you'] } }, 'Not for you'],
  ] as const) {
    sandbox.disturb(COURSE, { ...disturbance, times: 1 });
    await open(12);
    await answer(text);
    await isHome();
  }

  // An alert doesn't lie over the course that a link shows in its place, and what may pass closes no course.
  sandbox.disturb(COURSE, { status: 400, times: 1 });
  await open(12);
  await page.getByRole('dialog').getByText('Course has expired').waitFor();
  sandbox.disturb(COURSE, { status: 500, times: 1 });
  await open(13);
  await button('Try again').click();
  await title('Your first repair, step by step').waitFor();
  await button('Back').click();
  await isHome();

  Object.assign(findCourse(sandbox.data, 20), { kind: 'hologram' });
  await open(20);
  await answer('cannot be played on mobile');
  await isHome();

  const reconnect = sandbox.disturb(COURSE, { drop: true });
  await open(24);
  await title('Check your connection').waitFor();
  await button('Close').click();
  await button('Try again').waitFor();
  reconnect();
  await button('Try again').click();
  await answer('Only administrator');
  await page.getByText('The course is now locked').waitFor();

  await open(23);
  await answer('You cannot purchase');
  await page.getByText('149.00 €').waitFor();
  expect(await button('Enroll').count()).toBe(0);
});

test(
  'on the classic screen a link opens its object once, and a long course draws only its near rows',
  LONG,
  async () => {
    const { page, button, title, open, showContent } = await start({ platform: 'classic' });
    await open('12/play/12002');
    await title('What makes an espresso an espresso').waitFor();
    await button('Close').click();
    await showContent();
    await page.getByText(/^1\/\d+ lessons completed/).waitFor();

    await open(14);
    await title('The service handbook: every error code').waitFor();
    await showContent();
    await page.getByText('200/500 lessons completed').waitFor();
    await button(/^Pump/).click();
    await button(/^Boiler/).click();
    await button(/^E100/).waitFor();
    expect(await button(/^E\d+/).count()).toBeLessThan(50);
    await page
      .getByTestId('course-scrollview')
      .last()
      .evaluate((list) => void (list.scrollTop = 4800));
    await button(/^E215/).focus();
    const tabs = await page.getByRole('tab', { name: 'Content' }).boundingBox();
    for (let step = 0; step < 8; step += 1) {
      await page.keyboard.press('Shift+Tab');
      expect((await page.locator(':focus').boundingBox())?.y).toBeGreaterThanOrEqual(
        (tabs?.y ?? 0) + (tabs?.height ?? 0),
      );
    }
  },
);
