import { beforeAll, expect, test } from 'vitest';

import { Files } from '../Files';
import { answerRequest } from './webAnswers';

const content = { folderUri: `${Files.documentsFolder}/own`, pages: { 'launcher.html': 'Launcher' } };

beforeAll(async () => {
  await Files.writeText(`${content.folderUri}/Cr%C3%A8me%20100%25.MP4`, '0123456789');
  await Files.writeText(`${content.folderUri}/help/index.html`, 'Help');
  await Files.writeText(`${Files.documentsFolder}/secret.txt`, 'Secret');
});

test.each([
  ['launcher.html', 'text/html', 'Launcher'],
  ['package/help/', 'text/html', 'Help'],
  ['package/Cr%C3%A8me%20100%.MP4', 'video/mp4', '0123456789'],
  ['package/..%2Fsecret.txt', undefined, undefined],
  ['package/help/../../secret.txt', undefined, undefined],
  ['constructor', undefined, undefined],
])('"%s" is answered as %s', async (path, type, text) => {
  const { status, headers, body } = await answerRequest(content, { path });
  expect([status, headers?.['Content-Type'], await body?.text()]).toEqual([text ? 200 : 404, type, text]);
});

test.each([
  ['bytes=2-4', 206, 'bytes 2-4/10', '234'],
  ['bytes=7-', 206, 'bytes 7-9/10', '789'],
  ['bytes=8-99', 206, 'bytes 8-9/10', '89'],
  ['bytes=-2', 206, 'bytes 8-9/10', '89'],
  ['bytes=10-', 416, 'bytes */10', undefined],
])('the range "%s" is answered with %i', async (range, ...expected) => {
  const { status, headers, body } = await answerRequest(content, { path: 'package/Cr%C3%A8me%20100%25.MP4', range });
  expect([status, headers?.['Content-Range'], await body?.text()]).toEqual(expected);
});

test.each([
  ['<!DOCTYPE html>', '<title>ü</title>'],
  ['\uFEFF<?xml version="1.0"?>\n<!-- a > b -->\n<!doctype html PUBLIC "x">', '<html>'],
  ['', '<!-- old --><frameset>'],
])('a frame’s page gets its script after %j, so that it is laid out as its author saw it', async (front, rest) => {
  await Files.writeText(`${content.folderUri}/page.htm`, front + rest);
  const { body } = await answerRequest(content, { path: 'package/page.htm', isNavigation: true });
  const text = Buffer.from((await body?.arrayBuffer()) ?? new ArrayBuffer(0)).toString();
  expect(text.split(/<script>[^]*<\/script>/)).toEqual([front, rest]);
});
