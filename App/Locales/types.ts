import type { localeTable_en } from './tables/en';

/** Texts by namespace and key. */
export type EnglishTable = ReturnType<typeof localeTable_en>;

/** A translation. English shows through where it lacks a text; a key that English doesn't have does not compile. */
export type LocaleTable = { [N in keyof EnglishTable]?: Partial<EnglishTable[N]> };
