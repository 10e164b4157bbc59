import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';

import { FilterHeader } from './FilterHeader';
import type { FilterHeaderProps } from './LayoutModels.types';
import { useLayoutParams } from './useLayoutParams';

interface LayoutColumnProps {
  filterHeaderProps?: FilterHeaderProps | undefined;
  children: ReactNode;
}

/** The place of every list of items: as wide as the window, or a box in the middle of it, below its choices. */
export const LayoutColumn = ({ filterHeaderProps, children }: LayoutColumnProps) => {
  const { widgetWidth } = useLayoutParams();
  return (
    <View style={[styles.column, { width: widgetWidth }]}>
      {filterHeaderProps ? <FilterHeader {...filterHeaderProps} /> : null}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignSelf: 'center' } });
