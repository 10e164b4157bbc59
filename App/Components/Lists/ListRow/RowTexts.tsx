import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeStatus } from 'App/Components/Feedback/Badge';
import type { StatusBadge } from 'App/Components/Feedback/Badge';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Spacing } from 'App/Theme/Metrics';

interface RowTextsProps {
  title?: string;
  titleLines?: number;
  titleColor?: string;
  description?: string;
  descriptionLines?: number;
  /** The description stands above the title. */
  inverted?: boolean;
  /** Stands before the description, on its line. */
  beforeDescription?: ReactNode;
  /** Stands beside the texts, or below them when they need the width. */
  badge?: StatusBadge;
}

export const RowTexts = ({
  title,
  titleLines,
  titleColor,
  description,
  descriptionLines,
  inverted = false,
  beforeDescription,
  badge,
}: RowTextsProps) => {
  const drawDescription = () =>
    description ? (
      <TypographyText
        typography="subtitle"
        numberOfLines={descriptionLines}
        color="secondary"
        style={styles.description}
      >
        {description}
      </TypographyText>
    ) : null;
  return (
    <View style={styles.content}>
      <View style={[styles.texts, inverted && styles.inverted]}>
        {title ? (
          <TypographyText
            typography="title_05"
            numberOfLines={titleLines}
            style={titleColor ? { color: titleColor } : undefined}
          >
            {title}
          </TypographyText>
        ) : null}
        {beforeDescription ? (
          <View style={styles.line}>
            {beforeDescription}
            {drawDescription()}
          </View>
        ) : (
          drawDescription()
        )}
      </View>
      {badge ? (
        <View style={styles.badge}>
          <BadgeStatus {...badge} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.sm,
    rowGap: 6,
  },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0, gap: 2 },
  inverted: { flexDirection: 'column-reverse' },
  badge: { maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  description: { flexShrink: 1 },
});
