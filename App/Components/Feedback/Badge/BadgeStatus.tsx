import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { getBadgeLook } from './looks';

export interface BadgeStatusProps {
  text: string;
  /** "alert", "success", "light", "dark" or "error"; any other word counts as "light". */
  theme?: string;
  /** On a tinted ground, where the soft grounds of badges would vanish. */
  isOnSubtle?: boolean;
  /** In the capitals of a smaller size, for a small picture. */
  isCompact?: boolean;
  numberOfLines?: number;
  testID?: string;
}

export const BadgeStatus = ({
  text,
  theme = 'light',
  isOnSubtle = false,
  isCompact = false,
  numberOfLines = 1,
  testID,
}: BadgeStatusProps) => {
  const look = getBadgeLook(theme);
  const ground = isOnSubtle && theme !== 'dark' ? 'color_dialog_background_light' : look.ground;
  return (
    <View testID={testID} style={styles.badge}>
      <TypographyText
        typography="caption_02"
        numberOfLines={numberOfLines}
        testID="text-label"
        maxFontSizeMultiplier={1.6}
        style={[
          styles.text,
          isCompact && styles.compact,
          { color: ColorsHelper.get(look.ink), backgroundColor: ColorsHelper.get(ground) },
        ]}
      >
        {text}
      </TypographyText>
    </View>
  );
};

const styles = StyleSheet.create({
  // A row keeps the text as wide as it is in any parent.
  badge: { flexDirection: 'row', flexShrink: 1, maxWidth: '100%' },
  text: {
    flexShrink: 1,
    paddingHorizontal: Spacing.xs,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    textTransform: 'uppercase',
  },
  compact: { paddingHorizontal: 6, fontSize: 10, lineHeight: 14, letterSpacing: 0 },
});
