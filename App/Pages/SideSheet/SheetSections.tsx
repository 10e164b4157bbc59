import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PropsWithChildren } from 'react';

import { TypographyText } from 'App/Components/TypographyText';
import { Spacing } from 'App/Theme/Metrics';

export const SheetScroll = ({ children }: PropsWithChildren) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      testID="filter-scrollview"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.fill}
      contentContainerStyle={[styles.content, { paddingBottom: Spacing.xl + bottom }]}
    >
      {children}
    </ScrollView>
  );
};

interface SheetSectionProps {
  title: string;
  note?: string;
  id?: string;
}

export const SheetSection = ({ title, note, id, children }: PropsWithChildren<SheetSectionProps>) => (
  <View role="group" aria-label={title} testID={id}>
    <TypographyText typography="title_05" role="heading" style={styles.title}>
      {title}
    </TypographyText>
    {note ? <TypographyText style={styles.note}>{note}</TypographyText> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: Spacing.lg, paddingTop: Spacing.xs, paddingHorizontal: Spacing.md },
  title: { marginBottom: Spacing.xxs },
  note: { marginBottom: Spacing.xs },
});
