const overlays: (() => void)[] = [];

/** `onBack` answers the back key until the returned function is called. */
export const addOverlay = (onBack: () => void): (() => void) => {
  overlays.push(onBack);
  return () => {
    overlays.splice(overlays.indexOf(onBack), 1);
  };
};

/** The back key belongs to the overlay opened last, whatever has come up below it since. False when none is open. */
export const answerBackKey = (): boolean => {
  const newest = overlays.at(-1);
  newest?.();
  return newest !== undefined;
};
