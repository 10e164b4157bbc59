import { View } from 'react-native';
import type { PropsWithChildren } from 'react';

export const TestIdWrapper = ({ id, children }: PropsWithChildren<{ id: string }>) => <View testID={id}>{children}</View>;
