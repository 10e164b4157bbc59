import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BlankSlate, type BlankSlateProps } from 'App/Components/Feedback/BlankSlate';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

/** A screen that tells one thing: a picture with its texts, and below them the buttons that lead on. */
export const SlatePage = ({ slate, children }: PropsWithChildren<{ slate: BlankSlateProps }>) => (
  <ScrollView contentContainerStyle={styles.page}>
    <BlankSlate {...slate} />
    <View style={styles.buttons}>{children}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: Spacing.xl, paddingBottom: Spacing.xxl },
  buttons: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: ScreenMetrics.FORM_WIDTH,
    gap: Spacing.sm,
    paddingHorizontal: Spacing.md,
  },
});
