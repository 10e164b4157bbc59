import { useEffect, useEffectEvent, useRef } from 'react';

/** Asks the learner, and calls `leave` only if they want to go. */
type AskToLeave = (leave: () => void) => void;

interface Guard {
  askToLeave: AskToLeave;
  /** It is on its way to the platform. */
  isSending: () => boolean;
  /** She has agreed to leave it. Its screen may be open until she is led away. */
  isGivenUp?: boolean;
  /** Where she has wanted to go last: a second press or link finds the question open, and no other shows. */
  goOn?: () => void;
}

/** One screen can lie over another, and give way to it again. */
const guards: Guard[] = [];

const ask = (guard: Guard, goOn: () => void) => {
  guard.isGivenUp = false;
  guard.goOn = goOn;
  guard.askToLeave(() => guard.goOn?.());
};

/** For a screen that asks before it is left, until `end`. Its own way out goes through `askFirst`. */
export const guardWork = (askToLeave: AskToLeave, isSending = () => false) => {
  const guard: Guard = { askToLeave, isSending };
  guards.push(guard);
  return {
    askFirst: (goOn: () => void) => ask(guard, goOn),
    end: () => void guards.splice(guards.indexOf(guard), 1),
  };
};

/** The same for a form, which has something to lose only while it is unfinished. Answers `askFirst`. */
export const useGuardedWork = (isUnfinished: boolean, askToLeave: AskToLeave, isSending = false) => {
  const work = useRef<ReturnType<typeof guardWork>>(undefined);
  const askNow = useEffectEvent(askToLeave);
  const isSendingNow = useEffectEvent(() => isSending);
  useEffect(() => {
    if (!isUnfinished) return undefined;
    const guarded = guardWork(
      (leave) => askNow(leave),
      () => isSendingNow(),
    );
    work.current = guarded;
    return () => {
      work.current = undefined;
      guarded.end();
    };
  }, [isUnfinished]);
  return (leave: () => void) => (work.current ? work.current.askFirst(leave) : leave());
};

/** For whatever would move the learner by itself, such as a mandatory step: it waits until she has done. */
export const hasOpenWork = () => guards.some(({ isSending, isGivenUp }) => !isSending() && !isGivenUp);

/**
 * For what the learner wants herself, such as a link: it takes away all that is open, also below the screen in view. Never
 * settles for somebody who stays. What is being sent needs no screen to arrive, but without a connection it only waits, and
 * is lost. While she `isBeingLed` away already, she isn't asked again.
 */
export const leaveWork = ({ isGoingOffline = false, isBeingLed = false } = {}) => {
  const open = guards.filter(
    ({ isSending, isGivenUp }) => (isGoingOffline || !isSending()) && !(isBeingLed && isGivenUp),
  );
  const leaveAll = async () => {
    for (const guard of open) await new Promise<void>((resolve) => ask(guard, resolve));
    for (const guard of open) guard.isGivenUp = true;
  };
  return open.length > 0 ? leaveAll() : undefined;
};
