import { expect, test } from 'vitest';

import { fromTranslationRows, toServerTranslations, toTranslationRows } from './mappers';

test('server texts become rows with double braces, and back', () => {
  const answer = {
    mobile: { a: 'Hi {user}', b: '{{n}} of {{{all}}}' },
    header: { c: 'Menu' },
    footer: { d: 'Imprint' },
  };
  const rows = toTranslationRows(toServerTranslations(answer));
  expect(rows).toEqual([
    { category: 'mobile', key: 'a', translation: 'Hi {{user}}' },
    { category: 'mobile', key: 'b', translation: '{{n}} of {{all}}' },
  ]);
  const later = { category: 'mobile', key: 'a', translation: 'Hello' };
  expect(fromTranslationRows([...rows, later])).toEqual({ mobile: { a: 'Hello', b: '{{n}} of {{all}}' } });
});

test('what is no text costs itself and not the others', () => {
  const answer = JSON.parse('{"mobile":{"a":null,"b":"Hello","c":5},"standard":null,"course":[]}');
  expect(toTranslationRows(toServerTranslations(answer))).toEqual([
    { category: 'mobile', key: 'b', translation: 'Hello' },
  ]);
});
