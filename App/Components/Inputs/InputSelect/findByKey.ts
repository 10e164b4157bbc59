/**
 * Where a key leads in a list of choices, as in the browser's own: one up or down, to either end, or to the next choice
 * that begins with the letter.
 */
export const findByKey = (choices: readonly string[], place: number, key: string): number | undefined => {
  const last = choices.length - 1;
  if (key === 'ArrowDown') return Math.min(place + 1, last);
  if (key === 'ArrowUp') return Math.max(place - 1, 0);
  if (key === 'Home') return 0;
  if (key === 'End') return last;
  if (key.length !== 1 || key === ' ') return undefined;
  const begins = (choice: string) => choice.toLowerCase().startsWith(key.toLowerCase());
  const next = choices.findIndex((choice, index) => index > place && begins(choice));
  const first = next < 0 ? choices.findIndex(begins) : next;
  return first < 0 ? undefined : first;
};
