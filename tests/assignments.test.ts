import { randomBytes } from 'node:crypto';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';

import { assignmentsData } from 'sandbox/assignments/data';
import { playersData } from 'sandbox/players/data';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { getObjectStatus, openObject } from './browser/openObject';

const LONG = { timeout: 180_000 };
const PATIENCE = { timeout: 30_000 };
const ASSIGNMENT = '12021';
const TRACK = 'POST /learn/v1/lo/:id/track';
const STORAGE = 'PUT /storage/*';
const PREVIEW = 'GET /share/v1/link/meta';
const MB = 1024 * 1024;

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const press = (page: Page, name: string | RegExp) => getButton(page, name).click();
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const getField = (page: Page, name: string) => page.getByRole('textbox', { name });
const getSubmit = (page: Page) => page.getByTestId('submit-button');

const isSubmission = ({ body }: { body: unknown }) => JSON.stringify(body).includes('"submission"');

const pick = async (page: Page, button: string, name: string, buffer: Buffer) => {
  const folder = await mkdtemp(join(tmpdir(), 'assignment-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  await writeFile(join(folder, name), buffer);
  await press(page, button);
  const chooser = page.waitForEvent('filechooser');
  await press(page, /^Document$/);
  await (await chooser).setFiles(join(folder, name));
};

test('files are handed in, sent back and answered, through refusals and a lost connection', LONG, async () => {
  const client = await openHome({ prepare: ({ data }) => void (data(assignmentsData).evaluationSeconds = 0) });
  const { page, sandbox } = client;
  const { submissions } = sandbox.data(assignmentsData);
  await openObject(client, ASSIGNMENT);
  await see(page, 'Pull a double espresso');
  await expectAccessible(page);

  await pick(page, 'Submit my assignment', 'report (1).txt', Buffer.from('x'));
  // The message leaves the button in reach.
  await see(page, 'Unsupported special characters');
  await pick(page, 'Submit my assignment', 'too large.txt', Buffer.alloc(41 * MB));
  await see(page, 'Max. File Size 40 MB');
  expect(sandbox.received(STORAGE)).toHaveLength(0);

  // One file is stopped on its way and one is taken back; the third stays.
  await getField(page, 'Assignment Name').fill('Monday morning');
  const speedUp = sandbox.disturb(STORAGE, { bytesPerSecond: 2 * MB });
  await pick(page, 'Upload a file', 'stopped.txt', Buffer.alloc(40 * MB));
  const bar = page.locator('[role=progressbar][aria-valuenow]:visible');
  await expect.poll(async () => Number(await bar.getAttribute('aria-valuenow')), PATIENCE).toBeGreaterThan(0);
  expect(await getSubmit(page).isDisabled()).toBe(true);
  await press(page, 'Cancel, stopped.txt');
  speedUp();
  const notes = randomBytes(200_000);
  await pick(page, 'Upload a file', 'removed.txt', Buffer.from('Not this one'));
  await pick(page, 'Upload a file', 'notes.txt', notes);
  await see(page, 'notes.txt');
  await expect.poll(() => getSubmit(page).isEnabled(), PATIENCE).toBe(true);
  await press(page, 'Cancel, removed.txt');
  await expectAccessible(page);

  const reconnect = sandbox.disturb(TRACK, { drop: true });
  await getSubmit(page).click();
  await see(page, 'No internet connection');
  reconnect();
  await press(page, /^(Close|Back)$/);
  await getSubmit(page).dblclick();
  await press(page, /Monday morning/);
  expect(sandbox.received(TRACK).at(-1)?.body).toEqual({
    context: 'mivora',
    track: {
      type: 'submission',
      submission: {
        name: 'Monday morning',
        description: '',
        files: [{ filename: 'notes.txt', url: 'notes.txt' }],
        video_url: '',
        learner_reply: '',
      },
    },
  });

  await see(page, 'Total Score: 40/100');
  await expectAccessible(page);
  const download = page.waitForEvent('download');
  await press(page, /^File 1 notes.txt/);
  expect(notes.equals(await readFile(await (await download).path()))).toBe(true);

  await press(page, 'Write your reply here');
  await getField(page, 'Write your reply here').fill('  ');
  expect(await getButton(page, /^Submit$/).isDisabled()).toBe(true);
  await getField(page, 'Write your reply here').fill('Is 9 bar < right?');
  sandbox.disturb(TRACK, { status: 500, times: 1 });
  await page.keyboard.press('Enter');
  await see(page, /error.* occurred/i);
  await press(page, 'Is 9 bar < right?');
  await press(page, /^Submit$/);
  await expect.poll(() => submissions.map(({ reply }) => reply), PATIENCE).toEqual(['Is 9 bar < right?']);
  await getButton(page, 'Is 9 bar < right?').waitFor({ state: 'detached' });

  await press(page, /^File 1 Reading the crema/);
  await page.getByRole('heading', { name: 'Reading the crema.pdf' }).waitFor();
});

test('a link is handed in twice; its preview never replaces what was typed', LONG, async () => {
  const client = await openHome({ prepare: ({ data }) => void (data(assignmentsData).evaluationSeconds = 0) });
  const { page, sandbox } = client;
  await openObject(client, ASSIGNMENT);
  await press(page, 'Submit my assignment');
  await press(page, 'Add link');
  const link = getField(page, 'Link URL');
  const name = getField(page, 'Assignment Name');
  const description = getField(page, 'Description/comments');
  await link.fill('https://drive.google.com/file/d/1');
  await see(page, 'Invalid link');
  await expectAccessible(page);

  let answer!: () => void;
  sandbox.disturb(PREVIEW, { until: new Promise<void>((resolve) => (answer = resolve)), times: 1 });
  await link.fill('https://youtu.be/shot?t=1&list=2');
  await name.fill('My own name');
  answer();
  await expect.poll(() => description.inputValue(), PATIENCE).toMatch(/^18 grams in/);
  expect(sandbox.received(PREVIEW)[0]?.query.get('url')).toBe('https://youtu.be/shot?t=1&list=2');
  sandbox.disturb(PREVIEW, { status: 500, times: 1 });
  await link.fill('https://vimeo.com/12');
  await expect.poll(() => description.inputValue(), PATIENCE).toBe('');
  expect(await name.inputValue()).toBe('My own name');

  await press(page, /^(Close|Back)$/);
  await press(page, /^Cancel$/);
  sandbox.disturb('GET /learn/v1/lo/:id/play', { status: 500, times: 1 });
  await getSubmit(page).click();

  // It is in, so the player must not ask for it again because it can't read that.
  await press(page, 'Try again');
  expect(sandbox.received(TRACK).filter(isSubmission)).toHaveLength(1);
  await press(page, 'Re-submit assignment');
  await press(page, 'Add link');
  await link.fill('youtube.com/watch?v=second');
  await expect.poll(() => name.inputValue(), PATIENCE).toBe('Dose & yield: one espresso from the grinder to the');
  await getSubmit(page).click();
  await getButton(page, /Dose & yield.*passed/i).waitFor();
  expect(await getButton(page, /submit.* assignment/i).count()).toBe(0);
  expect(getObjectStatus(sandbox, ASSIGNMENT)).toBe('completed');

  // Sent back for good, by a platform that leaves out all it can.
  const submissions = [{ id: 7, name: 'Bare', status: 'failed' }];
  sandbox.data(playersData).overrides.set(ASSIGNMENT, { allow_resubmission: false, instructions: null, submissions });
  await press(page, 'Next');
  await press(page, 'Previous');
  await getButton(page, /Bare/).waitFor();
  expect(await getButton(page, /submit.* assignment/i).count()).toBe(0);
  await press(page, /Bare/);
  await see(page, 'You submitted the assignment');
});
