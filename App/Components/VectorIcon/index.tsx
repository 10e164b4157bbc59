import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { FontIcon } from '../FontIcon';

import type { StyleProp, TextStyle } from 'react-native';

export interface VectorIconProps {
  /** An icon's class text, such as "zmdi zmdi-book". */
  icon: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export const VectorIcon = ({ size, style }: VectorIconProps) => <FontIcon name="error" size={size} color={ColorsHelper.get('color_icon_error')} style={style} />;
