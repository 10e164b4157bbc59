import { expect, test } from 'vitest';

import { placeList } from './placeList';

const phone = { width: 390, height: 844 };
const tablet = { width: 1024, height: 768 };
const field = (y: number, width = 358) => ({ x: 16, y, width, height: 56 });

test.each([
  ['below the field', field(100), phone, 6, {}, { start: 16, top: 160, width: 358, height: 176 }],
  ['only as high as its rows', field(100), phone, 2, {}, { start: 16, top: 160, width: 358, height: 88 }],
  ['above a field at the bottom', field(760), phone, 6, {}, { start: 16, top: 580, width: 358, height: 176 }],
  [
    'within a window too low for either',
    field(90),
    { width: 844, height: 240 },
    6,
    {},
    { start: 16, top: 56, width: 358, height: 176 },
  ],
  ['no wider than 480', field(100, 900), tablet, 6, {}, { start: 16, top: 160, width: 480, height: 176 }],
  [
    'at the trailing edge in a side sheet',
    field(100, 288),
    tablet,
    6,
    { sheetWidth: 320 },
    { start: 720, top: 160, width: 288, height: 176 },
  ],
  [
    'at the same edge in a right-to-left side sheet',
    field(100, 288),
    tablet,
    6,
    { sheetWidth: 320, rtl: true },
    { start: 720, top: 160, width: 288, height: 176 },
  ],
  [
    'at the edge of a field that begins on the right',
    { ...field(100, 600), x: 8 },
    tablet,
    6,
    { rtl: true },
    { start: 416, top: 160, width: 480, height: 176 },
  ],
])('the list opens %s', (_, box, window, rows, options, place) => {
  expect(placeList(box, window, rows, options)).toEqual(place);
});
