import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { TypographyText } from '../TypographyText';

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
}

export const RowTexts = ({ title, titleLines, titleColor, description, descriptionLines, inverted = false, beforeDescription }: RowTextsProps) => (
  <View style={[styles.texts, inverted && styles.inverted]}>
    {title ? (
      <TypographyText typography="title_05" numberOfLines={titleLines} style={titleColor ? { color: titleColor } : undefined}>
        {title}
      </TypographyText>
    ) : null}
    {description || beforeDescription ? (
      <View style={styles.line}>
        {beforeDescription}
        {description ? (
          <TypographyText typography="subtitle" numberOfLines={descriptionLines} style={[styles.description, { color: ColorsHelper.get('color_typography_secondary') }]}>
            {description}
          </TypographyText>
        ) : null}
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  texts: { flex: 1, minWidth: 0, gap: 2 },
  inverted: { flexDirection: 'column-reverse' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  description: { flexShrink: 1 },
});
