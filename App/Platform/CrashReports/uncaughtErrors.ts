interface ErrorUtils {
  getGlobalHandler: () => (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler: (handler: (error: unknown, isFatal?: boolean) => void) => void;
}

/** React Native's own place for what nobody caught; the app may end right after the listener returns. */
export const onUncaughtError = (listener: (error: unknown) => void) => {
  const { ErrorUtils: errors } = globalThis as typeof globalThis & { ErrorUtils?: ErrorUtils };
  const previous = errors?.getGlobalHandler();
  errors?.setGlobalHandler((error, isFatal) => {
    listener(error);
    previous?.(error, isFatal);
  });
};
