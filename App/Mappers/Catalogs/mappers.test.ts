import { expect, test } from 'vitest';

import type { RawCatalogItem } from './answer';
import { toCatalogItem, toCatalogPageFromPreview } from './mappers';
import type { CatalogItem } from './records';

test.each<[RawCatalogItem, Partial<CatalogItem>]>([
  [{}, { itemId: '', courseType: 'elearning', itemImported: true, forSale: false, virtualProvider: undefined }],
  [
    { course_id: 77, title: 'Lean &amp; green', virtual: true, provider_id: 6 },
    { itemId: '77', itemName: 'Lean & green', itemImported: false, virtualProvider: 'GO1' },
  ],
  [
    { item_price: '0', item_rating: 0 },
    { itemPrice: undefined, itemRating: undefined, forSale: false },
  ],
  [
    { item_price: '12.5', is_user_enrolled: '0', affiliate_price: 10, partner_data: { discount: 20 } },
    { itemPrice: 12.5, forSale: true, affiliatePrice: undefined, discount: 20 },
  ],
  [
    { item_price: 9, is_user_enrolled: '2', item_thumbnail: '//cdn.example/a.png' },
    { forSale: false, itemThumbnail: 'https://cdn.example/a.png' },
  ],
])('the item %j', (raw, item) => {
  expect(toCatalogItem(raw)).toMatchObject(item);
});

test('a preview leaves out empty catalogues, renames the partner library, and never points back to its start', () => {
  const items = [
    { extra_data: { id: 1, name: 'Empty' }, data: { sub_items: [] } },
    { extra_data: { id: 2, name: 'Tools' }, data: { sub_items: [{}] } },
    { is_virtual: '1' as const, catalogue_id: 6, catalogue_name: 'Partner', sub_items: [{}] },
  ];
  expect(toCatalogPageFromPreview({ data: { items, extra_data: { cursor: 0 } } }, true)).toMatchObject({
    cursor: -1,
    items: [
      { id: '2', name: 'Tools' },
      { id: 'virtual-6', name: 'Varnex Content Premium', isVirtual: true },
    ],
  });
});
