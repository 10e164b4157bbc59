export interface Locales {
  /** Language tags such as "pt-BR", the preferred one first; never empty. */
  getPreferredLanguages: () => string[];
  /** Tells screen readers, the choice of glyphs and the layout which language the texts are in. */
  declareLanguage: (tag: string) => void;
  /** Whether screens begin on the right: on a phone where its system does, in a browser where the texts are read so. */
  isRightToLeft: () => boolean;
  /** A name such as "Europe/Rome". */
  getTimeZone: () => string;
  uses24HourClock: () => boolean;
}
