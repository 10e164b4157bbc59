import { describe, expect, test, vi } from 'vitest';

import * as UploadApi from 'App/Api/UploadApi';
import { Files } from 'App/Platform/Files';
import { type DownloadOptions, toFraction } from 'App/Utils/Device/transfers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { issueAccessToken } from 'sandbox/account/data';
import type { Disturbance } from 'sandbox/disturbances';
import { media, mediaFiles, readMedia } from 'sandbox/media/library';
import { openSignedInStore } from 'sandbox/signedInStore';

import { logoutSuccess } from '../Session/actions';
import { type ActionOf, requestAction, storeAction } from './action';
import { platformTask } from './platformTask';
import { taskRow } from './taskRow';
import { download } from './transfer';

type Options = Pick<DownloadOptions, 'url' | 'maxBytes' | 'stallMs'> & { withToken?: boolean };

const uri = `${Files.documentsFolder}/downloads/file`;
const save = (options: Options, callbacks?: ActionCallbacks<string>) => requestAction('SAVE', options, callbacks);

const saveRow = taskRow({
  on: 'SAVE',
  cancelOn: 'STOP',
  run: platformTask<ActionOf<typeof save>>({
    run: ({ payload: { withToken, ...options } }, { accessToken }) =>
      download({
        ...options,
        uri,
        ...(withToken && { accessToken }),
        progressMs: 100,
        onProgress: (progress) => storeAction('PROGRESS', { fraction: toFraction(progress) }),
      }),
    failure: () => storeAction('FAILURE'),
    skipNetworkError: true,
  }),
});

const open = async () => {
  await Files.writeText(uri, 'older copy');
  const opened = await openSignedInStore([saveRow]);
  const getProgress = () =>
    opened.actions.flatMap(({ payload }) => ('fraction' in payload ? [Number(payload.fraction)] : []));
  return { ...opened, getProgress, url: media(opened.sandbox).video };
};

const expectNothingSpoilt = async () => {
  const parts = `${Files.cacheFolder}/transfers`;
  await vi.waitFor(async () => expect((await Files.exists(parts)) ? await Files.list(parts) : []).toEqual([]));
  expect(await Files.readText(uri)).toBe('older copy');
};

describe('a download', () => {
  test('replaces the older copy with the very bytes, reports its way, and may take longer than a stall', async () => {
    const { sandbox, ask, getProgress, url } = await open();
    const bytes = await readMedia(mediaFiles.video);
    sandbox.disturb('GET /media/*', { bytesPerSecond: bytes.length / 2 });
    const start = Date.now();
    expect(await ask<string>((callbacks) => save({ url, stallMs: 1500 }, callbacks))).toBe(uri);
    const saved = await fetch(await Files.getViewableUri(uri));
    expect(bytes.equals(new Uint8Array(await saved.arrayBuffer()))).toBe(true);

    const progress = getProgress();
    expect(progress.some((fraction) => fraction > 0 && fraction < 1)).toBe(true);
    expect(progress.length).toBeLessThanOrEqual((Date.now() - start) / 100 + 2);
    expect(sandbox.received('GET /media/*')[0]?.headers.authorization).toBeUndefined();
  });

  test.each<[string, Disturbance, Partial<Options>, number]>([
    ['is not there', { status: 404 }, {}, 404],
    ['gets no answer', { drop: true }, {}, -2],
    ['breaks off', { cutAfterBytes: 1000 }, {}, -2],
    ['stalls', { stallAfterBytes: 1000 }, { stallMs: 500 }, -2],
    ['announces more than there is room for', { stallAfterBytes: 0 }, { maxBytes: 1000 }, 413],
    ['is refused by a stranger who wants a sign-in', { status: 401 }, {}, 401],
  ])('that %s fails and leaves the older copy', async (_case, disturbance, options, code) => {
    const { sandbox, ask, url } = await open();
    sandbox.disturb('GET /media/*', disturbance);
    await expect(ask<string>((callbacks) => save({ url, ...options }, callbacks))).rejects.toMatchObject({ code });
    await expectNothingSpoilt();
  });

  test.each([storeAction('STOP'), logoutSuccess()])('ends on $type, and never arrives', async (ending) => {
    const { sandbox, store, dispatchUntil, url } = await open();
    const start = vi.spyOn(Files, 'download');
    sandbox.disturb('GET /media/*', { stallAfterBytes: 1000 });
    await dispatchUntil(save({ url }), 'PROGRESS');
    store.dispatch(ending);
    await expect(start.mock.results.at(-1)?.value.result).rejects.toThrow('cancelled');
    await expectNothingSpoilt();
    start.mockRestore();
  });

  test('from the platform renews a token that has run out', async () => {
    const { sandbox, ask } = await open();
    sandbox.expireAccessTokens();
    await ask<string>((callbacks) =>
      save({ url: `${sandbox.address}/manage/v1/user/session`, withToken: true }, callbacks),
    );
    expect(await Files.readText(uri)).toContain('mara.lindqvist');
  });

  test('from a presigned address needs its signature, which opens no other file', async () => {
    const { sandbox, person, ask } = await open();
    const session = { baseUrl: sandbox.address, accessToken: issueAccessToken(sandbox.data, person.id), userId: '' };
    const { url } = await UploadApi.getReadUrl(session, { collection: 'coursedocs', filename: mediaFiles.pdf });
    await ask<string>((callbacks) => save({ url }, callbacks));
    expect(await Files.readText(uri)).toMatch(/^%PDF/);

    const other = url.replace(mediaFiles.pdf, mediaFiles.audio);
    await expect(ask<string>((callbacks) => save({ url: other }, callbacks))).rejects.toMatchObject({ code: 403 });
  });
});
