import { type AxiosAdapter, type AxiosPromise, getAdapter, type InternalAxiosRequestConfig } from 'axios';

const KEPT_MS = 10_000;

const answers = new Map<string, { answer: AxiosPromise; askedAt: number }>();
let isAskingAhead = false;

/**
 * Sends the GET requests of `calls` before the work that needs them has come so far. Whoever makes the same request next
 * within ten seconds gets that answer, or that failure; after that it is sent again.
 */
export const askAhead = (calls: readonly (() => Promise<unknown>)[]): void => {
  isAskingAhead = true;
  // A call takes its HTTP client before it first waits.
  const asked = calls.map((call) => call());
  isAskingAhead = false;
  for (const call of asked) call.catch(() => undefined);
};

/** Another attempt meets neither the failures of the last one nor its old answers. */
export const forgetAnswers = (): void => answers.clear();

const getKey = ({ baseURL, url, params, headers }: InternalAxiosRequestConfig) =>
  JSON.stringify([baseURL, url, params, headers.get('Authorization')]);

/** The same two ways to send a request everywhere, so that a lost connection looks the same in tests. */
export const createAdapter = (): AxiosAdapter => {
  const isAhead = isAskingAhead;
  return (request) => {
    if (request.method !== 'get') return send(request);
    const key = getKey(request);
    const known = answers.get(key);
    answers.delete(key);
    if (known && Date.now() - known.askedAt < KEPT_MS) return known.answer;
    const answer = send(request);
    if (isAhead) answers.set(key, { answer, askedAt: Date.now() });
    return answer;
  };
};

const send: AxiosAdapter = (request) => getAdapter(['xhr', 'fetch'], request)(request);
