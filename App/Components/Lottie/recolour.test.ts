import { expect, test } from 'vitest';

import { recolour } from './recolour';

const fill = (k: number[]) => ({ ty: 'fl', c: { a: 0, k }, o: { a: 0, k: 40 } });
const layer = (nm: string) => ({ nm, ty: 4, shapes: [{ ty: 'gr', it: [{ ty: 'sh' }, fill([1, 1, 1, 1])] }] });

test('only layers with the very name of the brand colour are painted, at any depth', () => {
  const plain = layer('color_illustration_primary - Null');
  const document = { v: '5.9.6', fr: 60, ip: 0, op: 60, w: 10, h: 10, assets: [{ id: 'a', layers: [layer('color_illustration_primary')] }], layers: [plain] };
  const before = structuredClone(document);
  const painted = recolour(document, '#ff0000');
  expect(painted.layers[0]).toBe(plain);
  expect(painted.assets).toEqual([{ id: 'a', layers: [{ nm: 'color_illustration_primary', ty: 4, shapes: [{ ty: 'gr', it: [{ ty: 'sh' }, fill([1, 0, 0, 1])] }] }] }]);
  expect(document).toEqual(before);
});
