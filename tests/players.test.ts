import type { FrameLocator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { findObject, setObjectStatus } from 'sandbox/courses/progress';
import { playersData } from 'sandbox/players/data';
import { APP_CODE, FIRST_RECOVERY_KEY, signatureData } from 'sandbox/players/eSignature';
import { getRecord } from 'sandbox/players/packages';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { lessons } from './browser/lessons';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getLearner, getObjectStatus, openObject } from './browser/openObject';

const LONG = { timeout: 120_000 };
const PATIENCE = { timeout: 15_000 };
const PLAY = 'GET /learn/v1/lo/:id/play';

const getButton = (place: Page | FrameLocator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true });
const press = (place: Page | FrameLocator, name: string | RegExp) => getButton(place, name).click();
const see = (place: Page | FrameLocator, name: string) => place.getByRole('heading', { name, exact: true }).waitFor();
const getContent = (page: Page) => page.locator('iframe:visible').contentFrame();
const getLesson = (page: Page) => getContent(page).locator('#sco').contentFrame();
const seeCourse = (page: Page) => page.getByRole('tab').first().waitFor();
// A click that is tried again scrolls the page, and the pinned tabs take the place of these.
const showContent = (page: Page) => page.getByRole('tab', { name: 'Content' }).dispatchEvent('click');

const expectStatus = ({ sandbox }: Client, loId: string, status: string) =>
  expect.poll(() => getObjectStatus(sandbox, loId), PATIENCE).toBe(status);

const finishLesson = async (lesson: FrameLocator, answer: string) => {
  await press(lesson, 'Continue');
  await press(lesson, 'Continue');
  await press(lesson, answer);
};

/** Runs in a frame: what it can reach of the client, and the addresses that it can read. */
const snoop = () => {
  const attempts = [() => top?.document.title, () => top?.sessionStorage.length, () => top?.localStorage.length];
  const reached = attempts.filter((attempt) => {
    try {
      return attempt() !== undefined;
    } catch {
      return false;
    }
  });
  return { reached: reached.length, origin: window.origin };
};

test('SCORM packages resume, and report on Next and on a double close', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openObject(client, '12006:1');
  const lesson = getLesson(page);
  await press(lesson, 'Continue');
  await expectAccessible(page);

  // The package is foreign code: it finds neither the client nor the token that launched it.
  expect(await lesson.locator('body').evaluate(snoop)).toEqual({ reached: 0, origin: sandbox.foreignAddress });
  expect(await lesson.locator('body').evaluate(() => parent.location.href + parent.document.referrer)).not.toMatch(
    /auth_code/,
  );

  await page.setViewportSize({ width: 844, height: 390 });
  await see(lesson, 'Weigh what comes out');
  await page.setViewportSize({ width: 390, height: 844 });
  expect(sandbox.received('GET /scorm/launch')).toHaveLength(1);

  await press(page, 'Next');
  await expect.poll(() => getButton(page, 'Previous').isDisabled()).toBe(true);
  await finishLesson(lesson, 'Grind finer');
  await press(page, 'Previous');
  await see(lesson, 'Weigh what comes out');
  expect([getObjectStatus(sandbox, '12006:1'), getObjectStatus(sandbox, '12006:2')]).toEqual([
    'in_progress',
    'completed',
  ]);

  // A link hears the package out before it leads to another.
  await openObject(client, '12007:1');
  await see(lesson, 'Level comes first');
  await finishLesson(lesson, 'A level surface');
  await getButton(page, 'Close').dblclick();
  await showContent(page);
  // A package counts beside its chapters.
  await page.getByText(/^3\/\d+ lessons completed/).waitFor();
  await expectStatus(client, '12007', 'completed');
  expect(getRecord(sandbox.data, getLearner(sandbox).person.id, '12007:1')).toHaveProperty(['cmi.session_time']);
});

/** A package that leads the whole window away; the learner stays. */
const leadAway = async (page: Page, lesson: FrameLocator) => {
  const question = page.waitForEvent('dialog').then(async (dialog) => {
    await dialog.dismiss();
    return dialog.type();
  });
  await lesson.locator(':root').evaluate(() => {
    if (top) top.location.href = 'https://example.com/';
  });
  expect(await question).toBe('beforeunload');
};

/** A package that wants a mail to be written, for which no question comes. */
const askForMail = (lesson: FrameLocator) =>
  lesson.locator(':root').evaluate(async () => {
    const message = { type: 'CLICK_TARGET_BLANK', payload: { url: 'mailto:bar@example.com' } };
    Reflect.get(parent, 'Function')('text', 'parent.postMessage(text, "*")')(JSON.stringify(message));
    await new Promise((done) => setTimeout(done, 500));
  });

test('packages lead their frames and open windows, and the client’s own only after a question', async () => {
  const client = await openHome();
  const { page } = client;
  const lesson = getLesson(page);
  for (const [index, pass] of Object.values(lessons).entries()) {
    await openObject(client, `${17_004 + index}:1`);
    await pass(lesson, async (_name, open) => {
      const [popup] = await Promise.all([page.waitForEvent('popup'), open()]);
      return popup;
    });
    if (index === 0) {
      await askForMail(lesson);
      await leadAway(page, lesson);
    }
    await press(page, 'Close');
    await seeCourse(page);
    await expectStatus(client, String(17_004 + index), 'completed');
  }
}, 180_000);

test('xAPI, AICC, a Drive document and an LTI tool are played to their completion', LONG, async () => {
  const lastName = `O'Hara "Jr" </form><b>&amp;`;
  const client = await openHome({ prepare: (sandbox) => (getLearner(sandbox).person.lastName = lastName) });
  const { page, sandbox } = client;
  const content = getContent(page);
  await openObject(client, '12008');
  await finishLesson(content, 'Evenly spread coffee');
  await expectStatus(client, '12008', 'completed');
  await press(page, 'Next');
  await see(content, 'Make it safe');
  await finishLesson(content, 'A dry brush');
  await expectStatus(client, '12009', 'completed');
  await press(page, 'Close');

  await openObject(client, '12015');
  await see(page, 'Content stored in Google Drive');
  await expectAccessible(page);
  const [tab] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Open with Google Drive')]);
  await see(tab, 'Tasting notes');
  await tab.close();
  await expectStatus(client, '12015', 'completed');

  // The tool checks the signature, takes a launch once and needs its cookie.
  await press(page, 'Next');
  await content.getByText(`Welcome, Mara ${lastName}, from Tidewell "R&D" <lab@tidewell.example>.`).waitFor();
  await page.setViewportSize({ width: 844, height: 390 });
  await content.getByLabel('Grind').fill('4');
  await press(content, 'Pull the shot');
  await expectStatus(client, '12016', 'completed');
  expect(sandbox.received('POST /tool/launch')).toHaveLength(1);

  sandbox.data(playersData).overrides.set('12016', { lti_version: 'LTI-1p3' });
  await press(page, 'Previous');
  await press(page, 'Next');
  await page.getByText('Training material not yet available on the mobile app').waitFor();
  expect(sandbox.received('POST /tool/launch')).toHaveLength(1);
});

test('a page completes and unlocks the next; its links lead to files, other sites and the app', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const content = getContent(page);
  await openObject(client, '13001');
  await see(content, 'Three numbers to know');
  expect(await content.locator('body').evaluate(snoop)).toEqual({ reached: 0, origin: 'null' });
  await press(page, 'Next');
  await see(content, 'Finding the leak');
  await expectAccessible(page);

  await content.getByRole('link', { name: 'more to read' }).click();
  const [download] = await Promise.all([page.waitForEvent('download'), content.getByText('handbook (PDF)').click()]);
  expect(download.suggestedFilename()).toBe('handbook.pdf');
  const [tab] = await Promise.all([
    page.context().waitForEvent('page'),
    content.getByText('in a window of its own').click(),
  ]);
  await see(tab, 'Milk, and when to stop');
  await tab.close();

  // A second course player over the first takes nothing from it.
  await content.getByText('The course on your first repair').click();
  await showContent(page);
  await page
    .getByRole('button', { name: /Closing up and signing off/ })
    .first()
    .click();
  await see(content, 'Closing up and signing off');
  await press(page, 'Close');
  await seeCourse(page);
  await page.goBack();
  await content.getByText('Why water matters').click();
  await see(content, 'Why water matters');
  await press(page, 'Previous');
  await see(content, 'Before you open the housing');
  expect(findObject(getLearner(sandbox), '13003').enrolment.item.status).toBe('completed');
});

test('whatever fails says so, can be tried again and can be left', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const { overrides } = sandbox.data(playersData);
  const mend = sandbox.disturb(PLAY, { drop: true });
  await openObject(client, '12004');
  await see(page, 'Check your connection');
  await press(page, 'Close');
  await getButton(page, 'Try again').waitFor();
  await expectAccessible(page);
  mend();
  await press(page, 'Try again');
  await page.getByText('Recipe card to print.pdf').waitFor();
  await expectAccessible(page);

  const mendFile = sandbox.disturb('GET /cdn/media/documents/:title.pdf', { status: 404 });
  await press(page, 'Download');
  await page.getByText(/error occurred/i).waitFor();
  mendFile();
  await press(page, 'Download');
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'View')]);
  expect(download.suggestedFilename()).toBe('recipe-card-to-print.pdf');

  overrides.set('12006', { launch_url: null });
  await press(page, 'Next');
  await getButton(page, 'Try again').waitFor();

  // Content at the client's own address gets no share in its origin.
  overrides.set('12006', { launch_url: `${sandbox.address}/pictures/people/1.svg` });
  await press(page, 'Try again');
  expect(await getContent(page).locator('svg').first().evaluate(snoop)).toEqual({ reached: 0, origin: 'null' });

  overrides.set('12006:1', { mobile_play_deeplink: 'otherapp://play/1' });
  await press(page, 'Next');
  await page.getByRole('dialog').getByRole('button').click();
  await seeCourse(page);

  const mendCertificate = sandbox.disturb('GET /certificates/courses/:id/:userId.pdf', { status: 403 });
  await openLink(client, 'mivora://course/15');
  await press(page, /^Certificate of attendance/);
  await getButton(page, 'Try again').waitFor();
  expect(await getButton(page, 'Share').isDisabled()).toBe(true);
  mendCertificate();
  await press(page, 'Try again');
  const [shared] = await Promise.all([page.waitForEvent('download'), press(page, 'Share')]);
  expect(shared.suggestedFilename()).toMatch(/^Certificate of attendance\.pdf$/i);
});

const finishLessons = (sandbox: Sandbox) => {
  for (const loId of ['16001', '16002', '16003']) setObjectStatus(getLearner(sandbox), loId, 'completed');
};

const openSignature = async () => {
  const client = await openHome({ prepare: finishLessons });
  await openObject(client, '16003');
  await press(client.page, 'Next');
  await see(client.page, 'Verify your Identity via Authenticator App');
  return client;
};

const enterCode = async (page: Page, code: string) => {
  await page.getByRole('textbox').fill(code);
  await page.getByRole('textbox').press('Enter');
};

test('a course is signed with a mailed code; a mail that failed is not called sent', LONG, async () => {
  const { page, sandbox } = await openSignature();
  await enterCode(page, '12345');
  await page.getByText('The required length is 6 characters').waitFor();
  await expectAccessible(page);

  const mend = sandbox.disturb('POST /manage/v1/2fa/emails', { status: 500 });
  await press(page, /Use email/i);
  await page.getByText(/error occurred/i).waitFor();
  mend();
  await press(page, /^Resend/);
  await getButton(page, /\(00:\d\d\)/).waitFor();
  // Coming back within the minute asks for no second mail.
  await press(page, /Use authenticator app/i);
  await press(page, /Use email/i);
  await enterCode(page, APP_CODE);
  await page.getByText('This one-time password is not valid').waitFor();
  expect(sandbox.received('POST /manage/v1/2fa/emails')).toHaveLength(2);

  // It serves once, and its answer is lost.
  const code = [...sandbox.data(signatureData).mailedCodes.values()].join('');
  sandbox.disturb('POST /course/v1/courses/:id/sign', { dropAnswer: true, status: 502, times: 1 });
  await enterCode(page, code);
  await page.getByText(/error occurred/i).waitFor();
  await enterCode(page, code);
  await seeCourse(page);
  expect(findObject(getLearner(sandbox), '16003').enrolment.item.status).toBe('completed');
});

test('the new recovery key shows even when the player was closed before it came', LONG, async () => {
  const { page, sandbox } = await openSignature();
  await press(page, /have a One Time Password/i);
  await enterCode(page, 'A'.repeat(16));
  await page.getByText(/recovery key is not valid/i).waitFor();

  let release: (() => void) | undefined;
  sandbox.disturb('POST /course/v1/courses/:id/sign', { until: new Promise<void>((done) => (release = done)) });
  await enterCode(page, FIRST_RECOVERY_KEY.toLowerCase());
  await page.getByRole('textbox').press('Enter');
  await press(page, 'Close');
  await seeCourse(page);
  release?.();
  const dialog = page.getByRole('dialog');
  await dialog.waitFor();
  await dialog.getByText([...sandbox.data(signatureData).recoveryKeys.values()].join('')).waitFor();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await press(page, /I saved the recovery key/i);
  await seeCourse(page);
  expect(sandbox.received('POST /course/v1/courses/:id/sign')).toHaveLength(2);
});
