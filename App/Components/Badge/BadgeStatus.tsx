import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { TypographyText } from '../TypographyText';

import { getBadgeLook } from './looks';

export interface BadgeStatusProps {
  text: string;
  /** "alert", "success", "light", "dark" or "error"; any other word counts as "light". */
  theme?: string;
  numberOfLines?: number;
  accessibilityLabel?: string;
}

export const BadgeStatus = ({ text, theme = 'light', numberOfLines = 1, accessibilityLabel }: BadgeStatusProps) => {
  const look = getBadgeLook(theme);
  return (
    <View testID={accessibilityLabel} style={[styles.badge, { backgroundColor: ColorsHelper.get(look.ground) }]}>
      <TypographyText
        typography="caption_02"
        numberOfLines={numberOfLines}
        accessibilityLabel="text-label"
        maxFontSizeMultiplier={1.6}
        style={[styles.text, { color: ColorsHelper.get(look.ink) }]}
      >
        {text}
      </TypographyText>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', flexShrink: 1, maxWidth: '100%', paddingHorizontal: Spacing.xs, paddingVertical: 2, borderRadius: 6 },
  text: { textTransform: 'uppercase' },
});
