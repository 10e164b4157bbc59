import { PDFDocument } from 'pdf-lib';
import { afterAll, beforeAll, expect, test } from 'vitest';

import { cdnData, grantCdnAccess } from '../cdn/access';
import { startSandbox, type Sandbox } from '../server';
import { cdnMedia, getPdfAddress, getSlideAddresses, media } from './library';
import { makeCertificate } from './pdf';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const getStatus = async (address: string, headers = {}) => (await fetch(address, { method: 'HEAD', headers })).status;
const grant = () => new URLSearchParams(grantCdnAccess(sandbox.data)).toString();

test('every listed file is there, at the foreign origin only, and nothing beside them', async () => {
  const { pictures, slides, ...files } = media(sandbox);
  for (const address of [...Object.values(files), ...Object.values(pictures), ...slides])
    expect([address, await getStatus(address)]).toEqual([address, 200]);
  expect(await getStatus(files.video, { Range: 'bytes=100-' })).toBe(206);
  expect(await getStatus(`${sandbox.foreignAddress}/media/..%2F..%2FclientSettings.json`)).toBe(404);
});

test('the CDN wants a genuine signature that still holds, in the query or in cookies', async () => {
  const { video, hls } = cdnMedia(sandbox);
  const signed = grant();
  expect(await getStatus(video)).toBe(403);
  expect(await getStatus(`${video}?${signed}`)).toBe(200);
  expect(await getStatus(video, { Cookie: signed.replaceAll('&', '; ') })).toBe(200);
  expect(await getStatus(`${video}?${signed.replace('Policy=', 'Policy=9')}`)).toBe(403);

  const segment = /^\w.*/m.exec(await (await fetch(`${hls}?${signed}`)).text())?.[0] ?? '';
  expect(await getStatus(new URL(segment, hls).href)).toBe(200);

  sandbox.data(cdnData).seconds = -5;
  expect(await getStatus(`${video}?${grant()}`)).toBe(403);
});

test('documents and slides take any text', async () => {
  const title = 'Q&A: <b>50 % / 日本語';
  const answer = await fetch(getPdfAddress(sandbox, title, 'A long day. '.repeat(400)));
  const pdf = await PDFDocument.load(await answer.arrayBuffer());
  expect([pdf.getTitle(), pdf.getPageCount()]).toEqual([title, 2]);
  expect((await PDFDocument.load(await makeCertificate({ name: 'Zoë 田辺', title }))).getPageCount()).toBe(1);

  const slide = await (await fetch(getSlideAddresses(sandbox, title, 300)[299] ?? '')).text();
  expect(slide).toContain('300 / 300');
  expect(slide).not.toContain('<b>');
});
