import type { RawAssetList, RawContentExclusion } from 'App/Mappers/Asset/answer';

import { accountData, getUuid, toOwner } from '../account/data';
import { Refusal } from '../answers';
import { getVisiblePlaylists } from '../playlists/data';
import { getPage } from '../queries';
import { signedIn, type SignedInCall } from '../routing';
import { assetsData, getVisibleAssets, openAsset, toPersonalKey } from './data';
import { assetFileRoutes } from './fileRoutes';
import { listAssets } from './list';
import { toAssetListItem, toRating, toRawAsset, toRawPlayer } from './wire';

const open = (call: SignedInCall) => openAsset(call, call.params.id);

const openOwn = (call: SignedInCall) => {
  const asset = open(call);
  if (asset.ownerId !== call.person.id) throw new Refusal(403, 'Only its owner may change an asset');
  return asset;
};

const requireIds = (ids: unknown, field: string): number[] => {
  if (!Array.isArray(ids) || !ids.every(Number.isInteger)) throw new Refusal(400, `"${field}" takes whole numbers`);
  return ids;
};

const listAssetsOf = (call: SignedInCall, personId: number) =>
  listAssets(
    call,
    getVisibleAssets(call).filter(({ ownerId }) => ownerId === personId),
    getVisiblePlaylists(call).filter(({ ownerId }) => ownerId === personId),
  );

const toExclusion = (id: number, contentId: string, personId: number): { data: { item: RawContentExclusion } } => ({
  data: { item: { id, content_id: contentId, user_id: personId } },
});

export const assetRoutes = [
  ...assetFileRoutes,

  signedIn.get('/share/v1/assets/:id', (call) => ({ data: toRawAsset(call, open(call)) })),
  signedIn.get('/share/v1/assets/:id/player', (call) => ({ data: toRawPlayer(open(call)) })),
  signedIn.put<{ skill_codes?: string[]; is_private?: unknown; channels?: unknown }>('/share/v1/assets/:id', (call) => {
    const asset = openOwn(call);
    const { skill_codes = asset.skillCodes, is_private, channels = asset.channelIds } = call.body;
    if (is_private !== 0 && is_private !== 1) throw new Refusal(400, '"is_private" is 0 or 1');
    asset.channelIds = requireIds(channels, 'channels');
    asset.skillCodes = skill_codes;
    asset.isPrivate = is_private === 1;
    return { data: { id: asset.id } };
  }),
  signedIn.delete('/share/v1/assets/:id', (call) => {
    const asset = openOwn(call);
    const { assets } = call.data(assetsData);
    assets.splice(assets.indexOf(asset), 1);
    return { data: { id: asset.id } };
  }),
  signedIn.post<{ user_ids?: unknown }>('/share/v1/assets/:id/invitations', (call) => {
    const { invited } = openOwn(call);
    for (const id of requireIds(call.body.user_ids, 'user_ids')) invited.add(id);
    return { data: { success: true } };
  }),

  signedIn.put('/share/v1/assets/:id/track', (call) => {
    const asset = open(call);
    asset.views += 1;
    asset.viewers.add(call.person.id);
    return { data: { success: true } };
  }),
  signedIn.put<{ rating?: number }>('/share/v1/assets/:id/rating', (call) => {
    const asset = open(call);
    const { rating = 0 } = call.body;
    if (![1, 2, 3, 4, 5].includes(rating)) throw new Refusal(400, 'A rating has one to five stars');
    if (!toRating(call, asset).can_rate) throw new Refusal(403, 'Nobody rates their own asset');
    asset.ratings.set(call.person.id, rating);
    return { data: toRating(call, asset) };
  }),

  signedIn.put('/share/v1/assets/:id/dismission', ({ data, person, params }) => {
    data(assetsData).hidden.add(toPersonalKey(person, params.id));
    return { data: { success: true } };
  }),
  signedIn.delete('/share/v1/assets/:id/dismission', ({ data, person, params }) => ({
    data: { success: data(assetsData).hidden.delete(toPersonalKey(person, params.id)) },
  })),
  signedIn.put('/share/v1/assets/:id/reporting', ({ data, person, params }) => {
    const { reported } = data(assetsData);
    const key = toPersonalKey(person, params.id);
    const already_marked = reported.has(key);
    reported.add(key);
    return { data: { success: true, already_marked } };
  }),

  signedIn.get('/share/v1/similars/:id', (call): RawAssetList => {
    const asset = open(call);
    const similar = getVisibleAssets(call)
      .filter((other) => other !== asset && other.channelIds.some((id) => asset.channelIds.includes(id)))
      .map((other) => toAssetListItem(call, other));
    return { data: getPage(similar, call.query) };
  }),
  signedIn.get('/share/v1/user/myassets', (call): RawAssetList => ({ data: listAssetsOf(call, call.person.id) })),
  signedIn.get('/share/v1/user/:uuid/assets', (call): RawAssetList => {
    const owner = call.data(accountData).people.find((person) => getUuid(person) === call.params.uuid);
    if (!owner) throw new Refusal(404, 'There is no such user');
    return { data: listAssetsOf(call, owner.id), extra_data: { user: toOwner(call, owner.id) } };
  }),

  signedIn.post<{ content_id?: string }>('/share/v1/discover/exclusion', ({ body, data, person }) => {
    if (!body.content_id) throw new Refusal(400, '"content_id" is missing');
    const store = data(assetsData);
    const id = store.nextId++;
    store.exclusions.set(id, { contentId: body.content_id, personId: person.id });
    return toExclusion(id, body.content_id, person.id);
  }),
  signedIn.delete('/share/v1/discover/exclusion/:id', ({ data, params, person }) => {
    const { exclusions } = data(assetsData);
    const id = Number(params.id);
    const exclusion = exclusions.get(id);
    if (exclusion?.personId !== person.id) throw new Refusal(404, 'There is no such exclusion');
    exclusions.delete(id);
    return toExclusion(id, exclusion.contentId, person.id);
  }),
];
