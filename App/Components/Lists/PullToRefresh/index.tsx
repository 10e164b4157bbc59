import { RefreshControl } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import type { PullToRefreshProps } from './types';

/** The list that this belongs to adds its own style and, on Android, itself as the child. */
export const PullToRefresh = (props: PullToRefreshProps) => {
  const color = ColorsHelper.get('color_accent_primary');
  return (
    <RefreshControl
      {...props}
      tintColor={color}
      colors={[color]}
      progressBackgroundColor={ColorsHelper.get('color_layout_surface')}
    />
  );
};
