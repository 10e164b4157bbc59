import { Children } from 'react';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DISMISS_ON_DRAG } from 'App/Components/Lists/dismissOnDrag';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Spacing } from 'App/Theme/Metrics';

import { useFirstThenAll } from './useFirstThenAll';

const FIRST_SECTIONS = 4;

export const SheetScroll = ({ children }: PropsWithChildren) => {
  const { bottom } = useSafeAreaInsets();
  const count = useFirstThenAll(FIRST_SECTIONS);
  return (
    <ScrollView
      testID="filter-scrollview"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_ON_DRAG}
      style={styles.fill}
      contentContainerStyle={[styles.content, { paddingBottom: Spacing.xl + bottom }]}
    >
      {Children.toArray(children).slice(0, count)}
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
