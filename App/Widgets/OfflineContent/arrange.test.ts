import { expect, test } from 'vitest';

import { chooseItem, toSort } from 'App/Pages/SideSheet/filterChoices';
import { offlineInFormalTypeCheckBoxFilter } from 'App/Utils/Filters/OptionalFilters';

import { arrange } from './arrange';

const items = [
  { id: '99', name: 'apples', choice: '1' },
  { id: '120', name: 'Beans', choice: '5' },
  { id: '7', name: 'Cups', choice: '12' },
];

test.each([
  ['item_id-desc', [], ['120', '99', '7']],
  ['item_id-asc', [], ['7', '99', '120']],
  ['item_name-asc', [], ['120', '7', '99']],
  ['item_name-desc', [0, 3], ['99', '120']],
  ['item_id-desc', [2], []],
])('%s with the filters %j', (key, places, ids) => {
  const filter = { optional: [places.reduce(chooseItem, offlineInFormalTypeCheckBoxFilter())] };
  expect(arrange(items, (item) => item, { filter, sort: toSort(key) }).map(({ id }) => id)).toEqual(ids);
});
