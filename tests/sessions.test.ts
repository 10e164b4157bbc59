import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { findCourse } from 'sandbox/courses/data';
import { findSession, getSessions } from 'sandbox/courseSessions/data';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const ENROL = 'POST /learn/v1/enrollments/:courseId/:userId';
const SWITCH = 'PUT /learn/v1/courses/switch_sessions';
const LEAVE = 'DELETE /learn/v1/enrollments/:courseId/:userId/session/:sessionId';
const ERROR = /error/i;

const getButton = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const press = (page: Page, name: string | RegExp) => getButton(page, name).click();
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).press('Enter');
const chooseDay = (page: Page, index: number) =>
  page.getByTestId('session_dates').filter({ visible: true }).getByRole('button').nth(index).click();

const openInNewTab = async (page: Page, button: string) => {
  const opened = page.context().waitForEvent('page');
  await press(page, button);
  return opened;
};

test('a learner finds a session, enrols, changes to another and leaves it', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const inNewYork = findSession(sandbox.data, findCourse(sandbox.data, 30), 303);
  inNewYork.description = `<p>See <a href="${sandbox.address}/learn/courses/30">the course</a>.</p>`;
  await openLink(client, 'mivora://course/30');
  await press(page, /^Enroll$/i);
  await see(page, 'Maximum Enrollment Quota Reached');
  await expectAccessible(page);
  await page.getByPlaceholder('Search session').fill('brooklyn');
  await getButton(page, 'Milan').waitFor({ state: 'hidden' });
  await press(page, 'New York showroom');
  await see(page, 'The basics');
  await expectAccessible(page);
  await page.getByRole('link', { name: 'the course' }).click();
  await see(page, 'Course Price');
  await press(page, 'Back');
  await see(page, 'The basics');
  await getButton(page, 'Enroll into this session').dblclick();
  await see(page, 'You have been enrolled successfully');
  expect(sandbox.received(ENROL).map(({ body }) => body)).toMatchObject([{ session_id: '303' }]);

  await press(page, 'Change Session');
  await see(page, 'You are changing this session');
  await press(page, 'Bengaluru');
  await see(page, /^Two days in a small group/);
  sandbox.disturb(SWITCH, { status: 500, times: 1 });
  await press(page, 'Switch to this session');
  await press(page, 'Got it');
  // Until the course is read again, its page shows the session before.
  const hurry = sandbox.disturb('GET /learn/v1/courses/:id', { delayMs: 1500 });
  await press(page, 'Switch to this session');
  await see(page, 'The session has been changed successfully');
  await page.getByRole('tab', { name: 'Session' }).waitFor();

  sandbox.disturb(LEAVE, { status: 500, times: 1 });
  await press(page, 'Unenroll from this session');
  hurry();
  await press(page, 'Yes, unenroll');
  await see(page, ERROR);
  await press(page, 'Unenroll from this session');
  await press(page, 'Yes, unenroll');
  await see(page, 'You have not selected a session yet');
  expect(new Set(sandbox.received(LEAVE).map(({ params }) => params.sessionId))).toEqual(new Set(['304']));
  await getButton(page, 'Choose session').waitFor();
  for (const session of getSessions(sandbox.data, findCourse(sandbox.data, 30))) session.closesAt = Date.now() - 1000;
  await openLink(client, 'mivora://course/30');
  await see(page, 'Rate This Content');
  await page.getByRole('tab', { name: 'Session' }).last().click();
  await see(page, 'No sessions available');

  // A session that a link has opened leads back to its course, and no further.
  await openLink(client, `${sandbox.address}/learn/courses/35/latte-art/sessions/351/hamburg`);
  await press(page, 'Add me to the Waiting List');
  // The course's own reminder may take the place of the news at once.
  await see(page, 'your enrollment needs to be approved');
  await page.getByRole('tab', { name: 'Session' }).waitFor();
});

test('a learner in a classroom session reads her evaluation and joins an event', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  sandbox.disturb('GET /learn/v1/courses/:id/sessions', { status: 500, times: 1 });
  await openLink(client, 'mivora://course/33');
  await see(page, /is starting in \d+ minutes/);
  await openTab(page, 'Session');
  await press(page, 'Try again');
  await see(page, 'Score 86/100');
  await see(page, 'taste before you adjust');
  // The session is full, but one of its seats is hers.
  expect(await page.getByText('Quota Reached').count()).toBe(0);
  await expectAccessible(page);
  await press(page, 'Score sheet.pdf');
  await page.getByRole('heading', { name: 'Score sheet.pdf' }).waitFor();
  await press(page, 'Close');

  sandbox.disturb('GET /configuration-service/webinarTools', { drop: true });
  sandbox.disturb('GET /course/v1/events/:id/join_webtool', { status: 403, times: 1 });
  await press(page, 'Join the webinar');
  await press(page, 'Open webinar');
  await see(page, 'We apologize for the inconvenience');
  // A browser refuses a window that comes long after the press; the next press opens it without asking anew.
  const JOIN = 'GET /course/v1/events/:id/join_webtool';
  await page.evaluate(() => {
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await press(page, 'Try again');
  await expect.poll(() => sandbox.received(JOIN).length).toBe(2);
  await see(page, 'We apologize for the inconvenience');
  const meeting = await openInNewTab(page, 'Try again');
  await see(meeting, 'Welcome to Zoom, Mara');
  expect([sandbox.received(JOIN).length, await meeting.evaluate(() => window.opener)]).toEqual([2, null]);
});

test('an event leads to its venue and its recording, and tells its time at home', async () => {
  const client = await openHome({ browser: { locale: 'en-GB' } });
  const { page, sandbox } = client;
  await openLink(client, 'mivora://course/33');
  await openTab(page, 'Session');
  const recordings = 'GET /course/v1/events/:id/watch_recording';
  const repair = sandbox.disturb(recordings, { status: 500 });
  await press(page, 'Dialling in');
  await press(page, 'Watch Webinar Recording');
  await see(page, ERROR);
  repair();
  await expectAccessible(page);
  await press(page, 'Sala Arabica');
  await see(page, '16 people');
  await press(page, 'Back');
  for (let visits = 0; visits < 2; visits += 1) {
    await press(page, 'Via dei Torrefattori');
    await see(page, 'Waze');
    await page.keyboard.press('Escape');
    await page.getByText('Waze').waitFor({ state: 'hidden' });
  }
  expect(sandbox.received('GET /configuration-service/geocode')).toHaveLength(1);
  await press(page, 'Watch Webinar Recording');
  await page.waitForFunction(() => document.querySelector('video')?.readyState);
  await page.locator('video').evaluate((video: HTMLVideoElement) => video.pause());
  await press(page, 'Close');
  await press(page, 'Back');

  await chooseDay(page, 2);
  await press(page, 'An evening in Brooklyn');
  await see(page, '19:00 - 21:00');
  await press(page, 'View my Time');
  await see(page, /0[01]:00 - 0[23]:00/);
  await press(page, 'Join the webinar');
  await see(page, 'Event not yet started');
});

test('a webinar can be joined from shortly before its start to its end', async () => {
  const client = await openHome();
  const { page } = client;
  const now = Date.now();
  await page.clock.install({ time: now - 3_600_000 });
  await openLink(client, 'mivora://course/34');
  await openTab(page, 'Session');
  await see(page, 'Your webinar starts in 1 hour');
  await expectAccessible(page);
  expect(await getButton(page, 'Join the webinar').count()).toBe(0);

  await page.clock.fastForward('01:00:00');
  await press(page, 'Join the webinar');
  await see(page, 'In order to attend this webinar');
  await expectAccessible(page);
  await see(await openInNewTab(page, 'Open Teams'), 'Welcome to Teams, Mara');
  await press(page, 'Close');

  await page.clock.fastForward('02:00:00');
  await getButton(page, 'Join the webinar').waitFor({ state: 'hidden' });
});

test('the classic design shows times and venue in the session itself', async () => {
  const client = await openHome({ platform: 'classic' });
  const { page } = client;
  await openLink(client, 'mivora://course/37');
  await openTab(page, 'Session');
  await see(page, 'You are enrolled in 2 different sessions');
  await press(page, 'Bengaluru');
  await see(page, /GMT \+05:30 \| [34] hours ahead of you/);
  await see(page, '48 Plantation Road');
  await expectAccessible(page);

  await press(page, 'Change Session');
  await press(page, 'New York showroom');
  await press(page, 'Switch to this session');
  await see(page, 'You are enrolled in 2 different sessions');
  await getButton(page, 'Bengaluru').waitFor({ state: 'hidden' });
  await getButton(page, 'New York').waitFor();
});
