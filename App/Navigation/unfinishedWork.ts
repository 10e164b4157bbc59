import { useEffect, useEffectEvent } from 'react';

/** Asks the learner, and calls `leave` only if they want to go. */
type AskToLeave = (leave: () => void) => void;

interface Guard {
  askToLeave: AskToLeave;
  /** It is on its way to the platform. */
  isSending: boolean;
  /** She has agreed to leave it. Its screen may be open until she is led away. */
  isGivenUp?: boolean;
  /** Of whoever has asked last: a second press or link finds the question open, and no other shows. */
  goOn?: () => void;
}

/** One screen can lie over another, and give way to it again. */
const guards: Guard[] = [];

/** For a screen that asks before it is left. Answers the function that ends this. */
export const guardWork = (askToLeave: AskToLeave, isSending = false) => {
  const guard: Guard = { askToLeave, isSending };
  guards.push(guard);
  return () => void guards.splice(guards.indexOf(guard), 1);
};

/** The same for a form, which has something to lose only while it is unfinished. */
export const useGuardedWork = (isUnfinished: boolean, askToLeave: AskToLeave, isSending = false) => {
  const ask = useEffectEvent(askToLeave);
  useEffect(() => (isUnfinished ? guardWork((leave) => ask(leave), isSending) : undefined), [isUnfinished, isSending]);
};

/** For whatever would move the learner by itself, such as a mandatory step: it waits until she has done. */
export const hasOpenWork = () => guards.some(({ isSending, isGivenUp }) => !isSending && !isGivenUp);

const ask = (guard: Guard) =>
  new Promise<void>((resolve) => {
    guard.isGivenUp = false;
    guard.goOn = resolve;
    guard.askToLeave(() => {
      guard.isGivenUp = true;
      guard.goOn?.();
    });
  });

/**
 * For what the learner wants herself, such as a link: it takes away all that is open, also below the screen in view. Never
 * settles for somebody who stays. What is being sent needs no screen to arrive, but without a connection it only waits, and
 * is lost.
 */
export const leaveWork = ({ isGoingOffline = false } = {}) => {
  const open = guards.filter(({ isSending }) => isGoingOffline || !isSending);
  const leaveAll = async () => {
    for (const guard of open) await ask(guard);
  };
  return open.length > 0 ? leaveAll() : undefined;
};
