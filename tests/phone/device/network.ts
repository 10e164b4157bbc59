// React Native's `XMLHttpRequest` and Expo's `fetch` stay as they are; only their native halves are Node's.
import { jest } from '@jest/globals';
import { DeviceEventEmitter, Platform } from 'react-native';

import { outside } from './outside';

type HeaderList = [string, string][];

interface Query {
  method: string;
  url: string;
  headers: HeaderList | Record<string, string>;
  data: { string?: string };
}

/** The phone's link to the world. A test may cut it, or let its check wait. */
export const connection: { isUp: boolean; check?: Promise<unknown> } = { isUp: true };

const send = async (url: string, request: RequestInit) => {
  if (!connection.isUp) throw new Error('The phone is offline');
  if (new URL(url).hostname === 'localhost') return outside.fetch(url, request);
  // The check of the connection asks a public page.
  if (request.method === 'HEAD') {
    await connection.check;
    return outside.fetch('data:,');
  }
  throw new Error(`${url} is outside the sandbox`);
};

const running = new Set<number>();

const answerRequest = async (id: number, { method, url, headers, data }: Query) => {
  const tell = (event: string, ...details: unknown[]) =>
    running.has(id) && DeviceEventEmitter.emit(event, [id, ...details]);
  running.add(id);
  let failure = '';
  try {
    const answer = await send(url, { method, headers, body: data.string });
    const text = await answer.text();
    tell('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), answer.url);
    tell('didReceiveNetworkData', text);
  } catch (error) {
    failure = String(error);
  }
  tell('didCompleteNetworkResponse', failure, false);
  running.delete(id);
};

let lastId = 0;

export const Networking = {
  sendRequest: Platform.select<unknown>({
    android: (method: string, url: string, id: number, headers: HeaderList, data: Query['data']) =>
      void answerRequest(id, { method, url, headers, data }),
    ios(query: Query, tellId: (id: number) => void) {
      tellId(++lastId);
      void answerRequest(lastId, query);
    },
  }),
  abortRequest: (id: number) => running.delete(id),
  clearCookies: jest.fn((done: (hadCookies: boolean) => void) => done(true)),
};

class NativeResponse extends globalThis.expo.SharedObject {
  answer = new Response();

  get _rawHeaders() {
    return [...this.answer.headers];
  }
  get status() {
    return this.answer.status;
  }
  get url() {
    return this.answer.url;
  }
  text() {
    return this.answer.text();
  }
  arrayBuffer() {
    return this.answer.arrayBuffer();
  }
}

class NativeRequest {
  constructor(private readonly response: NativeResponse) {}

  async start(url: string, { method, headers, redirect }: RequestInit, body: BodyInit | null) {
    this.response.answer = await send(url, { method, headers, redirect, body });
  }
  cancel() {}
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };
