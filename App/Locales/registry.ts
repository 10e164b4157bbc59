import { localeTable_en } from './tables/en';

export type LocaleTable = ReturnType<typeof localeTable_en>;

/**
 * The tables written so far; each call builds a fresh copy, so only the chosen table costs time at the start.
 * A language is added by its file and one line here. Until then its readers see the English texts.
 */
const tables: Record<string, () => LocaleTable> = {
  en: localeTable_en,
};

/** Tags that share the table of another tag. */
const tableOfTag: Record<string, string> = {
  nn: 'nb',
  no: 'nb',
  'pt-br': 'pt-BR',
  zh: 'zh-Hans',
};

const tags = `ar am bg bs cs da de el en-GB en
  es es-UN es-419 es-AR es-BO es-CL es-CO es-CR es-DO es-EC es-SV es-GT es-HN es-MX es-NI es-PA es-PY es-PE es-PR es-UY es-VE
  et fa fi fr-CA fr he hi hr hu id it ja kk ko lt lv ms nb nn no ne nl km pa pl pt pt-BR pt-br ro ru sk sl so sr sv sw th ti
  tr uk vi zh-Hans zh-Hant zh`;

/** Every language tag that the client answers to. */
export const languageTags: readonly string[] = tags.split(/\s+/);

export const getLocaleTable = (tag: string): LocaleTable => {
  const name = tableOfTag[tag] ?? (tag.startsWith('es-') ? 'es-419' : tag);
  return (tables[name] ?? localeTable_en)();
};
