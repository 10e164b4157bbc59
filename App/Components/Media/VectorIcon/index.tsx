import type { StyleProp, TextStyle } from 'react-native';

import { GlyphText } from 'App/Components/Text/GlyphText';
import { getClassGlyph } from 'App/Theme/classIcons';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { FontIcon } from '../FontIcon';
import { useIconClassInfo } from './useIconClassInfo';

export interface VectorIconProps {
  /** An icon's class text, such as "zmdi zmdi-book". */
  icon: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const families = new Set(['zmdi', 'fa']);

export const VectorIcon = ({ icon, size, color, style }: VectorIconProps) => {
  const { family, glyph } = useIconClassInfo(icon);
  const drawing = families.has(family) ? getClassGlyph(glyph) : undefined;
  return drawing ? (
    <GlyphText {...drawing} size={size} color={color} style={style} />
  ) : (
    <FontIcon name="bug" size={size} color={ColorsHelper.get('color_icon_error')} style={style} />
  );
};
