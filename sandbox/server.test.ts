import { describe, expect, onTestFinished, test, vi } from 'vitest';

import { getUser, GET_USER_FAILURE, GET_USER_SUCCESS } from 'App/Store/Session/actions';
import { sessionTaskRows } from 'App/Store/Session/sagas';

import { accountData } from './account/data';
import { Reply } from './answers';
import { discussionsData } from './discussions/data';
import { anyone, findRoute, foreign, joinRoutes } from './routing';
import { startSandbox } from './server';
import { openSignedInStore } from './signedInStore';
import { parseBody, toRange } from './transfer';

const LOGO = '/pictures/logo.svg';
const nothing = () => {};

const open = async () => {
  const sandbox = await startSandbox();
  onTestFinished(sandbox.close);
  return sandbox;
};

describe('routes', () => {
  test('a second route for one endpoint is an error, however it calls its segments', () => {
    expect(() => joinRoutes([anyone.get('/a/:id', nothing), foreign.get('/a/:name', nothing)])).toThrow('GET /a/:name');
  });

  test('the most exact route answers, whatever the order, and only at its own origin', () => {
    const paths = ['/a/*', '/a/:id', '/a/:id.svg', '/a/new'];
    const routes = joinRoutes(paths.map((path) => foreign.get(path, nothing)));
    const asked = ['/a/1/2', '/a/1', '/a/1.svg', '/a/new'];
    expect(asked.map((path) => findRoute(routes, 'foreign', 'GET', path)?.route.path)).toEqual(paths);
    expect(findRoute(routes, 'platform', 'GET', '/a/new')).toBeUndefined();
  });
});

test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=8-', 206, '89', 'bytes 8-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['bytes=0-1,5-6', 200, '0123456789', undefined],
  [undefined, 200, '0123456789', undefined],
])('a file asked for with the range %s', (header, ...expected) => {
  const { status, body, headers } = toRange(new Reply(Buffer.from('0123456789'), 'video/mp4'), header);
  expect([status, body.toString(), headers['Content-Range']]).toEqual(expected);
});

test('data come back as they were kept, and can be changed as before', async () => {
  const { data, keepData } = await open();
  const { length } = data(discussionsData).threads;
  const restore = keepData();
  data(discussionsData).threads.splice(0);
  restore();
  data(discussionsData).addThread('question', {}, { authorId: 101, title: 'Which milk?' });
  expect(data(discussionsData).threads).toHaveLength(length + 1);
});

test('a form arrives as its fields, a repeated one as a list', async () => {
  const body = await parseBody(Buffer.from('name=Zo%C3%AB+Li&tag=a&tag=b'), 'application/x-www-form-urlencoded');
  expect(body).toEqual({ name: 'Zoë Li', tag: ['a', 'b'] });
});

describe('disturbances', () => {
  test.each([
    [{ drop: true }, 0],
    [{ dropAnswer: true }, 1],
  ])('after %o the caller has no answer, and the platform has applied %i', async (disturbance, applied) => {
    const sandbox = await open();
    sandbox.disturb('POST /manage/v1/user/login', disturbance);
    const body = { username: 'mara.lindqvist', password: 'mara-learns' };
    const request = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) };
    await expect(fetch(`${sandbox.address}/manage/v1/user/login`, request)).rejects.toThrow('fetch failed');
    expect(sandbox.data(accountData).accessTokens.size).toBe(applied);
    expect(sandbox.received('POST /manage/v1/user/login')).toMatchObject([{ body }]);
  });

  test('a slow answer arrives whole, a cut one fails, a stalled one stays open', async () => {
    const { address, disturb } = await open();
    const whole = await (await fetch(address + LOGO)).text();

    disturb(`GET ${LOGO}`, { bytesPerSecond: whole.length * 4, times: 1 });
    const start = performance.now();
    expect(await (await fetch(address + LOGO)).text()).toBe(whole);
    expect(performance.now() - start).toBeGreaterThan(150);

    disturb(`GET ${LOGO}`, { cutAfterBytes: 10, times: 1 });
    await expect((await fetch(address + LOGO)).text()).rejects.toThrow('terminated');

    disturb(`GET ${LOGO}`, { stallAfterBytes: 10 });
    const reader = (await fetch(address + LOGO)).body?.getReader();
    expect((await reader?.read())?.value).toHaveLength(10);
    const rest = reader?.read().catch(nothing);
    expect(await Promise.race([rest, new Promise((done) => setTimeout(done, 100, 'silence'))])).toBe('silence');
  });

  test('one request can be held back while others pass', async () => {
    const { address, disturb } = await open();
    let release = nothing;
    const until = new Promise<void>((resolve) => (release = resolve));
    disturb(`GET ${LOGO}`, { until, when: ({ query }) => query.has('slow') });
    const onHeld = vi.fn();
    const held = fetch(`${address}${LOGO}?slow`).then(onHeld);
    await fetch(address + LOGO);
    expect(onHeld).not.toHaveBeenCalled();
    release();
    await held;
  });
});

test('a signed-in store renews its token, and takes a lost answer for a lost connection', async () => {
  const { store, sandbox, dispatchUntil } = await openSignedInStore(sessionTaskRows, { username: 'jonas.okafor' });
  sandbox.expireAccessTokens();
  await dispatchUntil(getUser(), GET_USER_SUCCESS);
  expect(store.getState().sessionReducer.user?.firstname).toBe('Jonas');

  sandbox.disturb('GET /manage/v1/user/session', { dropAnswer: true });
  await dispatchUntil(getUser(), GET_USER_FAILURE);
  expect(store.getState().appConfigReducer.haveNetworkIssue).toBe(true);
});
