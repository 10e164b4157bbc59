import { memo, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';

import { isMotionReduced } from 'App/Components/hooks/useReducedMotion';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { TypographyText } from '../../Text/TypographyText';
import { type ArcShape, type ChartEntry, toArcs } from './geometry';

const SIZE = 290;
const CENTRE = 90;
const RADIUS = 70;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const BAR_HEIGHT = 38;

interface PieChartProps {
  data: readonly ChartEntry[];
  /** Stands under the total in the middle. */
  totalLabel: string;
  /** The arcs and the bars of the legend grow when the chart appears. */
  animated?: boolean;
}

const ring: CircleProps = { cx: CENTRE, cy: CENTRE, r: RADIUS, strokeWidth: 7, fill: 'none' };
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** From 0 to 1 within a second, or 1 at once. */
const useGrowth = (isAnimated: boolean) => {
  const [growth] = useState(() => new Animated.Value(isAnimated ? 0 : 1));
  useEffect(() => {
    const animation = Animated.timing(growth, {
      toValue: 1,
      duration: isAnimated && !isMotionReduced() ? 1000 : 0,
      easing: Easing.linear,
      // It moves neither place nor opacity.
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [growth, isAnimated]);
  return growth;
};

const Arc = memo(({ color, start, share, growth }: ArcShape & { growth: Animated.Value }) => (
  <AnimatedCircle
    {...ring}
    stroke={color}
    strokeDasharray={`${CIRCUMFERENCE} ${CIRCUMFERENCE}`}
    strokeDashoffset={growth.interpolate({
      inputRange: [0, 1],
      outputRange: [CIRCUMFERENCE, CIRCUMFERENCE * (1 - share)],
    })}
    transform={`rotate(${start - 90} ${CENTRE} ${CENTRE})`}
  />
));

const Data = memo(({ label, value, color, growth }: ChartEntry & { growth: Animated.Value }) => (
  <View accessible role="listitem" style={styles.entry}>
    <View style={styles.barPlace}>
      <Animated.View style={[styles.bar, { backgroundColor: color, height: Animated.multiply(growth, BAR_HEIGHT) }]} />
    </View>
    <View style={styles.texts}>
      <TypographyText typography="subtitle" color="secondary">
        {label}
      </TypographyText>
      <TypographyText typography="title_02">{value}</TypographyText>
    </View>
  </View>
));

/** A ring of the entries' shares around their total, above a legend that says the same in words and numbers. */
export const PieChart = memo(({ data, totalLabel, animated = false }: PieChartProps) => {
  const growth = useGrowth(animated);
  const arcs = useMemo(() => toArcs(data), [data]);
  const total = data.reduce((sum, { value }) => sum + value, 0);
  return (
    <View style={styles.chart}>
      <View style={styles.drawing}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${2 * CENTRE} ${2 * CENTRE}`}>
            {arcs.length === 0 && <Circle {...ring} stroke={ColorsHelper.get('color_border_neutral')} />}
            {arcs.map((arc) => (
              <Arc key={arc.start} {...arc} growth={growth} />
            ))}
          </Svg>
        </View>
        <View accessible style={styles.total}>
          <TypographyText typography="title_01">{total}</TypographyText>
          <TypographyText typography="subtitle" color="secondary">
            {totalLabel}
          </TypographyText>
        </View>
      </View>
      <View role="list" style={styles.legend}>
        {data.map((entry) => (
          <Data key={entry.label} {...entry} growth={growth} />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  drawing: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  total: { alignItems: 'center' },
  legend: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: Spacing.md,
    paddingHorizontal: Spacing.md,
  },
  // Three side by side, unless a long word needs more room.
  entry: { minWidth: '33.3%', maxWidth: '100%', flexDirection: 'row', gap: Spacing.xs, paddingEnd: Spacing.xs },
  barPlace: { minHeight: BAR_HEIGHT, justifyContent: 'flex-end' },
  bar: { width: 4, borderRadius: 2 },
  texts: { flexShrink: 1 },
});
