import type { CrashReports as Contract } from './CrashReports.types';
import { onUncaughtError } from './uncaughtErrors';
import { isReporting, keepUnsentReports, report } from './usageReports';

let attributes: Record<string, string> = {};

const recordError = (error: unknown) => {
  const { name, message, stack = '' } = error instanceof Error ? error : new Error(String(error));
  report('error', name, { ...attributes, message, stack });
  // Without an address for reports, whoever runs the client reads them here. Never the whole error: a failed request
  // carries its access token.
  // oxlint-disable-next-line no-console
  if (!isReporting()) console.warn(stack || `${name}: ${message}`);
  // Only the text: the error of a request also holds the learner's token.
  // oxlint-disable-next-line no-console -- where no service takes the reports, the console shows them
  if (!isReporting()) console.error(stack || `${name}: ${message}`);
};

export const CrashReports: Contract = {
  isAvailable: isReporting,
  setAttributes(added) {
    attributes = { ...attributes, ...added };
  },
  recordError,
  watch: () =>
    onUncaughtError((error) => {
      recordError(error);
      keepUnsentReports();
    }),
};
