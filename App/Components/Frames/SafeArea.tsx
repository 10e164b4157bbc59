import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

export type SafeAreaEdge = 'top' | 'right' | 'bottom' | 'left';

export interface SafeAreaProps {
  contentColor?: string;
  safeAreaColor?: string;
  disable?: boolean;
  disabledEdges?: readonly SafeAreaEdge[];
  enabledEdges?: readonly SafeAreaEdge[];
}

/** Keeps its content clear of notches and system bars and paints the strips beside it. */
export const SafeArea = ({
  contentColor,
  safeAreaColor,
  disable = false,
  disabledEdges,
  enabledEdges,
  children,
}: PropsWithChildren<SafeAreaProps>) => {
  const insets = useSafeAreaInsets();
  const inset = (edge: SafeAreaEdge) => {
    const wanted = !disable && (edge !== 'bottom' || enabledEdges?.includes(edge)) && !disabledEdges?.includes(edge);
    return wanted ? insets[edge] : 0;
  };
  const [start, end] = Locales.isRightToLeft() ? (['right', 'left'] as const) : (['left', 'right'] as const);
  return (
    <View
      style={{
        flex: 1,
        backgroundColor: safeAreaColor ?? ColorsHelper.get('color_header_background_default'),
        paddingTop: inset('top'),
        paddingEnd: inset(end),
        paddingBottom: inset('bottom'),
        paddingStart: inset(start),
      }}
    >
      <View style={{ flex: 1, backgroundColor: contentColor }}>{children}</View>
    </View>
  );
};
