import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

/** Separates one way to sign in from the next. */
export const LineWithLabel = ({ label }: { label: string }) => {
  const line = <View style={[styles.line, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />;
  return (
    <View style={styles.row}>
      {line}
      <TypographyText typography="link_02" color="secondary" style={styles.label}>
        {label}
      </TypographyText>
      {line}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  line: { flex: 1, minWidth: Spacing.lg, height: 1 },
  label: { flexShrink: 1, textAlign: 'center' },
});
