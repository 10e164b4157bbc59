import type { NativeScrollEvent, ScrollView } from 'react-native';

/** How far a horizontal list has moved from its beginning: browsers count backwards where a language begins on the right. */
export const getDistance = ({ contentOffset }: Pick<NativeScrollEvent, 'contentOffset'>): number => Math.abs(contentOffset.x);

export const scrollToDistance = (list: ScrollView, distance: number): void => {
  const node: unknown = list.getScrollableNode();
  if (!(node instanceof HTMLElement)) return;
  node.scrollTo({ left: getComputedStyle(node).direction === 'rtl' ? -distance : distance, behavior: 'smooth' });
};
