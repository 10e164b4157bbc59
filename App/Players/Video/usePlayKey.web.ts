import { useEffect, useEffectEvent } from 'react';

const CONTROLS = 'a, button, input, textarea, [role="button"], [role="slider"], [role="dialog"]';

/** The space bar plays and pauses, as long as no control has it for itself. */
export const usePlayKey = (isActive: boolean, onPress: () => void): void => {
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isActive) return undefined;
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.repeat || (event.target as Element).closest(CONTROLS)) return;
      event.preventDefault();
      press();
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isActive]);
};
