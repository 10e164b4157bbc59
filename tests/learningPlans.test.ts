import { expect, test } from 'vitest';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const PLAN = 'GET /learn/v1/lp/:id';
const LONG = { timeout: 180_000 };

const start = async () => {
  const client = await openHome();
  const { page } = client;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const dialog = page.getByRole('dialog');
  const isHome = () => button('Menu').waitFor();
  await isHome();
  return {
    ...client,
    button,
    dialog,
    isHome,
    title: (name: string) => page.getByRole('heading', { name, exact: true }),
    open: (path: number | string) => openLink(client, `mivora://lp/${path}`),
    showContent: () => page.getByRole('tab', { name: 'Content' }).press('Enter'),
    /** Reads a dialog or a sheet, and presses its button. */
    answer: async (text: string | RegExp, name = 'Got it') => {
      await dialog.getByText(text).waitFor();
      await dialog.getByRole('button', { name }).click();
      await dialog.waitFor({ state: 'detached' });
    },
    goHome: async () => {
      await page.goBack();
      await isHome();
    },
  };
};

test('a learner follows a plan, learns why courses are locked, and opens a certificate', LONG, async () => {
  const { page, sandbox, button, dialog, title, open, showContent, answer, goHome } = await start();
  await open(401);
  await title('Description').waitFor();
  await expectAccessible(page);
  await showContent();
  await page.getByText('1/4 lessons completed').waitFor();
  await expectAccessible(page);

  await button(/Hosting an evening event/).click();
  await dialog.getByText(/^Expires in 12 days$/i).waitFor();
  await expectAccessible(page);
  await answer(/^This course opens on \d+\/\d+\/\d+ \d+:\d+/, 'Close');
  await button(/Last summer’s tasting menu/).click();
  await answer(/^Expired 3 days ago$/i, 'Close');

  await button(/A tour in twenty minutes/).dblclick();
  await button('Start learning now').waitFor();
  const reads = sandbox.received(PLAN).length;
  await page.goBack();
  await title('Showroom host').waitFor();
  await expect.poll(() => sandbox.received(PLAN).length, { timeout: 20_000 }).toBeGreaterThan(reads);
  await goHome();

  await open(402);
  sandbox.disturb('GET /learn/v1/lp/:id/certificate', { status: 500, times: 1 });
  const certificate = button(/^Certificate of attendance/).first();
  await certificate.click();
  await page.getByText('Whoops, an error occurred').first().waitFor();
  await certificate.click();
  await title('Certificate of attendance').waitFor();
  await page.locator('object[type="application/pdf"]').waitFor();
});

test('a plan takes an enrolment, or says why not and has a way back', LONG, async () => {
  const { page, sandbox, button, title, open, answer, isHome, goHome } = await start();
  const says = (text: string | RegExp) => page.getByText(text).first().waitFor();

  await open(404);
  await page.getByTestId('Course_Bottom_Enroll').click();
  await page.getByRole('textbox', { name: /^Cost centre/ }).fill('4711');
  await page
    .getByTestId(/additional_enrollment_field_2/)
    .first()
    .click();
  await page.getByText('Milan', { exact: true }).click();
  await button('Enroll now').click();
  await says(/enrolled successfully/);
  expect(await page.getByTestId('Course_Bottom_Enroll').count()).toBe(0);
  await goHome();

  for (const [id, outcome] of [
    [408, 'The pilot group is complete'],
    [406, 'Waiting for admin approval'],
  ] as const) {
    await open(id);
    await page.getByTestId('Course_Bottom_Enroll').click();
    await says(outcome);
    await goHome();
  }

  await open(405);
  await answer('Purchasing not available');
  expect(await page.getByTestId('Course_Price').innerText()).toMatch(/^420\.00 /);
  await goHome();

  await open(410);
  await answer('Whoops, there is nothing here');
  await isHome();
  sandbox.disturb(PLAN, { status: 500, times: 1 });
  await open(401);
  await page.getByRole('button', { name: 'Try again' }).click();
  await title('Showroom host').waitFor();
  await goHome();

  // A link to a course of the plan opens it once, over the plan.
  await open('401/play/502');
  await title('A tour in twenty minutes').waitFor();
  await page.goBack();
  await title('Showroom host').waitFor();
  await goHome();
});
