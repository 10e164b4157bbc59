import { expect, test, vi } from 'vitest';

import * as AssetApi from 'App/Api/AssetApi';
import { Kind } from 'sandbox/assets/asset';
import { addAsset, assetsData } from 'sandbox/assets/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { platformCall } from '../core/platformCall';
import * as Actions from './actions';
import { assetTaskRows } from './sagas';
import { AssetReducerSelectors } from './selectors';

const RATING = 'PUT /share/v1/assets/:id/rating';

test('two open assets keep their own related items, and a rating that was left behind changes nothing', async () => {
  const { store, sandbox, ask, actions } = await openSignedInStore(assetTaskRows);
  const read = (id: string) =>
    Promise.all([
      ask<unknown>((callbacks) => Actions.getAsset(id, callbacks)),
      ask<unknown>((callbacks) => Actions.getRelated(id, callbacks)),
    ]);
  await Promise.all([read('1'), read('2')]);
  const getRelatedIds = (id: string) => AssetReducerSelectors.getRelated(store.getState(), id).map((item) => item.id);
  expect(getRelatedIds('1')).toContain('12');
  expect(getRelatedIds('2')).toContain('4');

  sandbox.data(assetsData).assets[0]?.ratings.clear();
  await ask((callbacks) => Actions.ratingAsset('1', 2, callbacks));
  expect(AssetReducerSelectors.getAsset(store.getState(), '1')).toMatchObject({ rating: 2, canBeRated: true });

  const onEnd = vi.fn();
  sandbox.disturb(RATING, { until: new Promise(() => undefined) });
  store.dispatch({ ...Actions.ratingAsset('2', 1), onEnd });
  store.dispatch(Actions.getAssetCancel('2'));
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(actions.filter(({ type }) => type === Actions.RATING_ASSET_SUCCESS)).toHaveLength(1);
  expect(Object.keys(store.getState().assetReducer)).toEqual(['1']);
});

test('a contribution is updated, invites only when it names somebody, and can be deleted', async () => {
  const { sandbox, person, ask } = await openSignedInStore(assetTaskRows);
  const asset = addAsset(sandbox.data, { kind: Kind.link, title: 'Mine', ownerId: person.id, file: 'example.org' });
  const id = String(asset.id);
  const update = (users: string[]) =>
    ask((callbacks) => platformCall(AssetApi.updateAsset)({ id, isPrivate: true, users }, callbacks));

  await update([]);
  await update(['102', '103']);
  expect(sandbox.received('POST /share/v1/assets/:id/invitations')).toHaveLength(1);
  expect(asset).toMatchObject({ isPrivate: true, invited: new Set([102, 103]) });

  const remove = () => ask((callbacks) => platformCall(AssetApi.deleteAsset)({ id }, callbacks));
  await remove();
  // Again, as after a lost answer.
  await remove();
  expect(sandbox.data(assetsData).assets).not.toContain(asset);
});
