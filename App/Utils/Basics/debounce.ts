/** Calls `run` once, when there has been no call for `delay` milliseconds. */
export const debounce = <Args extends unknown[]>(
  run: (...args: Args) => void,
  delay: number,
): ((...args: Args) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), delay);
  };
};
