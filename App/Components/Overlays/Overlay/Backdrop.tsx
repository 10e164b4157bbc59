import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

/** The second press of a double press comes within this time. */
const DOUBLE_PRESS_MS = 500;

interface BackdropProps {
  onPress: () => void;
  testID?: string;
}

/** Beside what has opened over a screen: a press closes it. Keys and screen readers have other ways. */
export const Backdrop = ({ onPress, testID }: BackdropProps) => {
  const openedAt = useRef(0);
  useEffect(() => {
    openedAt.current = performance.now();
  }, []);
  return (
    <Pressable
      style={StyleSheet.absoluteFill}
      // Whoever presses a button twice wants to see what it opens.
      onPress={() => performance.now() > openedAt.current + DOUBLE_PRESS_MS && onPress()}
      accessible={false}
      tabIndex={-1}
      aria-hidden
      testID={testID}
    />
  );
};
