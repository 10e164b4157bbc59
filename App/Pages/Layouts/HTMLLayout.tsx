import { memo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { getHTMLLayoutProps } from 'App/Components/Text/getHTMLLayoutProps';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { LayoutMetrics } from 'App/Theme/Metrics';

import type { HTMLLayoutModel } from './LayoutModels.types';

/** A text that an administrator has written, at its own height or scrolling in a fixed one. */
export const HTMLLayout = memo(({ viewModel: { sourceHtml, height, onPressLink } }: { viewModel: HTMLLayoutModel }) => {
  const contentWidth =
    Math.min(LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, useWindowDimensions().width) - 2 * LayoutMetrics.MARGIN_HORIZONTAL;
  const text = (
    <View style={styles.text}>
      <HtmlView {...getHTMLLayoutProps({ source: sourceHtml, onLinkPress: onPressLink, contentWidth })} />
    </View>
  );
  return height ? (
    <ScrollView nestedScrollEnabled tabIndex={0} style={[styles.column, { height }]}>
      {text}
    </ScrollView>
  ) : (
    <View style={styles.column}>{text}</View>
  );
});

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center' },
  text: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL },
});
