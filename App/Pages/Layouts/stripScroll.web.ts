import type { NativeScrollEvent, ScrollView } from 'react-native';

/** How far a horizontal list has moved from its beginning: browsers count backwards where a language begins on the right. */
export const getDistance = ({ contentOffset }: Pick<NativeScrollEvent, 'contentOffset'>): number =>
  Math.abs(contentOffset.x);

export const scrollToDistance = (list: ScrollView, distance: number, _sizes?: unknown, animated = true): void => {
  const node: unknown = list.getScrollableNode();
  const isMirrored = node instanceof HTMLElement && getComputedStyle(node).direction === 'rtl';
  list.scrollTo({ x: isMirrored ? -distance : distance, animated });
};
