import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';

import { getToolbarLook } from './toolbarLook';
import type { ToolbarBaseProps } from './types';

interface ToolbarTitleProps extends Pick<ToolbarBaseProps, 'title' | 'theme'> {
  /** A second line stands below it. */
  isSmall?: boolean;
}

/** What a screen is called, for screen readers too. A long name takes the bar's whole height. */
export const ToolbarTitle = ({ title, theme = 'color', isSmall = false }: ToolbarTitleProps) => {
  // The keyboard waits for it, or was on the title of an outline that has gone.
  const hasWords = !!title?.trim();
  useEffect(() => {
    if (hasWords) focusScreen();
  }, [hasWords]);
  return (
    <TypographyText
      typography={isSmall ? 'title_05' : 'title_04'}
      numberOfLines={isSmall ? 1 : 2}
      maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
      role="heading"
      aria-level={1}
      style={[styles.title, { color: getToolbarLook(theme).title }]}
    >
      {title}
    </TypographyText>
  );
};

const styles = StyleSheet.create({ title: { lineHeight: 20 } });
