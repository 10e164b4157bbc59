/** Asks the learner, and calls `leave` only if they want to go. */
type AskToLeave = (leave: () => void) => void;

let ask: AskToLeave | undefined;

/** For a screen that asks before it is left. Answers the function that ends this. */
export const guardWork = (askToLeave: AskToLeave) => {
  ask = askToLeave;
  return () => {
    if (ask === askToLeave) ask = undefined;
  };
};

/** For whatever moves the learner from outside, such as a link. Never settles for somebody who stays. */
export const leaveWork = () => ask && new Promise<void>(ask);
