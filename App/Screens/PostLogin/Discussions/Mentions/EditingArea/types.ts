import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EditingAreaProps extends PropsWithChildren {
  /** The learner has turned from the area to something else. */
  onEndEditing?: () => void;
  style?: StyleProp<ViewStyle>;
}
