import { I18nManager } from 'react-native';
import type { NativeScrollEvent, ScrollView } from 'react-native';

type Metrics = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

// Phones count from the left, whatever side a language begins on.
const mirror = (x: number, { contentSize, layoutMeasurement }: Metrics): number =>
  I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - x : x;

/** How far a horizontal list has moved from its beginning. */
export const getDistance = (metrics: Metrics): number => mirror(metrics.contentOffset.x, metrics);

export const scrollToDistance = (
  list: ScrollView,
  distance: number,
  metrics: Metrics | undefined,
  animated = true,
): void => list.scrollTo({ x: metrics ? mirror(distance, metrics) : distance, animated });
