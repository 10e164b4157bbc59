import type { AnimationDocument } from 'App/Animations/LottieImages';

const BRAND_LAYER = 'color_illustration_primary';

/** From "#rrggbb" to channels between 0 and 1, as the documents have them. */
const toChannels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Copies only what changes: documents are large and shared. */
const mapList = (list: unknown, map: (item: Record<string, unknown>) => Record<string, unknown>): unknown => {
  if (!Array.isArray(list)) return list;
  const mapped: unknown[] = list.map((item: unknown) => (isRecord(item) ? map(item) : item));
  return mapped.every((item, index) => item === list[index]) ? list : mapped;
};

const paint = (item: Record<string, unknown>, channels: number[]): Record<string, unknown> => {
  // "fl" is a fill, "st" a stroke, "gr" a group of items.
  if (item.ty === 'fl' || item.ty === 'st') return { ...item, c: { a: 0, k: [...channels, 1] } };
  const it = mapList(item.it, (inner) => paint(inner, channels));
  return it === item.it ? item : { ...item, it };
};

const paintLayers = (holder: Record<string, unknown>, channels: number[]): Record<string, unknown> => {
  const layers = mapList(holder.layers, (layer) => {
    if (layer.nm !== BRAND_LAYER) return layer;
    const shapes = mapList(layer.shapes, (item) => paint(item, channels));
    return shapes === layer.shapes ? layer : { ...layer, shapes };
  });
  return layers === holder.layers ? holder : { ...holder, layers };
};

/** The document with its brand layers, at any depth, in `color` ("#rrggbb"). */
export const recolour = (document: AnimationDocument, color: string): AnimationDocument => {
  const channels = toChannels(color);
  const painted = paintLayers({ ...document }, channels);
  const assets = mapList(document.assets, (asset) => paintLayers(asset, channels));
  return { ...document, ...painted, assets } as AnimationDocument;
};
