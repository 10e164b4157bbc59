import { useEffect, useEffectEvent } from 'react';

/** Asks the learner, and calls `leave` only if they want to go. */
type AskToLeave = (leave: () => void) => void;

/** One screen can lie over another, and give way to it again. */
const guards: AskToLeave[] = [];

/** For a screen that asks before it is left. Answers the function that ends this. */
export const guardWork = (askToLeave: AskToLeave) => {
  guards.push(askToLeave);
  return () => void guards.splice(guards.indexOf(askToLeave), 1);
};

/** The same for a form, which has something to lose only while it is unfinished. */
export const useGuardedWork = (isUnfinished: boolean, askToLeave: AskToLeave) => {
  const ask = useEffectEvent(askToLeave);
  useEffect(() => (isUnfinished ? guardWork((leave) => ask(leave)) : undefined), [isUnfinished]);
};

/** For whatever moves the learner from outside, such as a link. Never settles for somebody who stays. */
export const leaveWork = () => {
  const ask = guards.at(-1);
  return ask && new Promise<void>(ask);
};
