import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { checklistsData, decide, type Observation } from 'sandbox/checklists/data';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { getObjectStatus, openObject } from './browser/openObject';

const LONG = { timeout: 180_000 };
const PATIENCE = { timeout: 30_000 };
const IN_COURSE = '12022';
const LIST = 'GET /otj/v1/users/:id/assignments';
const FETCH = 'GET /otj/v1/assignments/:id';
const ANSWERS = 'POST /otj/v1/assignments/:id/answers';
const APPROVAL = 'POST /otj/v1/assignments/:id/approval';
const CLOSE = /^(Close|Back)$/;

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const press = (page: Page, name: string | RegExp) => getButton(page, name).click();
const getText = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const see = (page: Page, text: string | RegExp) => getText(page, text).first().waitFor();
const getQuestion = (page: Page, name: string) => page.getByRole('group', { name });
const getResponse = (page: Page, name: string) => getQuestion(page, name).getByRole('textbox', { name: 'Response' });

const getObservation = (sandbox: Sandbox, id: number) =>
  sandbox.data(checklistsData).observations.find((one) => one.id === id) as Observation;
const getAnswers = ({ answers }: Observation) => [...answers.values()].map(({ answer }) => answer);

const pickDate = async (page: Page, question: string, text: string) => {
  await getQuestion(page, question).getByRole('button').click();
  await page.getByTestId('datetimepicker').fill(text);
  await page.getByTestId('datetimepicker-confirm').click();
};

test("a course's checklist is filled in through a lost connection, sent back, and approved", LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const observation = getObservation(sandbox, 1);
  await openObject(client, IN_COURSE);
  await see(page, 'It will then be approved by');
  await expectAccessible(page);
  await press(page, 'Open the checklist');

  await pickDate(page, 'When did the shift begin?', '2026-03-02T07:30');
  await page.getByRole('checkbox', { name: 'Purged the wand' }).click();
  await pickDate(page, 'When was the water filter', '2026-02-09');
  await page.getByTestId('save-saved').waitFor();
  await press(page, 'Send Checklist');
  await expect.poll(() => getText(page, 'This field is required').count(), PATIENCE).toBe(5);
  const firstGap = page.getByRole('heading', { name: 'Did the shots run' });
  await expect.poll(async () => (await firstGap.boundingBox())?.y, PATIENCE).toBeLessThan(120);
  await expectAccessible(page);

  await page.getByRole('radio', { name: 'Nearly all' }).focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Space');
  await getQuestion(page, 'Which machine').getByText('Response').click();
  await getText(page, 'Lighthouse').click();
  await page.getByRole('radio', { name: 'Yes, I accept' }).click();
  await page.getByTestId('save-saved').waitFor();

  const reconnect = sandbox.disturb(ANSWERS, { drop: true });
  await getResponse(page, 'Which drink').fill('"b" <c> $&');
  await getResponse(page, 'Which drink').blur();
  await see(page, 'No internet connection');
  reconnect();
  await expect.poll(() => getAnswers(observation), PATIENCE).toContain('"b" <c> $&');

  await getResponse(page, 'What would you do').fill('Still in focus');
  await getButton(page, 'Send Checklist').dblclick();
  await see(page, 'sent to your manager Priya Raman');
  await see(page, "Waiting for Priya Raman's approval since");
  expect(observation.attempts).toHaveLength(1);
  expect(getAnswers(observation)).toEqual([
    '2026-03-02 07:30:00',
    [10_103],
    expect.stringMatching(/^2026-02-09 /),
    11_001,
    11_102,
    '"b" <c> $&',
    'Still in focus',
  ]);
  expect(await page.getByRole('textbox').count()).toBe(0);
  await press(page, CLOSE);
  await see(page, 'Sent for approval on');

  decide(sandbox.data, observation, 'rejected', 'Which grinder?');
  await press(page, 'View the checklist');
  await see(page, 'Which grinder?');
  await press(page, 'Send Checklist');
  await getButton(page, 'Approval History').waitFor();
  decide(sandbox.data, observation, 'approved', '');
  await press(page, CLOSE);
  await press(page, 'Previous');
  await see(page, 'Pull a double espresso');
  await press(page, 'Next');
  await see(page, 'Approved on');
  expect(getObjectStatus(sandbox, IN_COURSE)).toBe('completed');
});

test('the list pages and filters, its approver decides once, and leaving saves first', LONG, async () => {
  const { page, sandbox } = await openHome();
  const mend = sandbox.disturb(LIST, { status: 500 });
  await press(page, 'Menu');
  await press(page, 'My checklists');
  await page.getByRole('heading', { name: 'My Checklists' }).waitFor();
  await getButton(page, 'Try again').waitFor();
  expect(await getText(page, 'Well Done').count()).toBe(0);
  mend();
  await press(page, 'Try again');
  await see(page, '5 checklists');
  await expectAccessible(page);

  await press(page, /Freya Nilsen is waiting for your approval/);
  await press(page, 'Approval History');
  await see(page, 'Please say what stood out');
  await expectAccessible(page);
  await press(page, CLOSE);
  await expectAccessible(page);
  await press(page, /^Approve$/);
  await page.getByRole('textbox', { name: 'Notes' }).fill('Good to read');
  await expectAccessible(page);
  sandbox.disturb(APPROVAL, { status: 200, body: { data: { success: false } }, times: 1 });
  await press(page, /^Approve$/);
  await see(page, /error.* occurred/i);
  await getButton(page, /^Approve$/).dblclick();
  await see(page, 'You approved this observation checklist');
  expect(sandbox.received(APPROVAL).map(({ body }) => body)).toEqual(
    Array.from({ length: 2 }, () => ({ status: 'approved', comment: 'Good to read' })),
  );
  await press(page, CLOSE);

  // The text in focus is saved before the screen closes; if that fails, the learner is asked.
  await press(page, /Listening in on a support call/);
  const sentence = getResponse(page, 'One sentence');
  await sentence.fill('I can hear it too.');
  const repair = sandbox.disturb(ANSWERS, { status: 500 });
  await press(page, CLOSE);
  await see(page, 'Are you sure you want to leave');
  await press(page, /^Cancel$/);
  repair();
  await press(page, CLOSE);
  await see(page, '4 checklists');
  expect(getAnswers(getObservation(sandbox, 4))).toContain('I can hear it too.');

  await press(page, /Handing over a service van/);
  await page.getByRole('radio', { name: 'Yes' }).click();
  await see(page, 'not supported by the mobile app');
  await press(page, CLOSE);

  sandbox.disturb(FETCH, { status: 404, body: { message: ['This checklist has been withdrawn'] }, times: 1 });
  await press(page, /Is your workplace safe/);
  await see(page, 'This checklist has been withdrawn');
  await press(page, 'Got it');

  await press(page, 'Filters');
  await page.getByRole('checkbox', { name: /need my action/ }).click();
  await see(page, '15 checklists');
  await page.keyboard.press('Escape');
  const last = page.getByTestId('checklist-15');
  await expect
    .poll(async () => {
      await page.mouse.move(195, 500);
      await page.mouse.wheel(0, 800);
      return last.count();
    }, PATIENCE)
    .toBe(1);
  expect(sandbox.received(LIST).filter(({ query }) => query.get('page') !== '1')).toHaveLength(1);
});
