import { loadLocaleTable } from 'App/Locales/registry';
import { localeTable_en } from 'App/Locales/tables/en';
import type { EnglishTable, LocaleTable } from 'App/Locales/types';
import { Locales } from 'App/Platform/Locales';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { look } from 'App/Utils/Basics/look';

import { findLanguageTag } from './languageTag';

/** Namespace, dot, key. A misspelt key doesn't compile. */
export type TranslationKey = {
  [N in keyof EnglishTable]: `${N}.${keyof EnglishTable[N] & string}`;
}[keyof EnglishTable];

export type TranslationOptions = Record<string, string | number | undefined>;

/** Texts by namespace and key, as the platform sends them. */
export type ServerTranslations = Record<string, Record<string, string>>;

let languageTag: string | undefined;
/** The reader's own, once it is there. */
let buildOwnTable: (() => LocaleTable) | undefined;
let platformTexts: ServerTranslations = {};
/** Put together when one is looked up: the platform's over the reader's, and these over the English ones. */
let texts: ServerTranslations | undefined;

/** Changes `lower`, so that `upper` shows where it has a text. */
const layOver = (lower: ServerTranslations, upper: Partial<ServerTranslations>): ServerTranslations => {
  for (const [namespace, entries] of Object.entries(upper)) lower[namespace] = { ...lower[namespace], ...entries };
  return lower;
};

const putTogether = () => layOver(layOver(localeTable_en(), buildOwnTable?.() ?? {}), platformTexts);

const change = () => {
  texts = undefined;
  look.revision += 1;
};

const getLanguageTag = () => (languageTag ??= findLanguageTag(Locales.getPreferredLanguages()));

/** Letters and marks that are read from the right. */
const rightToLeft = /[\u0590-\u08ff\u200f\ufb1d-\ufdff\ufe70-\ufefc]/;

/** Keeps a value in one piece within a text of the other direction: an Arabic date would be torn apart in an English one. */
const isolate = (value: string, text: string) => (rightToLeft.test(text + value) ? `\u2068${value}\u2069` : value);

const fill = (text: string, options: TranslationOptions) =>
  text.replace(/\{\{([^{}]+)\}\}/g, (placeholder, name: string) => {
    const value = options[name.trim()];
    return value === undefined ? placeholder : isolate(String(value), text);
  });

/** For keys that are put together at run time, for instance from a word of the platform. */
export const tUntyped = (key: string, options?: TranslationOptions): string => {
  texts ??= putTogether();
  const dot = key.indexOf('.');
  if (dot < 0) return '';
  const namespace = key.slice(0, dot);
  const entry = key.slice(dot + 1);
  const text = getOwn(getOwn(texts, namespace) ?? {}, entry);
  if (text === undefined) return entry.charAt(0).toUpperCase() + entry.slice(1);
  return options ? fill(text, options) : text;
};

export const t = (key: TranslationKey, options?: TranslationOptions): string => tUntyped(key, options);

/** The language code that the platform knows the reader's language by. */
const languageTagForAPI = (): string => {
  const tag = getLanguageTag().toLowerCase();
  if (tag === 'zh-hans' || tag === 'zh') return 'zh';
  if (tag === 'zh-hant') return 'zh-Hant';
  if (tag === 'nn' || tag === 'nb') return 'no';
  return tag.includes('es-') ? 'es-419' : tag;
};

const isReadersLanguage = (code: string): boolean => {
  const tag = getLanguageTag().toLowerCase();
  const lowerCode = code.toLowerCase();
  if (lowerCode === 'zh') return tag === 'zh' || tag === 'zh-hans';
  if (lowerCode === 'no') return ['no', 'nn', 'nb'].includes(tag);
  if (lowerCode === 'es-419') return tag.includes('es-');
  return lowerCode === tag;
};

/** Picks the reader's text from a record of texts by language code. */
const getTranslationFromObject = (
  translations: Record<string, string | null | undefined> | null | undefined,
  fallback: string,
  strict = false,
): string | undefined => {
  const record = translations ?? {};
  const find = (isMeant: (code: string) => boolean) => record[Object.keys(record).find(isMeant) ?? ''];
  // Who reads British English would rather have the American text than the platform's Italian.
  const language = getLanguageTag()
    .toLowerCase()
    .replace(/-([a-z]{2}|\d{3})$/, '');
  return (
    find(isReadersLanguage) ||
    find((code) => code.toLowerCase() === language) ||
    record[fallback] ||
    (strict ? undefined : Object.values(record).find(Boolean)) ||
    undefined
  );
};

/** A browser that doesn't get the table by then starts without it. */
const TABLE_PATIENCE_MS = 8000;

const loadReadersTable = async () => {
  const table = await new Promise<(() => LocaleTable) | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), TABLE_PATIENCE_MS);
    void loadLocaleTable(getLanguageTag())
      .then(resolve, () => resolve(undefined))
      .finally(() => clearTimeout(timer));
  });
  // English texts are better than no client.
  if (!table) return;
  buildOwnTable = table;
  change();
  Locales.declareLanguage(getLanguageTag());
};

/** In capitals by the rules of the reader's language: the Turkish "i" keeps its dot, Greek letters lose their accents. */
export const toCapitals = (text: string): string => text.toLocaleUpperCase(getLanguageTag());

export const i18n = {
  /** Fixed for the life of the process. */
  get languageTag() {
    return getLanguageTag();
  },
  /** Called before any text is looked up. Readers of English have nothing to wait for. */
  config: (): Promise<void> | undefined => (getLanguageTag() === 'en' ? undefined : loadReadersTable()),
  /** Lays the platform's own texts over the built-in ones; those of an earlier merge are gone. */
  merge: (serverTranslations: ServerTranslations): void => {
    if (isDeepEqual(serverTranslations, platformTexts)) return;
    platformTexts = serverTranslations;
    change();
  },
  t,
  languageTagForAPI,
  getTranslationFromObject,
};
