/** A page out of view draws no frames; its work goes on all the same. */
const LONGEST_WAIT = 1000;

/** Runs `work` once what has been rendered is on the screen. */
export const afterNextFrame = (work: () => void) => {
  let isDone = false;
  const run = () => {
    if (isDone) return;
    isDone = true;
    work();
  };
  requestAnimationFrame(() => setTimeout(run, 0));
  setTimeout(run, LONGEST_WAIT);
};
