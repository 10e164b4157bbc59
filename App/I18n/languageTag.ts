import { languageTags } from 'App/Locales/registry';

/** Regions where Chinese is written in the traditional script, when the device doesn't name the script itself. */
const traditionalChinese = /^zh-(tw|hk|mo)$/;

/** The regions that read English dates month first, and American words; all others share those of Britain. */
const americanEnglish = /^en-(us|ca|ph|pr|gu|vi|as|mp|um)$/;

/** A device tag and its shorter forms, most exact first: "fr-Latn-CA" gives itself, "fr-CA", "fr-Latn", "fr". */
const candidatesOf = (tag: string): string[] => {
  const [language = '', ...parts] = tag.replaceAll('_', '-').toLowerCase().split('-');
  const script = parts.find((part) => part.length === 4);
  const region = parts.find((part) => /^([a-z]{2}|\d{3})$/.test(part));
  const withRegion = region ? [`${language}-${region}`] : [];
  const withScript = script ? [`${language}-${script}`] : [];
  const chinese = !script && traditionalChinese.test(withRegion[0] ?? '') ? ['zh-hant'] : [];
  const british = language === 'en' && region && !americanEnglish.test(`en-${region}`) ? ['en-gb'] : [];
  return [tag.toLowerCase(), ...withRegion, ...withScript, ...chinese, ...british, language];
};

/** The known tag that suits the reader best, by the order of the preferred languages. */
export const findLanguageTag = (preferred: readonly string[]): string => {
  for (const candidate of preferred.flatMap(candidatesOf)) {
    const tag = languageTags.find((known) => known.toLowerCase() === candidate);
    if (tag) return tag;
  }
  return 'en';
};
