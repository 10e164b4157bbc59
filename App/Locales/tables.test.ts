import { expect, it } from 'vitest';

import { getLocaleTable, languageTags } from './registry';

const getPlaceholders = (text: string) => [...text.matchAll(/\{+(\w+)\}+/g)].map((match) => match[1]).toSorted();

it('holds a usable text for every key, in every language', () => {
  const faults: string[] = [];
  for (const tag of languageTags) {
    for (const [namespace, entries] of Object.entries(getLocaleTable(tag))) {
      for (const [key, text] of Object.entries<string>(entries)) {
        const isFilled = text.trim() === text && text !== '' && !text.includes('\n');
        const hasOtherBraces = /[{}]/.test(text.replace(/\{\{\w+\}\}/g, ''));
        const takesSameValues = String(getPlaceholders(text)) === String(getPlaceholders(key));
        if (!isFilled || hasOtherBraces || !takesSameValues) faults.push(`${tag}: ${namespace}.${key}`);
      }
    }
  }
  expect(faults).toEqual([]);
});
