export type AnalyticsValue = string | number | boolean;

/** Never fails: a lost event is no business of the learner's. */
export interface Analytics {
  logEvent: (name: string, parameters?: Record<string, AnalyticsValue>) => void;
}
