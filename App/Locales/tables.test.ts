import { describe, expect, it } from 'vitest';

import { getTableName, languageTags, loadLocaleTable } from './registry';
import { localeTable_en } from './tables/en';
import type { LocaleTable } from './types';

const tableNames = [...new Set(languageTags.map(getTableName))];

/** The tables that are not written in Latin letters. */
const tablesByScript = {
  Arabic: ['ar', 'fa'],
  Cyrillic: ['bg', 'kk', 'ru', 'uk'],
  Devanagari: ['hi', 'ne'],
  Ethiopic: ['am', 'ti'],
  Greek: ['el'],
  Gurmukhi: ['pa'],
  Han: ['ja', 'zh-Hans', 'zh-Hant'],
  Hangul: ['ko'],
  Hebrew: ['he'],
  Hiragana: ['ja'],
  Katakana: ['ja'],
  Khmer: ['km'],
  Thai: ['th'],
};

const getLetters = (name: string) => {
  const scripts = Object.entries(tablesByScript).flatMap(([script, names]) => (names.includes(name) ? [script] : []));
  return new RegExp((scripts.length ? scripts : ['Latin']).map((script) => `\\p{Script=${script}}`).join('|'), 'u');
};

const flatten = (table: LocaleTable) =>
  new Map<string, string>(
    Object.entries(table).flatMap(([namespace, entries]) =>
      Object.entries<string>(entries ?? {}).map(([key, text]) => [`${namespace}.${key}`, text] as const),
    ),
  );

const getPlaceholders = (text: string) => String([...text.matchAll(/\{+(\w+)\}+/g)].map(([, name]) => name).toSorted());

const english = flatten(localeTable_en());
const TWO_LINES = 'en-GB: tarnwick.Please enter your Company Domain to access to your LMS';

it('leads every tag to the table of its language', async () => {
  const found = await Promise.all(languageTags.map(async (tag) => (await loadLocaleTable(tag)).name));
  expect(found).toEqual(languageTags.map((tag) => `localeTable_${getTableName(tag).replace('-', '_')}`));
  expect([languageTags.length, tableNames.length]).toEqual([75, 52]);
  expect(['es-MX', 'es', 'nn', 'pt-br', 'zh'].map(getTableName)).toEqual(['es-419', 'es', 'nb', 'pt-BR', 'zh-Hans']);
});

it('translates every key into every language', async () => {
  // British English has no more than its own spellings.
  const names = tableNames.filter((name) => name !== 'en-GB');
  const tables = await Promise.all(names.map(async (name) => flatten((await loadLocaleTable(name))())));
  const missing = [...english.keys()].flatMap((key) => {
    const lacking = names.filter((_, index) => !tables[index]?.has(key));
    return lacking.length ? [`${key}: ${lacking.join(' ')}`] : [];
  });
  // A new text stands in English until its translations come. Only what goes to the stores waits for them.
  if (process.env.RELEASE) expect(missing, 'These tables lack texts').toEqual([]);
  // oxlint-disable-next-line no-console -- it is a list for whoever translates
  else if (missing.length > 0) console.warn(`Texts that these tables still lack:\n${missing.join('\n')}`);
});

describe.each(tableNames)('%s', async (name) => {
  const texts = flatten((await loadLocaleTable(name))());
  const findKeys = (isMeant: (text: string, key: string) => boolean) =>
    [...texts].filter(([key, text]) => isMeant(text, key)).map(([key]) => key);

  it('holds usable texts', () => {
    expect({
      whiteSpace: findKeys((text) => !text || text.trim() !== text || / {2}|[\u200e\u200f]/.test(text)),
      lineBreak: findKeys((text, key) => text.includes('\n') && `${name}: ${key}` !== TWO_LINES),
      placeholders: findKeys((text, key) => getPlaceholders(text) !== getPlaceholders(key)),
      otherBraces: findKeys((text) => /[{}]/.test(text.replace(/\{\{\w+\}\}/g, ''))),
    }).toEqual({ whiteSpace: [], lineBreak: [], placeholders: [], otherBraces: [] });

    if (name === 'en-GB') return;
    // Twelve months and seven days, none of them twice.
    const names = findKeys((_, key) => key.startsWith('calendar.') && !english.get(key)?.includes(' '));
    expect(new Set(names.map((key) => texts.get(key))).size).toBe(19);
  });

  if (name.startsWith('en')) return;

  it('is written in its language', () => {
    const letters = getLetters(name);
    const untranslated = findKeys((text, key) => text === english.get(key));
    expect(findKeys((text) => letters.test(text)).length / texts.size).toBeGreaterThan(0.9);
    expect(untranslated.length / texts.size).toBeLessThan(0.12);
    expect(untranslated.filter((key) => (english.get(key) ?? '').split(' ').length >= 4)).toEqual([]);
    // The learner has to find the app by its name in the device's settings, where Chinese has one of its own.
    const withoutName = findKeys((text, key) => !!english.get(key)?.includes('Mivora') && !text.includes('Mivora'));
    if (!name.startsWith('zh')) expect(withoutName).toEqual([]);
  });
});
