import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

import { i18n } from './i18n';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(utc);

/**
 * Some languages bend a month's name beside its day, as "January's". The library knows their months as they stand
 * alone, which the client never shows.
 */
const withBentMonths = (locale: object, months: string) => Object.assign(locale, { months: months.split(' ') });

/** Month names, formats and phrases by language tag. Only the reader's own is evaluated. */
const localeLoaders: Record<string, () => unknown> = {
  ar: () => require('dayjs/locale/ar'),
  am: () => require('dayjs/locale/am'),
  bg: () => require('dayjs/locale/bg'),
  // The library's Bosnian has no phrases for relative times.
  bs: () => Object.assign(require('dayjs/locale/bs'), { relativeTime: require('dayjs/locale/hr').relativeTime }),
  cs: () =>
    withBentMonths(
      require('dayjs/locale/cs'),
      'ledna února března dubna května června července srpna září října listopadu prosince',
    ),
  da: () => require('dayjs/locale/da'),
  de: () => require('dayjs/locale/de'),
  el: () =>
    withBentMonths(
      require('dayjs/locale/el'),
      'Ιανουαρίου Φεβρουαρίου Μαρτίου Απριλίου Μαΐου Ιουνίου Ιουλίου Αυγούστου Σεπτεμβρίου Οκτωβρίου Νοεμβρίου Δεκεμβρίου',
    ),
  'en-gb': () => require('dayjs/locale/en-gb'),
  es: () => require('dayjs/locale/es'),
  'es-do': () => require('dayjs/locale/es-do'),
  'es-mx': () => require('dayjs/locale/es-mx'),
  'es-pr': () => require('dayjs/locale/es-pr'),
  et: () => require('dayjs/locale/et'),
  fa: () => require('dayjs/locale/fa'),
  fi: () => require('dayjs/locale/fi'),
  'fr-ca': () => require('dayjs/locale/fr-ca'),
  fr: () => require('dayjs/locale/fr'),
  he: () => require('dayjs/locale/he'),
  hi: () => require('dayjs/locale/hi'),
  hr: () =>
    withBentMonths(
      require('dayjs/locale/hr'),
      'siječnja veljače ožujka travnja svibnja lipnja srpnja kolovoza rujna listopada studenoga prosinca',
    ),
  hu: () => require('dayjs/locale/hu'),
  id: () => require('dayjs/locale/id'),
  it: () => require('dayjs/locale/it'),
  ja: () => require('dayjs/locale/ja'),
  kk: () => require('dayjs/locale/kk'),
  ko: () => require('dayjs/locale/ko'),
  lt: () => require('dayjs/locale/lt'),
  lv: () => require('dayjs/locale/lv'),
  ms: () => require('dayjs/locale/ms'),
  nb: () => require('dayjs/locale/nb'),
  nn: () => require('dayjs/locale/nn'),
  ne: () => require('dayjs/locale/ne'),
  nl: () => require('dayjs/locale/nl'),
  km: () => require('dayjs/locale/km'),
  pl: () => require('dayjs/locale/pl'),
  pt: () => require('dayjs/locale/pt'),
  'pt-br': () => require('dayjs/locale/pt-br'),
  ro: () => require('dayjs/locale/ro'),
  ru: () => require('dayjs/locale/ru'),
  sk: () =>
    withBentMonths(
      require('dayjs/locale/sk'),
      'januára februára marca apríla mája júna júla augusta septembra októbra novembra decembra',
    ),
  sl: () => require('dayjs/locale/sl'),
  sr: () => require('dayjs/locale/sr'),
  sv: () => require('dayjs/locale/sv'),
  sw: () => require('dayjs/locale/sw'),
  th: () => require('dayjs/locale/th'),
  tr: () => require('dayjs/locale/tr'),
  uk: () => require('dayjs/locale/uk'),
  vi: () => require('dayjs/locale/vi'),
  pa: () => require('dayjs/locale/pa-in'),
  'zh-hans': () => require('dayjs/locale/zh-cn'),
  'zh-hant': () => require('dayjs/locale/zh-tw'),
};

const sharedLocales: Record<string, string> = { no: 'nb', zh: 'zh-hans' };

/** The name of the date locale for a language tag, loaded; British English when the date library doesn't know it. */
export const loadDateLocale = (languageTag: string): string => {
  const tag = languageTag.toLowerCase();
  if (tag === 'en') return tag;
  const name = [sharedLocales[tag], tag, tag.startsWith('es-') ? 'es' : undefined].find(
    (known) => known && known in localeLoaders,
  );
  const load = localeLoaders[name ?? 'en-gb'];
  const locale: unknown = load?.();
  return typeof locale === 'object' && locale !== null && 'name' in locale ? String(locale.name) : 'en';
};

dayjs.locale(loadDateLocale(i18n.languageTag));

/** The date library in the reader's language. */
export { dayjs };
