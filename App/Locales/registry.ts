import { localeTable_en } from './tables/en';
import type { LocaleTable } from './types';

/**
 * A language is its file and one line here. A browser fetches only the reader's table and a phone evaluates only that
 * one; a table is a function, whose every call builds a fresh copy.
 */
const tables: Record<string, () => Promise<() => LocaleTable>> = {
  am: async () => (await import('./tables/am')).localeTable_am,
  ar: async () => (await import('./tables/ar')).localeTable_ar,
  bg: async () => (await import('./tables/bg')).localeTable_bg,
  bs: async () => (await import('./tables/bs')).localeTable_bs,
  cs: async () => (await import('./tables/cs')).localeTable_cs,
  da: async () => (await import('./tables/da')).localeTable_da,
  de: async () => (await import('./tables/de')).localeTable_de,
  el: async () => (await import('./tables/el')).localeTable_el,
  'en-GB': async () => (await import('./tables/en-GB')).localeTable_en_GB,
  es: async () => (await import('./tables/es')).localeTable_es,
  'es-419': async () => (await import('./tables/es-419')).localeTable_es_419,
  et: async () => (await import('./tables/et')).localeTable_et,
  fa: async () => (await import('./tables/fa')).localeTable_fa,
  fi: async () => (await import('./tables/fi')).localeTable_fi,
  fr: async () => (await import('./tables/fr')).localeTable_fr,
  'fr-CA': async () => (await import('./tables/fr-CA')).localeTable_fr_CA,
  he: async () => (await import('./tables/he')).localeTable_he,
  hi: async () => (await import('./tables/hi')).localeTable_hi,
  hr: async () => (await import('./tables/hr')).localeTable_hr,
  hu: async () => (await import('./tables/hu')).localeTable_hu,
  id: async () => (await import('./tables/id')).localeTable_id,
  it: async () => (await import('./tables/it')).localeTable_it,
  ja: async () => (await import('./tables/ja')).localeTable_ja,
  kk: async () => (await import('./tables/kk')).localeTable_kk,
  km: async () => (await import('./tables/km')).localeTable_km,
  ko: async () => (await import('./tables/ko')).localeTable_ko,
  lt: async () => (await import('./tables/lt')).localeTable_lt,
  lv: async () => (await import('./tables/lv')).localeTable_lv,
  ms: async () => (await import('./tables/ms')).localeTable_ms,
  nb: async () => (await import('./tables/nb')).localeTable_nb,
  ne: async () => (await import('./tables/ne')).localeTable_ne,
  nl: async () => (await import('./tables/nl')).localeTable_nl,
  pa: async () => (await import('./tables/pa')).localeTable_pa,
  pl: async () => (await import('./tables/pl')).localeTable_pl,
  pt: async () => (await import('./tables/pt')).localeTable_pt,
  'pt-BR': async () => (await import('./tables/pt-BR')).localeTable_pt_BR,
  ro: async () => (await import('./tables/ro')).localeTable_ro,
  ru: async () => (await import('./tables/ru')).localeTable_ru,
  sk: async () => (await import('./tables/sk')).localeTable_sk,
  sl: async () => (await import('./tables/sl')).localeTable_sl,
  so: async () => (await import('./tables/so')).localeTable_so,
  sr: async () => (await import('./tables/sr')).localeTable_sr,
  sv: async () => (await import('./tables/sv')).localeTable_sv,
  sw: async () => (await import('./tables/sw')).localeTable_sw,
  th: async () => (await import('./tables/th')).localeTable_th,
  ti: async () => (await import('./tables/ti')).localeTable_ti,
  tr: async () => (await import('./tables/tr')).localeTable_tr,
  uk: async () => (await import('./tables/uk')).localeTable_uk,
  vi: async () => (await import('./tables/vi')).localeTable_vi,
  'zh-Hans': async () => (await import('./tables/zh-Hans')).localeTable_zh_Hans,
  'zh-Hant': async () => (await import('./tables/zh-Hant')).localeTable_zh_Hant,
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

/** The name of the table that a tag reads. */
export const getTableName = (tag: string): string => tableOfTag[tag] ?? (tag.startsWith('es-') ? 'es-419' : tag);

/** English has no line above: it is always there. */
export const loadLocaleTable = async (tag: string): Promise<() => LocaleTable> =>
  (await tables[getTableName(tag)]?.()) ?? localeTable_en;
