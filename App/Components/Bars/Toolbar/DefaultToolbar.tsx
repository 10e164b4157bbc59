import { StyleSheet, View } from 'react-native';

import { VectorIcon } from 'App/Components/Media/VectorIcon';
import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { HomeButton } from './HomeButton';
import { ToolbarActions } from './ToolbarActions';
import { ToolbarFrame } from './ToolbarFrame';
import { getToolbarLook } from './toolbarLook';
import { ToolbarTitle } from './ToolbarTitle';
import type { ToolbarBaseProps } from './types';

export interface DefaultToolbarProps extends ToolbarBaseProps {
  subTitle?: string;
  /** `name` is an icon's class text. */
  titleIcon?: { name: string; color?: string; backgroundColor?: string };
  disableHomePress?: boolean;
  hasProgressBar?: boolean;
  /** From 0 to 1. */
  progressBarValue?: number;
}

export const DefaultToolbar = ({
  theme = 'color',
  title = '',
  subTitle,
  titleIcon,
  homeIcon,
  onHomePress,
  disableHomePress,
  enableShadow,
  isLoading,
  hasProgressBar = false,
  progressBarValue = 0,
  actions,
}: DefaultToolbarProps) => {
  const look = getToolbarLook(theme);
  return (
    <ToolbarFrame
      theme={theme}
      enableShadow={enableShadow}
      isLoading={isLoading}
      progress={hasProgressBar ? progressBarValue : undefined}
    >
      {homeIcon ? <HomeButton icon={homeIcon} theme={theme} disabled={disableHomePress} onPress={onHomePress} /> : null}
      <View style={[styles.titles, !homeIcon && styles.indented]}>
        {titleIcon && (
          <View style={[styles.titleIcon, { backgroundColor: titleIcon.backgroundColor }]}>
            <VectorIcon icon={titleIcon.name} size={18} color={titleIcon.color} />
          </View>
        )}
        <View style={styles.texts}>
          <ToolbarTitle title={title} theme={theme} isSmall={!!subTitle} />
          {subTitle ? (
            <TypographyText
              typography="subtitle"
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
              style={{ color: look.muted }}
            >
              {subTitle}
            </TypographyText>
          ) : null}
        </View>
      </View>
      <ToolbarActions actions={actions} theme={theme} hasTitle={title !== ''} />
    </ToolbarFrame>
  );
};

const styles = StyleSheet.create({
  titles: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  indented: { paddingStart: Spacing.sm },
  titleIcon: { padding: 3, borderRadius: Radius.radius_default / 2 },
  texts: { flex: 1 },
});
