import { expect, onTestFinished, test } from 'vitest';

import { BuildSettings } from 'App/Platform/BuildSettings';
import { openSignedInStore } from 'sandbox/signedInStore';

import { getBackgroundImage, getDimensions, getImage } from './actions';
import { contentWidgetsTaskRows } from './sagas';

test('both kinds of picture get an address that serves the file', async () => {
  const { sandbox, ask } = await openSignedInStore(contentWidgetsTaskRows);
  for (const getPicture of [getImage, getBackgroundImage]) {
    const url = await ask<string>((callbacks) => getPicture('pictures/beans.jpg', callbacks));
    expect((await fetch(url)).headers.get('content-type')).toBe('image/jpeg');
  }
  expect(Object.fromEntries(sandbox.received('GET /manage/v1/upload/presigned_url')[0]!.query)).toMatchObject({
    operation: 'read',
    mime: 'image/png',
    collection: 'uploads',
    keep_original_filename: 'true',
  });
});

test('each service tells the size of its own videos; one that refuses or is blocked costs only that size', async () => {
  const { sandbox, ask, actions } = await openSignedInStore(contentWidgetsTaskRows);
  const { VIDEO_SERVICES_URL } = BuildSettings;
  Object.assign(BuildSettings, { VIDEO_SERVICES_URL: `${sandbox.foreignAddress}/video-services` });
  onTestFinished(() => void Object.assign(BuildSettings, { VIDEO_SERVICES_URL }));
  const lookUp = (video: Parameters<typeof getDimensions>[0]) =>
    ask<object>((callbacks) => getDimensions(video, callbacks));

  const vimeo = { videoType: 'vimeo', idVideo: '76979871?h=8272103f6e' } as const;
  for (const video of [
    vimeo,
    { videoType: 'youtube', idVideo: 'a-b_c' },
    { videoType: 'wistia', idVideo: 'e4a2' },
  ] as const)
    expect(await lookUp(video)).toEqual({ width: 960, height: 540 });

  const endpoint = 'GET /video-services/vimeo/oembed.json';
  expect(sandbox.received(endpoint)[0]?.headers.authorization).toBeUndefined();
  for (const disturbance of [{ status: 401 }, { drop: true }, { status: 200, body: {} }]) {
    const end = sandbox.disturb(endpoint, disturbance);
    actions.length = 0;
    expect(await lookUp(vimeo)).toEqual({ width: 0, height: 0 });
    expect(actions).toHaveLength(1);
    end();
  }
});
