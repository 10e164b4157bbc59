import type { FrameLocator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { downloadsData, getLedgerEntry } from 'sandbox/downloads/data';
import { getRecord } from 'sandbox/players/packages';

import { expectAccessible } from './browser/expectAccessible';
import { lessons } from './browser/lessons';
import { downloadCourse, goOffline, goOnline } from './browser/offlineSteps';
import type { Client, ClientOptions } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getLearner, getObjectStatus } from './browser/openObject';

const PATIENCE = { timeout: 30_000 };
const LONG = 240_000;

const press = (place: Page | FrameLocator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true }).click();
const see = (place: Page | FrameLocator, text: string) => place.getByText(text, { exact: true }).last().waitFor();
const seeTitle = (page: Page, name: string) => page.getByRole('heading', { name, exact: true, level: 1 }).waitFor();
const getLesson = (page: Page) => page.locator('iframe:visible').contentFrame().locator('#sco').contentFrame();

/** Downloads a course and opens it where neither the platform nor the second origin can be reached. */
const openOffline = async (courseId: string, title: string, options?: ClientOptions) => {
  const client = await openHome(options);
  const { page, sandbox } = client;
  await downloadCourse(client, courseId);
  await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.startsWith('packageServer')));
  await goOffline(client);
  sandbox.disturb('GET /package-server/*', { drop: true });
  await page.getByText(title).last().click();
  await page.getByRole('tab', { name: 'Content' }).first().press('Enter');
  return client;
};

const play = (page: Page, name: string) => page.getByRole('button', { name }).first().click();

const close = async (page: Page) => {
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('tab').first().waitFor();
};

const synchronise = async (client: Client, completedId: string) => {
  await client.page.getByRole('button', { name: 'Back' }).first().click();
  await goOnline(client);
  await expect.poll(() => getObjectStatus(client.sandbox, completedId), PATIENCE).toBe('completed');
  const { data, person } = getLearner(client.sandbox);
  return (loId: string) => ({
    ...getRecord(data, person.id, loId),
    status: getObjectStatus(client.sandbox, loId),
    ms: getLedgerEntry(data, person.id, loId).scormMs,
  });
};

const answer = async (lesson: FrameLocator, text: string) => {
  await press(lesson, 'Continue');
  await press(lesson, 'Continue');
  await press(lesson, text);
};

test(
  'packages of both versions play without a connection, each chapter in its own name, and the platform gets the results',
  async () => {
    const client = await openOffline('18', 'Service on the road');
    const { page } = client;
    const lesson = getLesson(page);

    await play(page, 'Dialling in on site');
    await seeTitle(page, 'Dose and yield');
    await press(page, 'Next');
    await seeTitle(page, 'Time and taste');
    await press(page, 'Next');
    await seeTitle(page, 'The morning routine');
    await answer(lesson, 'Two');
    await press(lesson, 'Finish');
    await see(page, 'Automatically saved');
    await close(page);

    // A failed test bars no other chapter, and one that is passed leads on to the next.
    await play(page, 'Dialling in on site');
    await answer(lesson, '36 g');
    await expectAccessible(page);
    await press(lesson, 'Finish');
    await seeTitle(page, 'Time and taste');
    await answer(lesson, 'Grind finer');
    await press(page, 'Previous');
    await see(lesson, 'You dose 18 g. What yield do you start with?');
    await close(page);

    await play(page, 'Showing how to tamp');
    await press(lesson, 'Continue');
    await close(page);
    await play(page, 'Showing how to tamp');
    await see(lesson, 'Press until it stops');
    await press(lesson, 'Continue');
    await press(lesson, 'A level surface');
    await press(lesson, 'Finish');
    await see(page, 'Automatically saved');
    await expectAccessible(page);
    await close(page);

    // However many lessons were played, one step back leaves the course.
    await page.goBack();
    await page.getByRole('tab').first().waitFor({ state: 'hidden' });
    await page.getByText('Service on the road').last().click();
    const getResult = await synchronise(client, '18006:1');
    expect(['18005:1', '18005:2', '18005:3', '18006:1'].map(getResult)).toMatchObject([
      { status: 'completed', 'cmi.core.score.raw': '100', 'cmi.suspend_data': 'tries=1' },
      { status: 'completed', 'cmi.core.lesson_status': 'passed' },
      { status: 'in_progress', 'cmi.core.lesson_status': 'failed' },
      { status: 'completed', 'cmi.score.scaled': '1', 'cmi.interactions.0.learner_response': 'A level surface' },
    ]);
    expect(getResult('18005:2').ms).toBeGreaterThan(0);
    expect(getResult('18005:3').ms).toBeGreaterThan(0);
  },
  LONG,
);

test(
  'exports of authoring tools play with all their liberties, and a thief gets nothing',
  async () => {
    const client = await openOffline('17', 'Lessons from other studios');
    const { page } = client;
    const lesson = getLesson(page);
    const slide = lesson.frameLocator('iframe').frameLocator('iframe');
    page.on('dialog', (dialog) => void dialog.accept());

    const startedAt = Date.now();
    await play(page, 'Steaming milk');
    await slide.getByRole('link', { name: 'Skip to the end' }).click();
    await see(slide, 'You are at second 20.');
    const [handbook] = await Promise.all([page.waitForEvent('download'), slide.getByText('handbook').click()]);
    expect(handbook.suggestedFilename()).toBe('Merkblatt für die Bar.pdf');
    await slide.locator('body').evaluate(() => localStorage.setItem('of the first package', 'its secret'));
    await close(page);
    await play(page, 'Steaming milk');
    await see(slide, 'Welcome back.');
    await press(slide, 'I stop at 60 degrees');
    await see(slide, 'That is right.');
    await close(page);
    const playedMs = Date.now() - startedAt;

    await play(page, 'Safety check');
    await lesson.getByText('attempts succeeded').waitFor(PATIENCE);
    await close(page);

    await play(page, 'Cupping');
    await press(lesson, 'Its acidity');
    // A link hears a package out as a close does.
    await openLink(client, 'mivora://course/17');
    await page.locator('iframe:visible').waitFor({ state: 'detached' });

    const getResult = await synchronise(client, '17002:1');
    const [steaming, cupping, thief] = ['17001:1', '17002:1', '17003:1'].map(getResult);
    expect(steaming).toMatchObject({
      'cmi.core.lesson_status': 'passed',
      'cmi.core.lesson_location': '20',
      'cmi.suspend_data': 'slide:seen;'.repeat(6000),
    });
    expect(steaming?.ms).toBeGreaterThan(0);
    expect(steaming?.ms).toBeLessThan(playedMs - 4000);
    expect(cupping).toMatchObject({
      'cmi.objectives.0.success_status': 'passed',
      'cmi.interactions.0.result': 'correct',
    });
    expect(cupping?.ms).toBeGreaterThanOrEqual(1000);
    expect(thief).toMatchObject({ status: 'completed', 'cmi.suspend_data': '{}' });
  },
  LONG,
);

test(
  'packages lead their frames, write pages, wait for files and open windows without a connection',
  async () => {
    const client = await openOffline('17', 'Lessons from other studios', { viewport: { width: 390, height: 1200 } });
    const { page } = client;
    const launcher = page.locator('iframe:visible').contentFrame();
    for (const [name, pass] of Object.entries(lessons)) {
      await play(page, name);
      await pass(getLesson(page), async (popup, open) => {
        const closeButton = launcher.getByRole('button', { name: 'Close' });
        if (await closeButton.isVisible()) await closeButton.click();
        await open();
        await expectAccessible(page);
        return launcher.frameLocator(`[name=${popup}]`);
      });
      await close(page);
    }
    const getResult = await synchronise(client, '17007:1');
    expect(['17004:1', '17005:1', '17006:1'].map((id) => getResult(id).status)).toEqual(Array(3).fill('completed'));
  },
  LONG,
);

test(
  'a launch address that leads out of its package opens nothing, and the learner can leave',
  async () => {
    const scorm_items = [{ sco_id: '1', launch_url: '../5017002/index.html' }];
    const { page } = await openOffline('17', 'Lessons from other studios', {
      prepare: ({ data }) =>
        data(downloadsData).overrides.set('17001', { metadata: { scorm_version: '1.2', scorm_items } }),
    });
    await page.setViewportSize({ width: 844, height: 390 });
    await play(page, 'Steaming milk');
    await see(page, 'Whoops, an error occurred. Please try again.');
    await close(page);
  },
  LONG,
);
