import { StyleSheet } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { SpinnerRing } from 'App/Components/Feedback/Spinner';
import { Glide } from 'App/Components/Motion/Glide';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { LOADER_FADE, LOADER_HOLD, type LoaderPhase } from './useStartUpLoader';

export const StartUpLoader = ({ color, phase }: { color: string; phase: LoaderPhase }) => {
  if (phase === 'gone') return null;
  const isLeaving = phase === 'leaving';
  return (
    <Glide
      {...loadingProperties()}
      testID="start-up-loader"
      opacity={phase === 'shown' ? 1 : 0}
      delay={isLeaving ? LOADER_HOLD : 0}
      duration={LOADER_FADE}
      // On its way out it no longer keeps fingers from the screen below.
      style={[styles.layer, { backgroundColor: color, pointerEvents: isLeaving ? 'none' : 'auto' }]}
    >
      <SpinnerRing size={32} thickness={3} color={ColorsHelper.readableOn(color)} />
    </Glide>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
});
