import type { Person } from '../account/data';
import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import type { Asset, NewAsset } from './asset';
import { createSamples } from './samples';

const createAsset = (id: number, fields: NewAsset): Asset => ({
  id,
  description: '',
  isPrivate: false,
  invited: new Set(),
  channelIds: [],
  tags: [],
  skillCodes: [],
  fileName: '',
  pages: [],
  seconds: 0,
  createdAt: Date.now(),
  views: 0,
  viewers: new Set(),
  ratings: new Map(),
  allowsComments: true,
  isDownloadable: true,
  ...fields,
});

export const assetsData = defineData((platform) => ({
  assets: createSamples(platform).map((fields, index) => createAsset(index + 1, fields)),
  nextId: 501,
  /** Keys of `toPersonalKey`. Playlists are hidden and reported through the same endpoints. */
  hidden: new Set<string>(),
  reported: new Set<string>(),
  /** Curated content that people don't want to be offered. */
  exclusions: new Map<number, { contentId: string; personId: number }>(),
}));

export const toPersonalKey = (person: Person, id: string | number | undefined): string => `${person.id}:${id}`;

export const addAsset = (data: ReadData, fields: NewAsset): Asset => {
  const store = data(assetsData);
  const asset = createAsset(store.nextId++, fields);
  store.assets.push(asset);
  return asset;
};

export const maySee = ({ id }: Person, asset: Asset): boolean =>
  !asset.isPrivate || asset.ownerId === id || asset.invited.has(id);

interface Caller {
  data: ReadData;
  person: Person;
}

export const isConverting = ({ readyAt = 0 }: Asset): boolean => readyAt > Date.now();

export const getVisibleAssets = ({ data, person }: Caller): Asset[] =>
  data(assetsData).assets.filter((asset) => maySee(person, asset) && !isConverting(asset));

/** Refuses an asset that is not there, or not open to the caller. */
export const openAsset = ({ data, person }: Caller, id: string | number | undefined): Asset => {
  const asset = data(assetsData).assets.find((candidate) => String(candidate.id) === String(id));
  if (!asset) throw new Refusal(404, 'There is no such asset');
  if (!maySee(person, asset)) throw new Refusal(403, 'This asset is private');
  return asset;
};
