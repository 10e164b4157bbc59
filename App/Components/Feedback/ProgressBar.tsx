import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { loadingProperties, progressProperties } from 'App/Components/Accessibility/properties';
import { Locales } from 'App/Platform/Locales';

import { nativeDriver } from '../hooks/usePresence';

interface ProgressBarProps {
  /** From 0 to 1; without it the bar runs without end. */
  progress?: number;
  color: string;
  trackColor: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const RunningPart = ({ color }: { color: string }) => {
  const [width, setWidth] = useState(0);
  const [run] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(run, {
        toValue: 1,
        duration: 1400,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
      }),
    );
    animation.start();
    return () => animation.stop();
  }, [run]);
  // To beyond the far end.
  const way = Locales.isRightToLeft() ? -width : width;
  return (
    <View style={StyleSheet.absoluteFill} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <Animated.View
        style={[
          styles.running,
          {
            backgroundColor: color,
            transform: [{ translateX: run.interpolate({ inputRange: [0, 1], outputRange: [-0.4 * way, way] }) }],
          },
        ]}
      />
    </View>
  );
};

export const ProgressBar = ({ progress, color, trackColor, height = 3, style }: ProgressBarProps) => {
  const percent = progress === undefined ? undefined : Math.round(Math.min(1, Math.max(0, progress)) * 100);
  return (
    <View
      {...(percent === undefined ? loadingProperties() : progressProperties(percent / 100))}
      style={[styles.bar, { height, borderRadius: height / 2, backgroundColor: trackColor }, style]}
    >
      {percent === undefined ? (
        <RunningPart color={color} />
      ) : (
        <View style={[styles.done, { width: `${percent}%`, backgroundColor: color }]} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  done: { height: '100%' },
  running: { width: '40%', height: '100%' },
});
