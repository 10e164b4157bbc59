import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

/** The same with every brand: green must mean "passed". */
const looks = {
  success: ['color_semantic_success', 'color_typography_negative'],
  failure: ['color_semantic_error_default', 'color_typography_negative'],
  waiting: ['color_semantic_alert', 'color_icon_dark'],
} as const;

export interface ResultBandProps {
  result: keyof typeof looks;
  icon: GlyphName;
  title: string;
  subtitle?: string | undefined;
}

/** The band over the full width that tells how a test, a survey or an assignment has ended. */
export const ResultBand = ({ result, icon, title, subtitle }: ResultBandProps) => {
  const [ground, ink] = looks[result].map((token) => ColorsHelper.get(token));
  const minHeight = useWindowDimensions().height * (DeviceInfo.isTablet ? 0.3 : 0.25);
  const text = [styles.text, { color: ink }];
  return (
    <View style={[styles.band, { minHeight, backgroundColor: ground }]}>
      <FontIcon name={icon} size={56} color={ink} />
      <TypographyText typography="title_02" role="heading" style={text}>
        {title}
      </TypographyText>
      {subtitle ? (
        <TypographyText typography="title_04" style={text}>
          {subtitle}
        </TypographyText>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', gap: Spacing.xxs, padding: Spacing.md },
  text: { textAlign: 'center' },
});
