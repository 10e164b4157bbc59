import { expect, test } from 'vitest';

import * as AssetApi from 'App/Api/AssetApi';
import { hideCard } from 'App/Api/CardApi';
import { inFormalTypeCheckBoxFilter } from 'App/Utils/Filters/OptionalFilters';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getUuid, issueAccessToken } from '../account/data';
import { grantCdnAccess } from '../cdn/access';
import { openSignedInStore } from '../signedInStore';
import { Kind } from './asset';
import { addAsset, assetsData } from './data';

const start = async () => {
  const { sandbox, person } = await openSignedInStore([]);
  const as = (id: number) => ({
    baseUrl: sandbox.address,
    accessToken: issueAccessToken(sandbox.data, id),
    userId: String(id),
  });
  return { sandbox, person, session: as(person.id), as };
};

test('an asset of every kind has bytes and a player, and only the platform’s own files are signed', async () => {
  const { sandbox, session } = await start();
  const cdn = { cdnQs: grantCdnAccess(sandbox.data), toggle: true, hosts: [] };
  const check = async (id: string) => {
    const { type, contents } = await AssetApi.getAsset(session, { id, cdn });
    const uri = contents[0]?.uri ?? '';
    expect(uri.includes('Signature='), uri).toBe(type < Kind.link);
    if (type <= Kind.link) expect((await fetch(uri)).status, uri).toBe(200);
    const player = await AssetApi.getAssetPlayerInfo(session, { id });
    expect(JSON.stringify(player)).toMatch(/"https?:\/\//);
    return [type, player?.type];
  };
  const ids = Object.values(Kind).map((_, index) => String(index + 1));
  expect(Object.fromEntries(await Promise.all(ids.map(check)))).toEqual({
    1: 'video',
    2: 'document',
    3: 'excel',
    4: 'ppt',
    5: 'slides',
    6: 'excel',
    7: 'image',
    12: 'audio',
    13: 'archive',
    15: 'link',
    16: 'google_player_html',
    17: 'google_player_preview',
    18: 'google_player_preview',
    20: 'video',
    21: 'video',
    22: 'video',
  });
  const title = 'Descaling <b>“the Cove & the Fjord”</b> for $& [[2]] ☕';
  const { id } = addAsset(sandbox.data, { kind: Kind.link, title, ownerId: 101, file: 'example.org' });
  expect(await AssetApi.getAsset(session, { id: String(id), cdn })).toMatchObject({ title });
  expect(await AssetApi.getAsset(session, { id: '4', cdn })).toMatchObject({ isAssetDownloadable: false });
});

test('a private asset opens to whoever was invited, and to nobody else', async () => {
  const { sandbox, session, person, as } = await start();
  const added = addAsset(sandbox.data, { kind: Kind.link, title: 'Mine', ownerId: person.id, file: 'example.org' });
  const id = String(added.id);
  await AssetApi.updateAsset(session, { id, isPrivate: true, channels: ['12'], users: ['102'] });

  expect(await AssetApi.getAsset(as(102), { id, cdn: noCdnAccess })).toMatchObject({
    isPrivate: true,
    channels: [{ key: '12', value: 'Rules we keep' }],
    contents: [{ uri: 'https://example.org' }],
  });
  await expect(AssetApi.getAsset(as(103), { id, cdn: noCdnAccess })).rejects.toMatchObject({ status: 403 });
  await AssetApi.deleteAsset(session, { id });
  expect(sandbox.data(assetsData).assets).not.toContain(added);
});

test('the own channel is filtered and hides; that of a colleague offers no hiding', async () => {
  const { session, person, as } = await start();
  const types = inFormalTypeCheckBoxFilter();
  for (const item of types.items) item.checked = ['1', '6'].includes(item.value);
  const query = {
    page: 1,
    pageSize: 500,
    filter: { optional: [types] },
    sort: { attribute: 'title', direction: 'asc' },
  };
  const list = async () => (await AssetApi.getMyChannelFromWidget(session, query)).map(({ typeLabel }) => typeLabel);
  expect(await list()).toEqual(['Video', 'PDF']);
  await hideCard(session, { kind: 'asset', id: '21' });
  expect(await list()).toEqual(['PDF']);

  const { userFullname, assets } = await AssetApi.getUserAssets(as(102), { userUUID: getUuid(person) });
  expect(userFullname).toBe('Mara Lindqvist');
  expect(assets.map(({ id }) => id)).toEqual(['202', '201', '23', '22', '21', '11', '10']);
  expect(assets[2]?.actions).toEqual(['MarkAsOutdated', 'AddToPlaylist']);
});
