export const onUncaughtError = (listener: (error: unknown) => void) => {
  if (typeof window === 'undefined') return;
  window.addEventListener('error', ({ error, message }) => listener(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
};
