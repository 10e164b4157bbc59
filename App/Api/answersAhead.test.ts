import { afterEach, expect, test, vi } from 'vitest';

import { askAhead } from './answersAhead';
import { getHttpClient } from './HttpClient';

const send = vi.fn(
  async ({ url }: Request) =>
    new Response(url.includes('broken') ? undefined : '{"id":7}', { status: url.includes('broken') ? 500 : 200 }),
);
vi.stubGlobal('fetch', send);
afterEach(() => void vi.clearAllMocks());

const ask = async (path: string, accessToken = 'first') => {
  const client = getHttpClient({ baseUrl: 'https://learn.acme.example', accessToken });
  return (await client.get<unknown>(path)).data;
};

test('whoever asks next gets the answer, or the failure, and the one after asks anew', async () => {
  askAhead([() => ask('/user'), () => ask('/broken')]);
  expect(await ask('/user')).toEqual({ id: 7 });
  await expect(ask('/broken')).rejects.toThrow('500');
  expect(send).toHaveBeenCalledTimes(2);
  await ask('/user');
  expect(send).toHaveBeenCalledTimes(3);
});

test('another learner gets an answer of her own', async () => {
  askAhead([() => ask('/user')]);
  await ask('/user', 'second');
  expect(send).toHaveBeenCalledTimes(2);
});
