import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { makeGate } from 'sandbox/makeGate';
import { PlaylistId, playlistsData } from 'sandbox/playlists/data';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const ERROR = 'Whoops, an error occurred';
const PATIENCE = { timeout: 15_000 };

const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();
const chooseTab = (page: Page, name: string) => page.getByRole('tab', { name }).first().press('Enter');
const seeTitle = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 }).first().waitFor();

const getPlaylists = (sandbox: Sandbox) => sandbox.data(playlistsData).playlists;
const getEntries = (sandbox: Sandbox, playlistId: number) =>
  getPlaylists(sandbox)
    .find(({ id }) => id === playlistId)!
    .entries.map(({ kind, id }) => `${kind} ${id}`);

const openPlaylist = (client: Client, id: number) => openLink(client, `mivora://playlist/${id}`);

const chooseFromMenu = async (page: Page, entry: string) => {
  await button(page, 'Options').last().click();
  await button(page, entry).click();
};

const getCentre = async (target: Locator) => {
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

test('the owner walks through a playlist, edits it and deletes it', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openPlaylist(client, PlaylistId.FIRST_WEEK);
  await shown(page, '3 days ago').waitFor();
  await expectAccessible(page);
  await chooseTab(page, 'Content');
  await shown(page, '6 items').waitFor();

  // A colleague's playlist within it.
  await page.getByRole('button', { name: 'From bean to cup Playlist' }).click();
  await seeTitle(page, 'From bean to cup');
  await expect.poll(() => button(page, 'Options').count(), PATIENCE).toBe(0);
  await button(page, 'Back').last().click();
  await seeTitle(page, 'Your first week in Service & Repair');

  await chooseFromMenu(page, 'Edit');
  await page.getByTestId('playlist-title').fill('');
  await page.getByRole('radio', { name: 'Under Maintenance' }).click();
  await expectAccessible(page);
  await chooseTab(page, 'Content');
  // Course 12 stays when asset 12 goes.
  await button(page, 'Remove, The barista’s handbook').click();
  await shown(page, '5 items').waitFor();
  await page.getByTestId('playlist-title').waitFor({ state: 'detached' });
  await expectAccessible(page);

  await chooseTab(page, 'Channels');
  await shown(page, '2 Channels').waitFor();
  await button(page, 'Assign to Channels').click();
  await page.getByLabel('Search by name').fill('EE CR');
  await tick(page, 'Coffee craft');
  expect(await page.getByRole('checkbox').count()).toBe(1);
  await expectAccessible(page);
  await button(page, 'Assign').click();
  await shown(page, '3 Channels').waitFor();

  // Without a title, the dialog leads back to it.
  await button(page, 'Close').last().click();
  await button(page, 'Save changes').click();
  await shown(page, 'This field is required').waitFor();
  await page.getByTestId('playlist-title').fill('Week one');
  expect(sandbox.received('PUT /share/v1/playlists/:id')).toEqual([]);

  sandbox.disturb('DELETE /share/v1/publish/:id', { status: 500, times: 1 });
  await button(page, 'Save').click();
  await shown(page, ERROR).waitFor();
  await button(page, 'Save').click();
  await shown(page, 'edited successfully').waitFor();
  await seeTitle(page, 'Week one');
  await shown(page, 'NOT PUBLISHED').waitFor();
  // Channel 12 was not on offer.
  expect(getPlaylists(sandbox)[0]?.channelIds).toEqual([12, 1, 2]);
  expect(getEntries(sandbox, PlaylistId.FIRST_WEEK)).toEqual([
    'asset 25',
    'asset 3',
    'course 12',
    'asset 22',
    'playlist 205',
  ]);

  // A link waits until the changes are saved.
  await chooseFromMenu(page, 'Edit');
  await page.getByTestId('playlist-title').fill('My first week');
  await openLink(client, 'mivora://course/13');
  await button(page, 'Save changes').click();
  await seeTitle(page, 'Your first repair, step by step');
  expect(getPlaylists(sandbox)[0]?.title).toBe('My first week');

  await openPlaylist(client, PlaylistId.FIRST_WEEK);
  await seeTitle(page, 'My first week');
  await chooseFromMenu(page, 'Edit');
  await page.getByTestId('edit_playlist_button_delete').click();
  await page.getByTestId('modal-dialog-button-Delete').click();
  await shown(page, 'deleted successfully').waitFor();
  await button(page, 'Menu').waitFor();

  sandbox.disturb('GET /zeph/share/v1/playlist/:id', { status: 500, times: 1 });
  await openPlaylist(client, PlaylistId.BARISTA);
  await button(page, 'Try again').click();
  await shown(page, 'Shared by').waitFor();
  await button(page, 'Back').click();
  for (const [id, reason] of [
    [PlaylistId.FIRST_WEEK, 'nothing here'],
    [PlaylistId.CLOSED, 'Private playlist'],
  ] as const) {
    await openPlaylist(client, id);
    await shown(page, reason).waitFor();
    await button(page, 'Got it').click();
    await button(page, 'Menu').waitFor();
    await button(page, 'Got it').waitFor({ state: 'detached' });
  }
});

test('a playlist of 200 is reordered by mouse, by touch, by keys and from a menu', async () => {
  const client = await openHome({ browser: { hasTouch: true } });
  const { page, sandbox } = client;
  const before = getEntries(sandbox, PlaylistId.LONG);
  await openPlaylist(client, PlaylistId.LONG);
  await chooseFromMenu(page, 'Edit');
  await page.getByTestId('playlist-title').waitFor();
  await chooseTab(page, 'Content');
  await expect.poll(() => page.getByTestId(/^content-.*_right_icon$/).count(), PATIENCE).toBe(200);

  const handle = (name: string) => page.getByRole('slider', { name });
  const place = (number: number) => page.locator(`[role=slider][aria-valuenow="${number}"]`);
  const seeAt = (name: string, number: number) => handle(name).and(place(number)).waitFor();
  const device = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints });
  /** The list measures itself as a drag begins, and follows only the moves after that. */
  const travel = async (from: { x: number; y: number }, toY: number, move: (y: number) => Promise<unknown>) => {
    for (let step = 1; step <= 12; step += 1) {
      await move(from.y + ((toY - from.y) * step) / 12);
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
  };

  const [third, first] = [await getCentre(place(3)), await getCentre(place(1))];
  await page.mouse.down();
  await travel(first, third.y + 10, (y) => page.mouse.move(first.x, y));
  await page.mouse.up();
  await seeAt('Your first one-to-one', 3);

  const fifth = await getCentre(place(5));
  await touch('touchStart', fifth);
  await travel(fifth, first.y - 10, (y) => touch('touchMove', { x: fifth.x, y }));
  await touch('touchEnd');
  await seeAt('Handing over between shifts', 1);

  // A held row is lifted too, and drops where it was when it is let go.
  const heldRow = page.getByTestId('content-Meet the Ebb');
  const held = await getCentre(heldRow);
  const { width } = (await heldRow.boundingBox())!;
  const isLifted = async () => (await heldRow.boundingBox())!.width < width;
  await touch('touchStart', held);
  await expect.poll(isLifted, PATIENCE).toBe(true);
  await touch('touchEnd');
  await expect.poll(isLifted, PATIENCE).toBe(false);
  await touch('touchStart', held);
  await expect.poll(isLifted, PATIENCE).toBe(true);
  await travel(held, held.y + 100, (y) => touch('touchMove', { x: held.x, y }));
  await touch('touchEnd');
  await seeAt('Meet the Ebb', 7);
  await handle('Meet the Ebb').press('ArrowUp');

  await handle('Feedback in three sentences').press('End');
  await seeAt('Feedback in three sentences', 200);
  await page.keyboard.press('ArrowUp');
  await seeAt('Feedback in three sentences', 199);

  await page.getByTestId('content-Meetings that end on time').click();
  await button(page, '3 of 200').click();
  await seeAt('Meetings that end on time', 3);
  await button(page, '3 of 200').waitFor({ state: 'detached' });

  // The list follows the keys; held at the edge, a row travels on to the very end.
  const { height } = page.viewportSize()!;
  const getTop = async (number: number) => (await place(number).boundingBox())!.y;
  await place(2).press('End');
  await expect.poll(() => getTop(200), PATIENCE).toBeLessThan(height);
  await page.keyboard.press('PageUp');
  await seeAt('What I wish I had known', 190);
  await page.keyboard.press('PageUp');
  await seeAt('What I wish I had known', 180);
  const start = await getCentre(place(180));
  await page.mouse.down();
  await travel(start, height - 1, (y) => page.mouse.move(start.x, y));
  await expect.poll(() => getTop(200), { timeout: 60_000 }).toBeLessThan(height - 150);
  await page.mouse.up();
  await seeAt('What I wish I had known', 200);

  await button(page, 'Save').click();
  await shown(page, 'edited successfully').waitFor();
  expect(getEntries(sandbox, PlaylistId.LONG)).toEqual([
    'asset 41',
    'asset 40',
    'asset 37',
    ...before.slice(5, -1),
    'asset 38',
    before.at(-1),
    'asset 39',
  ]);
}, 180_000);

test('a card is added to playlists, and begins a new one', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const offer = async (entry: string) => {
    await page
      .getByRole('button', { name: /^Options, / })
      .first()
      .click();
    await button(page, 'Add to playlist').click();
    await button(page, entry).click();
  };
  const fillIn = async (title: string) => {
    await offer('Create new playlist');
    await page.getByTestId('playlist-title').fill(title);
    await page.getByTestId('playlist-description').fill('For the new colleagues');
  };
  await openLink(client, 'mivora://pages/103');

  sandbox.disturb('GET /share/v1/playlists', { status: 500, times: 1 });
  await offer('Select playlist');
  await button(page, 'Try again').click();
  await tick(page, 'Difficult calls');
  await tick(page, 'For the train');
  await expectAccessible(page);
  // The ticks go with the screen, so the client itself tries again.
  sandbox.disturb('PUT /share/v1/assets/:id/playlists', { dropAnswer: true, times: 1 });
  await button(page, 'Add').click();
  await shown(page, 'added to the playlists successfully').waitFor();
  expect(getEntries(sandbox, PlaylistId.DRAFT)).toEqual(['asset 21', expect.stringMatching(/^course/)]);

  // The channels of a creation that failed are ticked again, but stay out of a private playlist.
  const mendChannels = sandbox.disturb('GET /manage/v1/channels', { status: 500 });
  sandbox.disturb('POST /share/v1/playlists', { status: 500, times: 1 });
  await fillIn('Mine alone');
  await expectAccessible(page);
  await button(page, 'Next').click();
  await button(page, 'Try again').waitFor();
  mendChannels();
  await button(page, 'Try again').click();
  await tick(page, 'Coffee craft');
  await button(page, 'Create').click();
  await shown(page, ERROR).waitFor();
  await button(page, 'Back').last().click();
  await page.getByRole('radio', { name: 'Only me' }).click();
  await button(page, 'Create').click();
  await shown(page, 'visible to you only').waitFor();
  expect(getPlaylists(sandbox).at(-1)).toMatchObject({ title: 'Mine alone', isPrivate: true, channelIds: [] });
  await button(page, 'Back').last().click();

  await fillIn('For everybody');
  await button(page, 'Next').click();
  await tick(page, 'Coffee craft');
  await button(page, 'Create').click();
  await seeTitle(page, 'For everybody');
  expect(getPlaylists(sandbox).at(-1)).toMatchObject({ isPrivate: false, channelIds: [2] });
  await button(page, 'Back').last().click();
  await shown(page, 'created successfully').waitFor({ state: 'hidden' });

  // An answer that comes after the form was closed is told, and moves nothing.
  const answer = makeGate();
  sandbox.disturb('POST /share/v1/playlists', { until: answer.isOpen });
  await fillIn('Too late');
  await page.getByRole('radio', { name: 'Only me' }).click();
  await button(page, 'Create').click();
  await button(page, 'Close').last().click();
  await openPlaylist(client, PlaylistId.BARISTA);
  await seeTitle(page, 'From bean to cup');
  answer.open();
  await shown(page, 'created successfully').waitFor();
  await seeTitle(page, 'From bean to cup');
  expect(await page.getByRole('heading', { name: 'Too late' }).count()).toBe(0);
});
