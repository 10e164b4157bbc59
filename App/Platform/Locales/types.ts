export interface Locales {
  /** Language tags such as "pt-BR", the preferred one first; never empty. */
  getPreferredLanguages: () => string[];
  /** Tells screen readers and the choice of glyphs which language the texts are in. */
  declareLanguage: (tag: string) => void;
  /** A name such as "Europe/Rome". */
  getTimeZone: () => string;
  uses24HourClock: () => boolean;
}
