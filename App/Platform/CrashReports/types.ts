export interface CrashReports {
  /** Whether errors are sent anywhere in this edition. */
  isAvailable: () => boolean;
  /** Go with every later report, beside those set before. */
  setAttributes: (attributes: Record<string, string>) => void;
  recordError: (error: unknown) => void;
  /** Reports what nobody caught; call it once at start. */
  watch: () => void;
}
