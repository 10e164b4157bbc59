import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';

import { FilterHeader } from './FilterHeader';
import type { FilterHeaderProps } from './LayoutModels.types';
import { getPanelEdge } from './panelEdge';
import { useLayoutParams } from './useLayoutParams';

interface LayoutColumnProps {
  filterHeaderProps?: FilterHeaderProps | undefined;
  /** For items that have no ground of their own. */
  hasGround?: boolean;
  children: ReactNode;
}

/** The place of every list of items: as wide as the window, or a box in the middle of it, below its choices. */
export const LayoutColumn = ({ filterHeaderProps, hasGround, children }: LayoutColumnProps) => {
  const { widgetWidth, isBoxed } = useLayoutParams();
  return (
    <View
      style={[
        styles.column,
        { width: widgetWidth },
        hasGround && [
          isBoxed ? styles.box : getPanelEdge().edge,
          { backgroundColor: ColorsHelper.get('color_layout_surface') },
        ],
      ]}
    >
      {filterHeaderProps ? <FilterHeader {...filterHeaderProps} /> : null}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignSelf: 'center' }, box: { borderRadius: Radius.radius_large } });
