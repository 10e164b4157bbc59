import { requireRecord } from '../answerFields';

/** A platform's own texts: category, then key, then text. Category, dot and key make a translation key. */
export type ServerTranslations = Record<string, Record<string, string>>;

/** One such text as the local database keeps it. */
export interface TranslationRow {
  category: string;
  key: string;
  translation: string;
}

/** Texts of the platform's web pages, of no use here. */
const webCategories = new Set(['footer', 'header']);

export const toServerTranslations = (raw: ServerTranslations): ServerTranslations =>
  Object.fromEntries(Object.entries(requireRecord(raw, 'data')).filter(([category]) => !webCategories.has(category)));

/** The platform writes placeholders in one, two or three braces, the translation lookup reads two. */
const normalizePlaceholders = (text: string): string => text.replace(/\{+/g, '{{').replace(/\}+/g, '}}');

/** A text that the platform left empty, or a whole category, costs itself and not the others. */
export const toTranslationRows = (translations: ServerTranslations): TranslationRow[] =>
  Object.entries(translations).flatMap(([category, texts]) =>
    Object.entries(texts ?? {})
      .filter(([, text]) => typeof text === 'string')
      .map(([key, text]) => ({ category, key, translation: normalizePlaceholders(text) })),
  );

/** The way back; a later row of the same category and key wins. */
export const fromTranslationRows = (rows: readonly TranslationRow[]): ServerTranslations => {
  const categories = new Map<string, Record<string, string>>();
  for (const { category, key, translation } of rows) {
    const texts = categories.get(category) ?? {};
    texts[key] = translation;
    categories.set(category, texts);
  }
  return Object.fromEntries(categories);
};
