import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated } from 'react-native';

import { useSwitch } from 'App/Components/hooks/useSwitch';

interface HoldableRowProps {
  /** Whether the hold still lasts; the owner ends it. */
  isLongPressActive?: boolean;
  onLongPress: () => void;
  /** Draws the row with the handler for its long press. */
  children: (hold: () => void) => ReactNode;
}

/** A row that shrinks a little when it is held, until its owner lets it go. */
export const HoldableRow = ({ isLongPressActive = false, onLongPress, children }: HoldableRowProps) => {
  const [held, setHeld] = useState(false);
  const [wasActive, setWasActive] = useState(isLongPressActive);
  if (wasActive !== isLongPressActive) {
    setWasActive(isLongPressActive);
    if (!isLongPressActive) setHeld(false);
  }
  const progress = useSwitch(held, 200);
  const hold = () => {
    setHeld(true);
    onLongPress();
  };
  return (
    <Animated.View
      style={{ transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0.95] }) }] }}
    >
      {children(hold)}
    </Animated.View>
  );
};
