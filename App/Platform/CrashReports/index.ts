import {
  type Crashlytics,
  getCrashlytics,
  recordError as sendError,
  setAttributes,
} from '@react-native-firebase/crashlytics';

import { hasFirebase } from '../shared/firebase';
import type { CrashReports as Contract } from './types';

interface ErrorUtils {
  getGlobalHandler: () => (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler: (handler: (error: unknown, isFatal?: boolean) => void) => void;
}

interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, rejection: unknown) => void;
  }) => void;
}

let service: Crashlytics | undefined;

/** Once it is there, the service watches uncaught errors by itself, and hands each on to the handler before it. */
const getService = () => {
  service ??= getCrashlytics();
  return service;
};

const recordError = (error: unknown) => {
  const known = error instanceof Error ? error : new Error(String(error));
  if (hasFirebase()) sendError(getService(), known);
  // Only the text: the error of a request also holds the learner's token.
  // oxlint-disable-next-line no-console -- for developers, and where no service takes the reports
  if (__DEV__ || !hasFirebase()) console.error(known.stack || `${known.name}: ${known.message}`);
};

/** No start waits for the service: the first uncaught error brings it in, and then goes through it. */
const watchErrors = (errors: ErrorUtils) => {
  const previous = errors.getGlobalHandler();
  errors.setGlobalHandler((error, isFatal) => {
    if (service) {
      previous(error, isFatal);
      return;
    }
    getService();
    errors.getGlobalHandler()(error, isFatal);
  });
};

export const CrashReports: Contract = {
  isAvailable: hasFirebase,
  setAttributes(attributes) {
    if (hasFirebase()) setAttributes(getService(), attributes).catch(() => undefined);
  },
  recordError,
  watch() {
    const { ErrorUtils: errors, HermesInternal: hermes } = globalThis as {
      ErrorUtils?: ErrorUtils;
      HermesInternal?: Hermes;
    };
    if (errors && hasFirebase()) watchErrors(errors);
    // The engine has one watcher of promises. React Native takes it while developing, and leaves it empty in a release.
    if (!__DEV__)
      hermes?.enablePromiseRejectionTracker?.({
        allRejections: true,
        onUnhandled: (_, rejection) => recordError(rejection),
      });
  },
};
