import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBottomBar } from 'App/Components/Overlays/Snackbar/useBottomBar';

/** What stays at the foot of a text editor's screen, above its safe area. No message covers it. */
export const Foot = ({ children }: PropsWithChildren) => (
  <View onLayout={useBottomBar(useSafeAreaInsets().bottom)}>{children}</View>
);
