import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import parseRange from 'range-parser';

import { Refusal, Reply } from './answers';

/** How a bad connection carries a body. */
export interface Pace {
  /** For the request's body as for the answer's. */
  bytesPerSecond?: number;
  /** Send so much of the answer, then nothing more, and keep the connection. */
  stallAfterBytes?: number;
  /** Send so much of the answer, then close the connection. */
  cutAfterBytes?: number;
}

const STEPS_PER_SECOND = 20;

export const readBytes = async (request: IncomingMessage, { bytesPerSecond }: Pace): Promise<Buffer> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) {
    chunks.push(chunk);
    if (bytesPerSecond) await wait((chunk.length / bytesPerSecond) * 1000);
  }
  return Buffer.concat(chunks);
};

const parseForm = async (bytes: Buffer, contentType: string) => {
  const answer = new Response(new Uint8Array(bytes), { headers: { 'Content-Type': contentType } });
  // React Native's type of a form hides that Node's can be read.
  const entries = (await answer.formData()) as unknown as Iterable<[string, unknown]>;
  const fields = new Map<string, unknown>();
  for (const [name, value] of entries) fields.set(name, fields.has(name) ? [fields.get(name), value].flat() : value);
  return Object.fromEntries(fields);
};

export const parseBody = async (bytes: Buffer, contentType = ''): Promise<unknown> => {
  if (!bytes.length) return {};
  try {
    if (contentType.includes('json')) return JSON.parse(bytes.toString());
    return /x-www-form-urlencoded|form-data/.test(contentType) ? await parseForm(bytes, contentType) : {};
  } catch {
    throw new Refusal(400, `The body is no ${contentType}`);
  }
};

/** The part of a file that was asked for. Players seek this way; several ranges at once get the whole file. */
export const toRange = (reply: Reply, header = ''): Reply => {
  const { body, contentType, status } = reply;
  if (typeof body === 'string' || status !== 200) return reply;
  const headers = { ...reply.headers, 'Accept-Ranges': 'bytes' };
  const ranges = parseRange(body.length, header, { combine: true });
  if (ranges === -1) return new Reply('', contentType, 416, { 'Content-Range': `bytes */${body.length}` });
  const range = ranges !== -2 && ranges.type === 'bytes' && ranges.length === 1 ? ranges[0] : undefined;
  if (!range) return new Reply(body, contentType, 200, headers);
  return new Reply(body.subarray(range.start, range.end + 1), contentType, 206, {
    ...headers,
    'Content-Range': `bytes ${range.start}-${range.end}/${body.length}`,
  });
};

export const send = async (response: ServerResponse, reply: Reply, pace: Pace): Promise<void> => {
  const { bytesPerSecond, stallAfterBytes, cutAfterBytes } = pace;
  const body = typeof reply.body === 'string' ? Buffer.from(reply.body) : reply.body;
  response.writeHead(reply.status, {
    'Content-Type': reply.contentType,
    'Content-Length': body.length,
    ...reply.headers,
  });
  const part = body.subarray(0, stallAfterBytes ?? cutAfterBytes);
  const step = bytesPerSecond ? Math.ceil(bytesPerSecond / STEPS_PER_SECOND) : part.length;
  for (let start = 0; start < part.length && !response.destroyed; start += step) {
    response.write(part.subarray(start, start + step));
    if (bytesPerSecond) await wait(1000 / STEPS_PER_SECOND);
  }
  if (part.length === body.length) {
    response.end();
    return;
  }
  response.flushHeaders();
  if (stallAfterBytes === undefined) response.socket?.end();
};

/** A browser silently repeats a request whose connection closes without a byte, so it gets some that mean nothing. */
export const loseAnswer = (response: ServerResponse): void => void response.socket?.end('The answer was lost\r\n\r\n');
