import { describe, expect, test, vi } from 'vitest';

import { getRecipients } from 'App/Api/ContributeApi';
import { Screen } from 'App/Navigation/Screens';
import { Files } from 'App/Platform/Files';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { accountData } from 'sandbox/account/data';
import { assetsData } from 'sandbox/assets/data';
import { contributionsData } from 'sandbox/contributions/routes';
import { makeGate } from 'sandbox/makeGate';
import type { Endpoint } from 'sandbox/routing';
import { openSignedInStore } from 'sandbox/signedInStore';

import { platformLoad } from '../core/platformCall';
import { logoutSuccess } from '../Session/actions';
import * as Actions from './actions';
import { contributeTaskRows } from './sagas';
import { ContributeReducerSelectors as Selectors } from './selectors';

const PATIENCE = { timeout: 10_000 };
const [PUT, CREATE] = ['PUT /storage/*', 'POST /share/v1/video'] as const;
const key = 'card';
const details = { title: 'Milk &amp; foam', description: 'At the bar', isPrivate: false };
const filePath = `${Files.documentsFolder}/picked`;

const addFile = (callbacks: ActionCallbacks<string>, mimeType = 'video/mp4') =>
  Actions.addNewContributeMedia({
    key,
    contributeRequest: { ...details, filePath, fileName: 'a&b #1.mp4', mimeType, source: 'gallery' },
    callbacks,
  });
const addLink = (url: string, callbacks: ActionCallbacks<string>) =>
  Actions.addNewContributeLink({ key, contributeRequest: { ...details, url, thumbnailUrl: '' }, callbacks });

const open = async () => {
  await Files.writeText(filePath, 'the bytes');
  const opened = await openSignedInStore(contributeTaskRows);
  const { sandbox, store } = opened;
  return {
    ...opened,
    getSlice: () => Selectors.getSlice(store.getState()),
    getNewAssets: () => sandbox.data(assetsData).assets.filter(({ readyAt }) => readyAt),
    /** Keeps the next request to an endpoint waiting: `arrived` says that it is there, `release` lets it on. */
    hold(endpoint: Endpoint) {
      const [arrival, gate] = [makeGate(), makeGate()];
      sandbox.disturb(endpoint, { times: 1, until: gate.isOpen, when: () => (arrival.open(), true) });
      return { arrived: arrival.isOpen, release: gate.open };
    },
  };
};

describe('a contribution', { timeout: 30_000 }, () => {
  test.each([
    ['https://youtu.be/abc', 'videolink'],
    ['https://vellum.varnex.example/v/1', 'videolink'],
    ['https://vimeo.com/about', 'link'],
  ])('of %s goes to "%s" and is listed as converting', async (url, path) => {
    const { ask, sandbox, getSlice, dispatchUntil } = await open();
    const id = await ask<string>((callbacks) => addLink(url, callbacks));
    expect(sandbox.received(`POST /share/v1/${path}`)[0]?.body).toMatchObject({ url, title: 'Milk & foam' });
    expect(getSlice()).toMatchObject({ uploadingAssets: [], assetsInConverting: [{ id, typeLabel: 'Link' }] });

    await dispatchUntil(Actions.getAssetsInConverting(), Actions.FETCH_ASSETS_IN_CONVERTING_SUCCESS);
    expect(getSlice().assetsInConverting).toMatchObject([{ id, title: 'Milk & foam' }]);

    await ask((callbacks) => Actions.removeContribution({ id }, callbacks));
    expect(getSlice().assetsInConverting).toEqual([]);
  });

  test.each([
    ['image/jpeg', 'Image'],
    ['video/mp4', 'Video'],
  ])('of %s is uploaded once and without the token, though that runs out meanwhile', async (mimeType, typeLabel) => {
    const { ask, sandbox, hold, getSlice, getNewAssets } = await open();
    const put = hold(PUT);
    const created = ask<string>((callbacks) => addFile(callbacks, mimeType));
    await put.arrived;
    sandbox.data(accountData).accessTokens.clear();
    put.release();

    const id = await created;
    expect(sandbox.received(PUT).map(({ headers }) => headers.authorization)).toEqual([undefined]);
    expect(getNewAssets()).toMatchObject([{ title: details.title, fileName: 'a&b #1.mp4' }]);
    expect(getSlice()).toMatchObject({ uploadingAssets: [], assetsInConverting: [{ id, typeLabel }] });
  });

  test.each([
    ['the address', 'GET /manage/v1/upload/presigned_url', []],
    ['the creation', CREATE, [{ error: true, progress: 1 }]],
  ] as const)('fails with %s, and the next attempt takes its place', async (_, endpoint, cards) => {
    const { ask, sandbox, getSlice, getNewAssets } = await open();
    sandbox.disturb(endpoint, { status: 403, times: 1 });
    await expect(ask(addFile)).rejects.toMatchObject({ code: 403 });
    expect(getSlice()).toMatchObject({ uploadingAssets: cards });

    await ask(addFile);
    expect(getSlice().uploadingAssets).toEqual([]);
    expect(getNewAssets()).toHaveLength(1);
  });

  test.each([
    ['link', { drop: true }, 8000],
    ['file', { dropAnswer: true, status: 502 }, 8000],
    ['link', { dropAnswer: true }, 0],
  ])('of a %s is made once more after %o, when it takes %i ms to convert', async (kind, loss, conversionMs) => {
    const { ask, sandbox, getNewAssets } = await open();
    sandbox.data(contributionsData).conversionMs = conversionMs;
    const add = (callbacks: ActionCallbacks<string>) =>
      kind === 'file' ? addFile(callbacks) : addLink('https://vimeo.com/about', callbacks);
    const endpoint = kind === 'file' ? CREATE : 'POST /share/v1/link';
    const older = await ask<string>(add);
    getNewAssets()[0]!.createdAt -= 3_600_000;
    sandbox.disturb(endpoint, { ...loss, times: 1 });
    await expect(ask(add)).rejects.toBeDefined();
    const id = await ask<string>(add);
    expect(getNewAssets().map((asset) => String(asset.id))).toEqual([older, id]);
  });

  test('that was stopped before its task began does not begin', async () => {
    const { store, dispatchUntil, sandbox, getSlice } = await open();
    store.dispatch(Actions.stopContributeUpload(key));
    await dispatchUntil(addFile({}), Actions.ADD_NEW_CONTRIBUTE_MEDIA_FAILURE);
    expect(getSlice()).toMatchObject({ stoppedAssets: [] });
    expect(sandbox.received('GET /manage/v1/upload/presigned_url')).toEqual([]);
  });

  test('that the storage refuses creates nothing, and leaves no card that could not be removed', async () => {
    const { ask, sandbox, getSlice } = await open();
    sandbox.disturb(PUT, { status: 403 });
    await expect(ask(addFile)).rejects.toMatchObject({ code: 403 });
    await expect.poll(() => getSlice().uploadingAssets.filter(({ progress }) => progress === 0)).toEqual([]);
    expect(sandbox.received(CREATE)).toEqual([]);
  });

  test.each([
    ['a stop before the upload', 'GET /manage/v1/upload/presigned_url', Actions.stopContributeUpload(key), 0],
    ['a stop during the upload', PUT, Actions.stopContributeUpload(key), 0],
    ['a logout during the upload', PUT, logoutSuccess(), 0],
    ['a stop during the creation', CREATE, Actions.stopContributeUpload(key), 1],
  ] as const)('leaves nothing behind after %s', async (_, endpoint, ending, creations) => {
    const { store, sandbox, hold, getSlice, getNewAssets } = await open();
    const [heard, onEnd] = [vi.fn(), vi.fn()];
    const request = hold(endpoint);
    store.dispatch({ ...addFile({ onSuccess: heard, onError: heard }), onEnd });
    await request.arrived;
    store.dispatch(ending);
    expect(getSlice()).toMatchObject({ uploadingAssets: [] });

    request.release();
    await vi.waitFor(() => expect(onEnd).toHaveBeenCalled(), PATIENCE);
    expect(sandbox.received(CREATE)).toHaveLength(creations);
    expect(getNewAssets()).toEqual([]);
    expect(getSlice().assetsInConverting).toEqual([]);
    expect(heard).not.toHaveBeenCalled();
  });
});

test('an older search for recipients does not replace a newer one', async () => {
  const { ask, store, hold } = await open();
  const search = platformLoad(getRecipients);
  const older = hold('GET /share/v1/assets/:id/invitations/suggestions');
  const [heard, onEnd] = [vi.fn(), vi.fn()];
  store.dispatch({ ...search({ assetId: '1', searchText: 'a' }, { onSuccess: heard }), onEnd });
  await older.arrived;
  const found = await ask<object>((callbacks) => search({ assetId: '1', searchText: 'kwame' }, callbacks));
  older.release();
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(found).toMatchObject({ people: [{ firstName: 'Kwame' }] });
  expect(heard).not.toHaveBeenCalled();
});

test.each([
  [Screen.CONTRIBUTE_LINK_NEW, {}, true, Screen.CONTRIBUTE_SKILL_SELECTION, undefined],
  [Screen.CONTRIBUTE_MEDIA_NEW, { isPrivate: true }, true, Screen.CONTRIBUTE_SKILL_SELECTION, undefined],
  [Screen.CONTRIBUTE_MEDIA_NEW, {}, false, Screen.CHOICE_PEOPLE_AND_CHANNEL, undefined],
  [Screen.CONTRIBUTE_SKILL_SELECTION, {}, true, Screen.CHOICE_PEOPLE_AND_CHANNEL, undefined],
  [Screen.CONTRIBUTE_SKILL_SELECTION, { isPrivate: true }, true, 'reset', 'saved'],
  [Screen.CHOICE_PEOPLE_AND_CHANNEL, {}, false, 'reset', 'shared'],
  [Screen.CHOICE_PEOPLE_AND_CHANNEL, { isKestrune: true }, false, 'top', 'shared'],
])('%s with %j and skills %s leads to %s', async (sourceScreen, asset, hasSkillStep, next, word) => {
  const { store } = await open();
  const skills = vi.spyOn(Selectors, 'hasSkillStep').mockReturnValue(hasSkillStep);
  const [go, snackbarCallback] = [vi.fn(), vi.fn()];
  const navigation = { navigate: go, reset: () => go('reset'), popToTop: () => go('top') };
  store.dispatch(
    Actions.navigateForward({
      asset: { type: 'link', id: '1', isPrivate: false, ...asset },
      sourceScreen,
      navigation,
      snackbarCallback,
    }),
  );
  skills.mockRestore();
  expect(go.mock.calls.map(([where]) => where)).toEqual([next]);
  expect(snackbarCallback.mock.calls).toEqual(word ? [[`Your content has been ${word} successfully`]] : []);
});
