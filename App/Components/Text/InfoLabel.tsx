import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { ColorToken } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

import { FontIcon } from '../Media/FontIcon';
import { TypographyText } from './TypographyText';

const colors: Readonly<Record<string, ColorToken | undefined>> = {
  alert: 'color_icon_error',
  correct: 'color_icon_success',
  waiting: 'color_typography_alert',
};

export interface InfoLabelProps {
  icon?: GlyphName;
  label: string;
  type?: string;
}

export const InfoLabel = ({ icon, label, type = 'default' }: InfoLabelProps) => {
  const color = ColorsHelper.get(colors[type] ?? 'color_typography_primary');
  return (
    <View style={styles.row}>
      {icon ? <FontIcon name={icon} size={20} color={color} /> : null}
      <TypographyText typography="subtitle" style={[styles.label, { color }]}>
        {capitalize(label)}
      </TypographyText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexShrink: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
  },
  label: { flexShrink: 1 },
});
