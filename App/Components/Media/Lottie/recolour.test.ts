import { expect, test } from 'vitest';

import { recolour } from './recolour';

const fill = (k: number[]) => ({ ty: 'fl', c: { a: 0, k }, o: { a: 0, k: 40 } });
const layer = (nm: string, color = [1, 1, 1, 1]) => ({
  nm,
  ty: 4,
  shapes: [{ ty: 'gr', it: [{ ty: 'sh' }, fill(color)] }],
});

test('only layers with the very name are painted, at any depth', () => {
  const frame = { v: '5.9.6', fr: 60, ip: 0, op: 60, w: 10, h: 10, nm: 'Badge', ddd: 0, markers: [] };
  const document = {
    ...frame,
    assets: [{ id: 'a', layers: [layer('color_illustration_primary')] }],
    layers: [layer('color_illustration_primary - Null')],
  };
  const before = structuredClone(document);
  expect(recolour(document, { color_illustration_primary: '#ff0000' })).toEqual({
    ...document,
    assets: [{ id: 'a', layers: [layer('color_illustration_primary', [1, 0, 0, 1])] }],
  });
  expect(document).toEqual(before);
});
