import { Animated, StyleSheet } from 'react-native';

import { SpinnerRing } from 'App/Components/Spinner';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

interface StartUpLoaderProps {
  color: string;
  opacity: Animated.Value;
  /** On its way out it no longer keeps fingers from the screen below. */
  isLeaving: boolean;
}

export const StartUpLoader = ({ color, opacity, isLeaving }: StartUpLoaderProps) => (
  <Animated.View
    role="progressbar"
    aria-busy
    style={[styles.layer, { opacity, backgroundColor: color, pointerEvents: isLeaving ? 'none' : 'auto' }]}
  >
    <SpinnerRing size={32} thickness={3} color={ColorsHelper.readableOn(color)} />
  </Animated.View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
});
