import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';

import { getToolbarLook } from './toolbarLook';
import type { ToolbarBaseProps } from './types';

/** What a screen is called, for screen readers too. */
export const ToolbarTitle = ({ title, theme = 'color' }: Pick<ToolbarBaseProps, 'title' | 'theme'>) => (
  <TypographyText
    typography="title_04"
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
    role="heading"
    aria-level={1}
    style={{ color: getToolbarLook(theme).title }}
  >
    {title}
  </TypographyText>
);
