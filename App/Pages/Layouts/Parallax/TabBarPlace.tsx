import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { inertInBrowser } from 'App/Components/Accessibility/Coverable';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';

import { type Collapse, useIsCollapsed } from './useCollapse';

interface TabBarPlaceProps {
  collapse: Collapse;
  /** Below the header bar, at this distance from the top; without it the tabs scroll with the page. */
  pinnedAt?: number;
}

/** One of the two places of the tabs. Only one at a time is there for fingers, keys and screen readers. */
export const TabBarPlace = ({ collapse, pinnedAt, children }: PropsWithChildren<TabBarPlaceProps>) => {
  const isPinned = pinnedAt !== undefined;
  const isOff = useIsCollapsed(collapse) !== isPinned;
  return (
    <Animated.View
      aria-hidden={isOff}
      {...inertInBrowser(isOff)}
      style={[
        isPinned && [styles.pinned, ElevationStyles.get(2), { top: pinnedAt, opacity: collapse.opacity }],
        isOff && styles.off,
      ]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pinned: { position: 'absolute', start: 0, end: 0, zIndex: 1 },
  off: { pointerEvents: 'none' },
});
