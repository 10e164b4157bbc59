import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export const TestIdWrapper = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <View testID={id}>{children}</View>
);
