import { expect, test } from 'vitest';

import { toArcs } from './geometry';

const round = (value: number) => Math.round(value * 10) / 10;

test.each([
  {
    values: [2, 3, 5],
    arcs: [
      [0, 70.9],
      [72.7, 106.4],
      [180.9, 177.3],
    ],
  },
  { values: [0, 5, 0], arcs: [[0, 360]] },
  {
    values: [4, 0, 4],
    arcs: [
      [0, 178.2],
      [180, 178.2],
    ],
  },
  { values: [0, 0], arcs: [] },
])('$values are arcs of so many degrees', ({ values, arcs }) => {
  const drawn = toArcs(values.map((value) => ({ label: '', value, color: '' })));
  expect(drawn.map(({ start, share }) => [round(start), round(share * 360)])).toEqual(arcs);
});
