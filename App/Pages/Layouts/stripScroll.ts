import type { NativeScrollEvent, ScrollView } from 'react-native';

import { Locales } from 'App/Platform/Locales';

type Sizes = Pick<NativeScrollEvent, 'contentSize' | 'layoutMeasurement'>;

// Phones count from the left, whatever side a language begins on.
const mirror = (x: number, { contentSize, layoutMeasurement }: Sizes): number =>
  Locales.isRightToLeft() ? contentSize.width - layoutMeasurement.width - x : x;

/** How far a horizontal list has moved from its beginning. */
export const getDistance = (event: Sizes & Pick<NativeScrollEvent, 'contentOffset'>): number =>
  mirror(event.contentOffset.x, event);

export const scrollToDistance = (list: ScrollView, distance: number, sizes: Sizes | undefined, animated = true): void =>
  list.scrollTo({ x: sizes ? mirror(distance, sizes) : distance, animated });
