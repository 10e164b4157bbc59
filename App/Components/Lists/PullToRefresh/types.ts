import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PullToRefreshProps = PropsWithChildren<{
  refreshing: boolean;
  onRefresh: () => void;
  style?: StyleProp<ViewStyle>;
}>;
