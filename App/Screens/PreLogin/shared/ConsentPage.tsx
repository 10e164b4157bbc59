import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HtmlView } from 'App/Components/Text/HtmlView';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

/** The privacy policy or the terms, as a page shows them. */
export interface ConsentText {
  title: string;
  /** HTML */
  header?: string;
  body: string;
  testID: string;
}

/** The text, and below it whatever answers it. */
export const ConsentPage = ({ text, children }: PropsWithChildren<{ text: ConsentText }>) => (
  <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <View testID={text.testID} style={styles.text}>
      {text.header ? <HtmlView source={text.header} /> : null}
      <HtmlView source={text.body} />
    </View>
    {children}
  </ScrollView>
);

/** Only to read, for a visitor who registers. */
export const ConsentReader = ({ text, onClose }: { text: ConsentText; onClose: () => void }) => (
  <Skeleton
    type="Navigation"
    title={text.title}
    homeIcon="close"
    onHomePress={onClose}
    backgroundColor={ColorsHelper.get('color_layout_surface')}
  >
    <ConsentPage text={text} />
  </Skeleton>
);

const styles = StyleSheet.create({
  page: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH,
    gap: Spacing.md,
    padding: Spacing.md,
    paddingBottom: Spacing.xxl,
  },
  text: { gap: Spacing.md },
});
