import { expect, it } from 'vitest';

import { hyphenate } from './hyphenate';

it.each([
  ['Datenschutzgrundverordnung', 'Daten-schutz-grund-verord-nung'],
  ['Betriebswirtschaftslehre', 'Betriebs-wirt-schafts-leh-re'],
  ['Arbeitssicherheitsunterweisung', 'Ar-beits-sicher-heitsun-ter-weisung'],
  ['Leading remote teams', 'Leading remote teams'],
  ['مقدمة في حماية البيانات للموظفين', 'مقدمة في حماية البيانات للموظفين'],
])('breaks %s where its parts meet', (title, parts) => {
  expect(hyphenate(title).replaceAll('\u00AD', '-')).toBe(parts);
});
