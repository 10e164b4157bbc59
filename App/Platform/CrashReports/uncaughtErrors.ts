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

/** React Native's own place for what nobody caught; the app may end right after the listener returns. */
export const onUncaughtError = (listener: (error: unknown) => void) => {
  const { ErrorUtils: errors, HermesInternal: hermes } = globalThis as {
    ErrorUtils?: ErrorUtils;
    HermesInternal?: Hermes;
  };
  const previous = errors?.getGlobalHandler();
  errors?.setGlobalHandler((error, isFatal) => {
    listener(error);
    previous?.(error, isFatal);
  });
  // The engine has one watcher of promises. React Native takes it while developing, and leaves it empty in a release.
  if (!__DEV__)
    hermes?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, rejection) => listener(rejection),
    });
};
