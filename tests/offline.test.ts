import type { FrameLocator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { findCourse } from 'sandbox/courses/data';
import { getObjects } from 'sandbox/courses/objects';
import { findObject } from 'sandbox/courses/progress';
import { badArchives } from 'sandbox/downloads/badArchives';
import { downloadsData, getLedgerEntry } from 'sandbox/downloads/data';
import { findBookmark } from 'sandbox/downloads/ledger';
import { makeGate } from 'sandbox/makeGate';
import { VIDEO_SECONDS } from 'sandbox/media/library';
import { getRecord } from 'sandbox/players/packages';

import { expectAccessible } from './browser/expectAccessible';
import { downloadCourse, goOffline, goOnline } from './browser/offlineSteps';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getLearner } from './browser/openObject';

const LONG = { timeout: 240_000 };
const PATIENCE = { timeout: 30_000 };
const PACKAGE = 'GET /cdn/downloads/:id.zip';
const TITLE = 'Service on the road';

const press = (place: Page | FrameLocator, name: string | RegExp) =>
  place.getByRole('button', { name }).first().click();
const getContent = (page: Page) => page.locator('iframe:visible').contentFrame();
const showContent = (page: Page) => page.getByRole('tab', { name: 'Content' }).first().press('Enter');

const isOf = (id: string) => (request: { params: Record<string, string> }) => request.params.id === id;

const openFromList = async (page: Page, title = TITLE) => {
  await page.getByText(title).last().click();
  await showContent(page);
};

const close = async (page: Page) => {
  await press(page, 'Close');
  await page.getByRole('tab').first().waitFor();
};

/** A browser needs a connection for the client's own files, which a phone has on board. The platform stays out of reach. */
const reloadOffline = async (page: Page, title = TITLE) => {
  await page.route('**/*', (route) =>
    ['xhr', 'fetch'].includes(route.request().resourceType()) ? route.abort() : route.continue(),
  );
  await page.context().setOffline(false);
  await page.reload();
  await page.getByText(title).last().waitFor();
  await page.context().setOffline(true);
  await page.unroute('**/*');
};

test(
  'a course is downloaded, played without a connection and across a reload, and the platform gets all of it',
  LONG,
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    const lesson = getContent(page).locator('#sco').contentFrame();
    const video = page.locator('video');
    const pass = async (answer: string) => {
      for (const name of ['Continue', 'Continue', answer]) await press(lesson, name);
    };

    await downloadCourse(client, '18');
    await page.getByText(`${TITLE} has been downloaded successfully`).first().waitFor();
    await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.startsWith('packageServer')));
    await goOffline(client);
    await page.locator('img[src^="blob:"]').first().waitFor();
    await expectAccessible(page);
    await openFromList(page);
    await expectAccessible(page);

    await press(page, 'What goes into the van');
    await getContent(page).getByText('Three numbers to know').waitFor();
    await close(page);

    await press(page, 'The machine you will meet');
    await page.getByRole('img', { name: 'Page 1', exact: true }).waitFor();
    await press(page, /^Page 3$/);
    await page.getByTestId('slides-3 of 12').waitFor();
    await close(page);

    await press(page, 'Checklist for the first visit');
    await press(page, /^download$/i);
    const [document] = await Promise.all([page.waitForEvent('download'), press(page, /^view$/i)]);
    expect(document.suggestedFilename()).toBe('Checklist for the first visit.pdf');
    await close(page);

    const beforeLesson = Date.now();
    await press(page, 'Showing how to tamp');
    await press(lesson, 'Continue');
    const inLesson = Date.now();
    await page.waitForTimeout(2000);
    const leastMs = Date.now() - inLesson;
    await close(page);
    let mostMs = Date.now() - beforeLesson;

    await reloadOffline(page);
    await openFromList(page);

    const resumedAt = Date.now();
    await press(page, 'Showing how to tamp');
    await lesson.getByText('Press until it stops').waitFor();
    for (const name of ['Continue', 'A level surface']) await press(lesson, name);
    await close(page);
    mostMs += Date.now() - resumedAt;

    await press(page, 'The machine you will meet');
    await page.getByTestId('slides-3 of 12').waitFor();
    await page.getByRole('button', { name: 'Page 12', exact: true }).dispatchEvent('click');
    await page.getByTestId('slides-12 of 12').waitFor();
    await close(page);

    await press(page, 'Before you set off');
    await expect
      .poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime), PATIENCE)
      .toBeGreaterThan(0);
    await video.evaluate((element: HTMLVideoElement) => void (element.playbackRate = 8));
    await page.getByTestId('video_play_again').waitFor(PATIENCE);
    await close(page);

    await press(page, 'Dialling in on site');
    for (const answer of ['36 g', 'Grind finer', 'One']) {
      await pass(answer);
      await press(lesson, 'Finish');
    }
    await page.getByText('Automatically saved').waitFor();
    await close(page);

    await press(page, 'Before you drive home');
    await getContent(page).getByText('Three numbers to know').waitFor();
    await close(page);

    const learner = getLearner(sandbox);
    const { enrolment } = findObject(learner, '18001');
    const getLedger = (loId: string) => getLedgerEntry(learner.data, learner.person.id, loId);
    expect(enrolment.item.status).toBe('subscribed');
    await press(page, 'Back');
    await goOnline(client);
    await expect.poll(() => enrolment.item.status, PATIENCE).toBe('completed');
    expect(['18001', '18003'].map((loId) => findBookmark(learner, loId))).toEqual([VIDEO_SECONDS, 11]);
    expect(getRecord(learner.data, learner.person.id, '18005:3')).toMatchObject({ 'cmi.core.score.raw': '100' });
    expect(getLedger('18006:1').scormMs).toBeGreaterThanOrEqual(leastMs);
    expect(getLedger('18006:1').scormMs).toBeLessThanOrEqual(mostMs);
    const played = ['18001', '18002', '18003', '18004', '18005:1', '18005:2', '18005:3', '18006:1', '18007'];
    const countSessions = () => played.map((loId) => getLedger(loId).sessions.size);
    await expect.poll(countSessions, PATIENCE).toEqual([1, 1, 2, 1, 1, 1, 1, 2, 1]);
  },
);

test('a course is downloaded and played in a Safari that writes files only in workers', LONG, async () => {
  const client = await openHome();
  const { page } = client;
  await page.addInitScript(() => {
    Reflect.deleteProperty(FileSystemFileHandle.prototype, 'createWritable');
    Reflect.deleteProperty(URL, 'canParse');
  });
  await page.reload();
  await downloadCourse(client, '18');
  await goOffline(client);
  await openFromList(page);
  await press(page, 'What goes into the van');
  await getContent(page).getByText('Three numbers to know').waitFor();
  await close(page);
  await press(page, 'Showing how to tamp');
  await press(getContent(page).locator('#sco').contentFrame(), 'Continue');
});

test('a download is stopped, a hostile one leaves the older copy, and the course is removed', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const dialog = page.getByRole('dialog');
  const askForCourse = async () => {
    await press(page, 'Options');
    await dialog.getByText('Download Course').click();
    await page.getByText('Preparing your download').last().waitFor();
    await press(page, 'Continue');
  };
  await downloadCourse(client, '18');

  sandbox.disturb(PACKAGE, { stallAfterBytes: 1000, when: isOf('18001') });
  sandbox.data(downloadsData).archives.set('18002', badArchives.upwards).set('18003', badArchives.damaged);
  for (const id of ['18004', '18007']) sandbox.disturb(PACKAGE, { status: 404, when: isOf(id) });
  sandbox.disturb(PACKAGE, { cutAfterBytes: 100, when: isOf('18004'), times: 1 });
  await openLink(client, 'mivora://course/18');
  await showContent(page);
  await askForCourse();
  await page.getByRole('tab', { name: 'Overview' }).press('Enter');
  await press(page, /^Download in progress/);
  await page.getByRole('tabpanel').getByRole('button', { name: 'Cancel' }).click();
  await expect.poll(() => page.getByRole('button', { name: 'Error!' }).count(), PATIENCE).toBe(4);
  await page.getByRole('alert').getByText(TITLE).waitFor();
  await expectAccessible(page);
  await press(page, 'Error!');
  await dialog.getByText('The server could not provide the file download URL').waitFor();
  await press(page, 'Got it');

  await press(page, 'Back');
  await goOffline(client);
  await openFromList(page);
  await press(page, 'What goes into the van');
  await getContent(page).getByText('Three numbers to know').waitFor();
  await close(page);
  await press(page, 'Back');

  await press(page, 'Options');
  await dialog.getByText('Remove from offline content').click();
  await press(page, /^Remove$/);
  await page.getByText(`${TITLE} has been removed from the Offline Content area`).first().waitFor();
  await page.getByText('Whoops, there is nothing here').waitFor();

  // The course is open before the platform has heard of the progress.
  const answer = makeGate();
  sandbox.disturb('POST /course/v1/courses/:id/los/track/batch', { until: answer.isOpen, times: 1 });
  await goOnline(client);
  await openLink(client, 'mivora://course/18');
  await showContent(page);
  await page.getByText('0/11 lessons completed').waitFor();
  answer.open();
  await page.getByText('1/11 lessons completed').waitFor(PATIENCE);
});

test('progress in a course whose records the browser keeps in several pieces outlives a reload', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const title = 'The service handbook';
  const pages = getObjects(findCourse(sandbox.data, 14))
    .filter(({ type }) => type === 'htmlpage')
    .slice(0, 27);
  for (const { id } of getObjects(findCourse(sandbox.data, 14)))
    if (!pages.some((object) => object.id === id)) sandbox.data(downloadsData).overrides.set(id, null);
  await downloadCourse(client, '14');
  await goOffline(client);
  await openFromList(page, title);
  await press(page, 'Boiler');
  await press(page, 'E100');
  await getContent(page).getByText('Three numbers to know').waitFor();
  await close(page);

  await reloadOffline(page, title);
  await goOnline(client);
  const batches = () =>
    sandbox.received<{ items: object[] }>('POST /course/v1/courses/:id/los/track/batch').map(({ body }) => body.items);
  await expect.poll(batches, PATIENCE).toMatchObject([[{ lo_id: pages[0]?.id }]]);
  await openLink(client, `${sandbox.address}/learn/courses/14/course/lessons/${pages.at(-1)?.id}`);
  await getContent(page).getByText('Three numbers to know').waitFor();
  expect(sandbox.received('GET /learn/v1/lo/:id/play')).toEqual([]);
});
