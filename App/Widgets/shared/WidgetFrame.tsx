import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

/** The title of a widget, when it has one, above what the widget shows. */
export const WidgetFrame = ({ title, children }: PropsWithChildren<{ title?: string | undefined }>) => (
  <View testID={`widget_box-${title ?? ''}`}>
    {title ? (
      <TypographyText typography="title_03" role="heading" testID={`widget_title-${title}`} style={styles.title}>
        {title}
      </TypographyText>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  // In line with what stands below it, also where the widget has a wide page to itself.
  title: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL,
    paddingVertical: Spacing.md,
  },
});
