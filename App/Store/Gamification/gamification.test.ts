import { expect, test } from 'vitest';

import { getGamificationBadgeUrl } from 'App/Api/GamificationApi';
import type { RawGamificationData, RawPosition } from 'App/Mappers/Gamification/answer';
import { getEnrolments } from 'sandbox/courses/data';
import { getObjects } from 'sandbox/courses/objects';
import { setObjectStatus } from 'sandbox/courses/progress';
import { openSignedInStore } from 'sandbox/signedInStore';

import { setOfflineMode } from '../AppConfig/actions';
import { platformCall } from '../core/platformCall';
import { type Gamification, gamificationActions } from './actions';
import { gamificationTaskRows } from './sagas';
import { GamificationReducerSelectors } from './selectors';

const DATA = 'GET /zeph/widget/v1/gamification';
const SHARE = 'PUT /share/v1/gamification/assigned_badge/:id/:stamp/uuid';

const open = async () => {
  const opened = await openSignedInStore(gamificationTaskRows);
  const load = () =>
    opened.ask<Gamification>((callbacks) =>
      gamificationActions.request({ uidPage: 'page', uidWidget: 'game', query: {}, reason: 'load' }, callbacks),
    );
  const getEntry = () => GamificationReducerSelectors.getEntry(opened.store.getState(), 'game');
  return { ...opened, load, getEntry };
};

test('a completed course earns points and a badge, which has a page for everybody', async () => {
  const { sandbox, person, load, ask } = await open();
  const before = await load();
  const { url } = sandbox.received(DATA)[0]!;
  expect(url.search).toMatch(
    /^\?tabs\[badges]\[content]=1&tabs\[badges]\[page_size]=-1&tabs\[leaderboards]\[limit]=-1&tabs\[leaderboards]\[page_size]=-1&tabs\[contests]\[get_upcoming]=3&id_user=101&/,
  );

  const course = getEnrolments(sandbox.data, person.id).find(
    ({ offer, item }) => offer.id > 1000 && offer.kind === 'elearning' && item.status === 'in_progress',
  )!.offer;
  for (const { id } of getObjects(course)) setObjectStatus({ data: sandbox.data, person }, id, 'completed');
  const { summary, badges, leaderboards } = await load();
  const [newest] = badges;
  expect(summary.points).toBeGreaterThan(before.summary.points);
  expect(leaderboards[0]?.myPosition?.points).toBe(summary.points);
  expect(newest?.count).toBe(1 + (before.badges.find(({ id }) => id === newest?.id)?.count ?? 0));

  const publicUrl = await ask<string>((callbacks) =>
    platformCall(getGamificationBadgeUrl)({ badgeId: newest!.id, issuedOn: newest!.issuedOn }, callbacks),
  );
  expect(sandbox.received(SHARE)[0]?.params.stamp).toBe(`${newest?.issuedOn.replace(/[-:]/g, '').replace(' ', 'T')}Z`);
  expect(publicUrl).toMatch(/\/shared\?lang=en&return_mobile_OG=true$/);
  expect(await (await fetch(publicUrl)).text()).toContain(`Mara has earned “${newest?.name}”`);
});

const toPositions = (...places: number[]): RawPosition[] =>
  places.map((position) => ({ position, id_user: position * 10 }));

test.each([
  ['far behind the others', toPositions(1, 2, 3), { position: 7, id_user: '70' }, ['10', '20', '30', '70']],
  ['between two others', toPositions(1, 3), { position: 2, id_user: 20 }, ['10', '20', '30']],
  ['already among them', toPositions(1, 2, 3), { position: 1, id_user: '10' }, ['10', '20', '30']],
  ['without a place', toPositions(1), { position: 0, id_user: 5 }, ['10']],
  ['not taking part', null, null, []],
])('a learner who is %s stands in the ranking once, or not at all', async (_case, positions, my_position, order) => {
  const { sandbox, load } = await open();
  const body: RawGamificationData = { leaderboards: { items: [{ id_board: 1, positions, my_position }] } };
  sandbox.disturb(DATA, { status: 200, body });
  const { leaderboards, badges } = await load();
  expect([leaderboards[0]?.positions.map(({ idUser }) => idUser), badges]).toEqual([order, []]);
});

test('a failure takes nothing away, and offline nothing is asked', async () => {
  const { store, sandbox, load, getEntry } = await open();
  const data = await load();
  sandbox.disturb('GET /manage/v1/gamification/summary', { status: 500, times: 1 });
  await expect(load()).rejects.toBeDefined();
  expect(getEntry()).toMatchObject({ status: 'failed', data });

  sandbox.requests.length = 0;
  store.dispatch(setOfflineMode());
  await expect(load()).rejects.toBeDefined();
  expect(sandbox.requests).toEqual([]);
});
