import { isReporting, keepUnsentReports, report } from '../shared/usageReports';
import type { CrashReports as Contract } from './types';

let attributes: Record<string, string> = {};

const recordError = (error: unknown) => {
  const { name, message, stack = '' } = error instanceof Error ? error : new Error(String(error));
  report('error', name, { ...attributes, message, stack });
  // Only the text: the error of a request also holds the learner's token.
  // oxlint-disable-next-line no-console -- where no service takes the reports, the console shows them
  if (!isReporting()) console.error(stack || `${name}: ${message}`);
};

const recordUncaught = (error: unknown) => {
  recordError(error);
  keepUnsentReports();
};

export const CrashReports: Contract = {
  isAvailable: isReporting,
  setAttributes(added) {
    attributes = { ...attributes, ...added };
  },
  recordError,
  watch() {
    if (typeof window === 'undefined') return;
    window.addEventListener('error', ({ error, message }) => recordUncaught(error ?? message));
    window.addEventListener('unhandledrejection', ({ reason }) => recordUncaught(reason));
  },
};
