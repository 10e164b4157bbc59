export interface Locales {
  /** Language tags such as "pt-BR", the preferred one first; never empty. */
  getPreferredLanguages: () => string[];
  /** A name such as "Europe/Rome". */
  getTimeZone: () => string;
  uses24HourClock: () => boolean;
}
