export const CN = 'CN';
export const ERROR_FIREBASE_DISABLED = 'Firebase not enabled';
/** One day, in seconds. */
export const DELTA_TIMESTAMP = 86400;
export const THIRTY_MINUTES = 1_800_000;
export const BRANDS_NEEDING_WORKAROUND: readonly string[] = ['redmi', 'xiaomi', 'poco', 'pocophone'];
