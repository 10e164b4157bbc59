import NativeSlider from '@react-native-community/slider';
import { StyleSheet } from 'react-native';

import type { SliderProps } from './types';

export const Slider = ({ value, maximum, isDisabled = false, color, trackColor, ...props }: SliderProps) => (
  <NativeSlider
    style={styles.slider}
    value={value}
    maximumValue={maximum || 1}
    disabled={isDisabled}
    tapToSeek
    thumbTintColor={color}
    minimumTrackTintColor={color}
    maximumTrackTintColor={trackColor}
    testID={props.testID}
    accessibilityLabel={props.accessibilityLabel}
    accessibilityValue={{ text: props.spokenValue }}
    onSlidingStart={() => props.onSlidingStart()}
    onValueChange={props.onSlide}
    onSlidingComplete={props.onSlidingComplete}
  />
);

const styles = StyleSheet.create({ slider: { flex: 1, height: 44 } });
