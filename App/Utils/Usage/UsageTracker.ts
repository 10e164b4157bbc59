import { Analytics } from 'App/Platform/Analytics';
import type { AnalyticsValue } from 'App/Platform/Analytics/types';

import type { UsageEvent } from './UsageEvents.types';

/** The platform that later events belong to. */
let originalDomain: string | undefined;

const toValue = (value: unknown): AnalyticsValue | undefined => {
  if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') return value;
  return value === undefined || value === null ? undefined : JSON.stringify(value);
};

const toParameters = (parameters: object): Record<string, AnalyticsValue> => {
  const sent: Record<string, AnalyticsValue> = originalDomain ? { original_domain: originalDomain } : {};
  for (const [name, parameter] of Object.entries(parameters)) {
    const value = toValue(parameter);
    if (value !== undefined) sent[name] = value;
  }
  return sent;
};

/** Reports what the learner does. Returns at once and never fails, so that nobody has to guard a call. */
export const trackUserActivity = (event: UsageEvent, parameters: object = {}): void => {
  try {
    Analytics.logEvent(event, toParameters(parameters));
  } catch {
    // A lost event must not disturb the learner.
  }
};

export const setOriginalDomain = (domain: string): void => {
  originalDomain = domain;
};

export const resetDomain = (): void => {
  originalDomain = undefined;
};
