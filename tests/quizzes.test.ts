import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Locator, Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';

import { getAttempts, getPaper, quizData } from 'sandbox/quizzes/data';
import type { Sandbox } from 'sandbox/server';
import { getSurveyAnswers } from 'sandbox/surveys/survey';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getLearner, getObjectStatus, openObject } from './browser/openObject';
import { setHidden } from './browser/setHidden';

const LONG = { timeout: 180_000 };
const PATIENCE = { timeout: 15_000 };
const TRACK = 'POST /learn/v1/lo/:id/track';

const press = (place: Page | Locator, name: string | RegExp) => place.getByRole('button', { name }).last().click();
const confirm = async (page: Page, name: string) => {
  await press(page.getByRole('dialog'), name);
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
};
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const choose = async (page: Page, question: string | RegExp, option: string) => {
  await page.getByRole('group', { name: question }).getByRole('button').click();
  await page.getByRole('option', { name: option }).click();
};
const pickFile = async (page: Page, name: string, bytes: Buffer) => {
  const folder = mkdtempSync(join(tmpdir(), 'answer-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  writeFileSync(join(folder, name), bytes);
  await press(page, 'Upload a file');
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Document', { exact: true }).click();
  await (await chooser).setFiles(join(folder, name));
};
const getSteps = (sandbox: Sandbox) =>
  sandbox.received(TRACK).map(({ body }) => (body as { track: { action: string } }).track.action);

test('a test of all eight kinds is answered, saved, resumed, graded and reviewed', LONG, async () => {
  const client = await openHome({ prepare: ({ data }) => (data(quizData).gradingMs = 0) });
  const { page, sandbox } = client;
  await openObject(client, '12020');
  await see(page, 'Pass mark');
  await expectAccessible(page);
  await press(page, 'Begin the test');

  // By keyboard.
  await page.getByRole('radio', { name: '9 grams' }).focus();
  for (const key of ['ArrowDown', 'Space', 'Tab', 'Tab', 'Space', 'ArrowDown', 'ArrowDown', 'Space', 'Tab', 'Tab'])
    await page.keyboard.press(key);
  await page.keyboard.type('Crema');
  await expectAccessible(page);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  await choose(page, /steaming milk/, 'At 62 °C');
  await choose(page, /Americano/, 'Hot water');
  await choose(page, /Macchiato/, 'A spoon of foam');
  await choose(page, /Flat white/, 'Thin, silky milk');
  await page.getByRole('img', { name: 'p = F / A' }).waitFor();
  const odd = '"b" <c> $& [answ 2]';
  for (const text of [odd, 'seconds']) {
    await page.getByRole('link', { name: 'Insert text here' }).first().press('Enter');
    const blank = page.getByRole('dialog').getByRole('textbox');
    await blank.fill(text);
    if (text === odd) await confirm(page, 'Confirm');
    else await blank.press('Enter');
    await blank.waitFor({ state: 'hidden' });
  }
  await press(page, 'Save for later');
  await confirm(page, 'Leave test');
  await press(page, 'Resume the test');
  await page.getByRole('link', { name: odd }).waitFor();
  await expectAccessible(page);
  await press(page, 'Next page');

  await page
    .getByRole('group', { name: /sends this cappuccino back/ })
    .getByRole('textbox')
    .fill('Was it x<y?');
  await pickFile(page, 'film.txt', Buffer.alloc(41 * 1024 * 1024));
  await see(page, 'Max. File Size 40 MB');
  await pickFile(page, 'sheet.txt', Buffer.from('Cocoa, plum'));
  await see(page, 'sheet.txt');
  await expect.poll(() => page.getByRole('button', { name: 'Submit' }).isEnabled(), PATIENCE).toBe(true);
  await expectAccessible(page);
  await press(page, 'Cancel');
  await press(page, 'Submit');

  // All is right but one blank, and the file was taken back.
  await see(page, /13\/16/);
  const answers = getAttempts(getLearner(sandbox), '12020').at(-1)?.answers;
  expect(answers?.get(1202007)).toEqual({ '[answ 1]': odd, '[answ 2]': 'seconds' });
  expect([answers?.get(1202008), answers?.get(1202009)]).toEqual([{ answer: 'Was it x<y?' }, undefined]);
  expect(getObjectStatus(sandbox, '12020')).toBe('completed');
  await expectAccessible(page);

  await press(page, 'Review answers');
  await page
    .getByTestId('answer_outcome-6')
    .getByText(/Partially correct/)
    .waitFor();
  await see(page, 'Weigh it every time');
  expect(await page.getByRole('radio', { name: '18 grams' }).isChecked()).toBe(true);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await press(page, 'Review answers');
  await press(page, 'Back to results');
  await see(page, 'Retake the test');

  await press(page, 'Review answers');
  await see(page, 'Weigh it every time');
  await openLink(client, 'mivora://course/13');
  await see(page, 'Your first repair, step by step');
});

test('a timed test marks what is missing, and ends by itself with what was answered', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openObject(client, '19001');
  await press(page, 'Begin the test');
  await see(page, 'Time limit: 2m 00s');
  await confirm(page, 'Proceed');
  await page.getByRole('radio', { name: '18 grams' }).click();
  await press(page, 'Next page');
  await see(page, 'The answer is required');
  await expectAccessible(page);
  await choose(page, /steaming milk/, 'At 62 °C');
  await press(page, 'Next page');
  await page.getByRole('link', { name: 'Insert text here' }).first().click();

  const setNow = (seconds: number) => page.clock.setSystemTime(Date.now() + seconds * 1000);
  await setNow(97);
  await see(page, 'Your time is expiring soon');
  await setNow(125);
  await see(page, 'Not passed');
  await see(page, /4\/8/);
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  expect(getSteps(sandbox)).toEqual(['start', 'next', 'next', 'submit', 'time_elapsed_submit']);
});

test(
  'a question’s time runs out in the background; a lost connection loses nothing; a refusal offers the way out',
  LONG,
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    Object.assign(getPaper(sandbox.data, { id: '19002', name: 'Quick fire' }).pages[0]?.[0] ?? {}, { seconds: 600 });
    await openObject(client, '19002');
    await press(page, 'Begin the test');
    await confirm(page, 'Proceed');
    await page.getByRole('timer').getByText(/^9m/).waitFor();
    await setHidden(page, true);
    await page.clock.setSystemTime(Date.now() + 700_000);
    await setHidden(page, false);
    await see(page, 'Page 2 of 3');
    expect(await page.getByRole('timer').or(page.getByTestId('quiz-page-previous')).count()).toBe(0);

    // The question keeps its answer while the notice of a lost connection lies over it.
    await page.getByRole('textbox').fill('crema');
    const reconnect = sandbox.disturb(TRACK, { drop: true });
    await press(page, 'Next page');
    await see(page, 'No internet connection');
    await page.getByRole('button', { name: 'Close' }).first().click();
    reconnect();
    expect(await page.getByRole('textbox').inputValue()).toBe('crema');

    // Neither the page nor where the attempt stands.
    sandbox.disturb(TRACK, { status: 403, body: { code: 1018 }, times: 2 });
    await press(page, 'Next page');
    await confirm(page, 'Leave test');
    await see(page, 'Begin the test');
    expect(getSteps(sandbox).at(-1)).toBe('time_enabled_force_exit');
  },
);

test.each([
  ['19001', 'You will be able to resume it later, but your answers will not be saved', 'Resume the test'],
  ['19002', 'You are leaving without saving changes', 'Begin the test'],
])('whoever leaves test %s is told "%s" and offered "%s"', LONG, async (id, warning, wayOn) => {
  const client = await openHome();
  const { page } = client;
  await openObject(client, id);
  await press(page, 'Begin the test');
  await confirm(page, 'Proceed');
  await press(page, 'Leave test');
  await see(page, warning);
  await confirm(page, 'Leave test');
  await page.getByRole('button', { name: wayOn }).waitFor();
});

/** Runs in the page: the elements that React draws again within two ticks, by the properties that it keeps on them. */
const findRedrawn = async () => {
  const key = Object.keys(document.querySelector('h1') ?? {}).find((name) => name.startsWith('__reactProps')) ?? '';
  const read = (element: Element): unknown => Reflect.get(element, key);
  const before = [...document.querySelectorAll('*')].map((element) => ({ element, properties: read(element) }));
  await new Promise((resolve) => setTimeout(resolve, 2200));
  const redrawn = before.filter(({ element, properties }) => read(element) !== properties);
  return [...new Set(redrawn.map(({ element }) => (element.closest('[role=timer]') ? 'clock' : element.outerHTML)))];
};

test('a tick beside fifty questions redraws only the clock', LONG, async () => {
  const client = await openHome();
  const { page } = client;
  await openObject(client, '19003');
  await press(page, 'Begin the test');
  await confirm(page, 'Proceed');
  await page.getByRole('timer').getByText(/^59m/).waitFor();
  expect(await page.getByRole('radiogroup').count()).toBe(50);
  await expect.poll(() => page.evaluate(findRedrawn), PATIENCE).toEqual(['clock']);
});

test('a survey checks its pages, remembers its answers and is submitted once', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const stored = getSurveyAnswers(getLearner(sandbox), '12023');
  const goOn = () => page.getByTestId('survey_button-next').click();
  // Without its questions it can't be completed by mistake.
  for (const launch_params of [{}, { pages: [] }])
    sandbox.disturb('GET /learn/v1/lo/:id/play', { body: { data: { launch_params } }, times: 1 });
  await openObject(client, '12023');
  await press(page, 'Try again');
  await expect.poll(() => sandbox.received('GET /learn/v1/lo/:id/play').length, PATIENCE).toBe(2);
  await press(page, 'Try again');
  await press(page, 'Start the survey');
  await goOn();
  await see(page, 'The answer is required');
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Perhaps' }).click();
  await page.getByRole('checkbox', { name: 'Trial & error' }).click();
  await press(page, 'Close');
  await expect.poll(() => stored, PATIENCE).toEqual({ 2: { id_answer: 22 }, 3: { id_answers: [33] } });

  await page.getByRole('tab').first().waitFor();
  await openObject(client, '12023');
  await press(page, 'Start the survey');
  expect(await page.getByRole('radio', { name: 'Perhaps' }).isChecked()).toBe(true);
  await goOn();
  await page.getByRole('radiogroup', { name: /pace/ }).getByText('Fully').click();
  await page
    .getByRole('radiogroup', { name: /next shift/ })
    .getByText('In part')
    .click();
  await goOn();
  await choose(page, /Where did you/, 'At home');
  await page.getByRole('textbox').pressSequentially('x<y more');
  await expect.poll(() => stored[4], PATIENCE).toEqual({ answers: { 41: 47, 42: 46 } });

  sandbox.disturb(TRACK, { status: 500, times: 1 });
  await press(page, 'Submit');
  await see(page, /try again/i);
  const sentBefore = sandbox.received(TRACK).length;
  await page.getByTestId('survey_button-submit').dblclick();
  await see(page, 'Survey completed');
  await expectAccessible(page);
  expect(stored).toMatchObject({ 2: { id_answer: 22 }, 5: { id_answer: 52 }, 6: { answer: 'x<y more' } });
  expect([getObjectStatus(sandbox, '12023'), sandbox.received(TRACK).length]).toEqual(['completed', sentBefore + 1]);
});

test('a double press on "Next" hands in no page that nobody has seen', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  // "Submit" comes where "Next" was.
  const pages = [1, 2].map((id_question) => [{ id_question, type: 'extended_text', title: 'What should we change?' }]);
  sandbox.disturb('GET /learn/v1/lo/:id/play', { body: { data: { launch_params: { pages } } } });
  await openObject(client, '12023');
  await press(page, 'Start the survey');
  await page.getByTestId('survey_button-next').dblclick();
  await page.waitForTimeout(600);
  expect(sandbox.received<object>(TRACK).filter(({ body }) => JSON.stringify(body).includes('submitted'))).toEqual([]);
  await page.getByTestId('survey_button-submit').click();
});

test('a survey whose beginning went unheard can be submitted', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openObject(client, '19006');
  const reconnect = sandbox.disturb(TRACK, { drop: true });
  await press(page, 'Start the survey');
  await see(page, 'Check your connection');
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('radio', { name: 'Perhaps' }).click();
  await press(page, 'Submit');
  await see(page, /try again/i);
  reconnect();
  await press(page, 'Submit');
  await see(page, 'Survey completed');
});
