import { useEffect, useEffectEvent } from 'react';

/** Asks the learner, and calls `leave` only if they want to go. */
type AskToLeave = (leave: () => void) => void;

interface Guard {
  askToLeave: AskToLeave;
  /** It is on its way to the platform. */
  isSending: boolean;
}

/** One screen can lie over another, and give way to it again. */
const guards: Guard[] = [];

/** For a screen that asks before it is left. Answers the function that ends this. */
export const guardWork = (askToLeave: AskToLeave, isSending = false) => {
  const guard = { askToLeave, isSending };
  guards.push(guard);
  return () => void guards.splice(guards.indexOf(guard), 1);
};

/** The same for a form, which has something to lose only while it is unfinished. */
export const useGuardedWork = (isUnfinished: boolean, askToLeave: AskToLeave, isSending = false) => {
  const ask = useEffectEvent(askToLeave);
  useEffect(() => (isUnfinished ? guardWork((leave) => ask(leave), isSending) : undefined), [isUnfinished, isSending]);
};

/**
 * For whatever moves the learner from outside, such as a link. Never settles for somebody who stays. What is being sent needs
 * no screen to arrive, but without a connection it only waits, and is lost.
 */
export const leaveWork = ({ isGoingOffline = false } = {}) => {
  const guard = guards.findLast(({ isSending }) => isGoingOffline || !isSending);
  return guard && new Promise<void>(guard.askToLeave);
};
