import type { localeTable_en } from './tables/en';

/** Texts by namespace and key. A table that lacks a key of the English one, or has another, does not compile. */
export type LocaleTable = ReturnType<typeof localeTable_en>;
