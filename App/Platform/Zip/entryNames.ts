/** Absolute, also by a drive letter, or with a step upwards. Both kinds of slash separate. */
const POINTS_OUTSIDE = /^(?:[/\\]|[a-z]:[/\\])|(?:^|[/\\])\.\.(?:[/\\]|$)/i;

export const checkEntryNames = (names: readonly string[]): void => {
  if (names.some((name) => POINTS_OUTSIDE.test(name)))
    throw new Error('The archive holds a file that points out of its folder');
};
