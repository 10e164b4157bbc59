import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { progressProperties } from 'App/Components/Accessibility/properties';

interface ProgressRingProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  trackColor: string;
  size?: number;
  thickness?: number;
  children?: ReactNode;
}

export const ProgressRing = ({
  progress,
  color,
  trackColor,
  size = 24,
  thickness = 2,
  children,
}: ProgressRingProps) => {
  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const done = Math.min(1, Math.max(0, progress || 0));
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <View {...progressProperties(done)} style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={trackColor} />
        <Circle
          {...circle}
          stroke={color}
          strokeDasharray={`${length} ${length}`}
          strokeDashoffset={length * (1 - done)}
          strokeLinecap="round"
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
