import { StyleSheet, View } from 'react-native';

import { generateHTMLLayoutFromHTMLWidgetModel } from 'App/Pages/Layouts/contentModels';
import { HTMLLayout } from 'App/Pages/Layouts/HTMLLayout';
import { useLinkContext } from 'App/Pages/Links/useLinkContext';
import { Spacing } from 'App/Theme/Metrics';

import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';

/** A text from the platform's editor. */
export const HTMLWidget = (props: WidgetProps<'htmlwysiwyg'>) => {
  const { widgetTitle } = props;
  const viewModel = generateHTMLLayoutFromHTMLWidgetModel({
    ...useLinkContext(),
    currentModel: props,
  });
  return (
    <WidgetFrame title={widgetTitle}>
      <View style={[styles.text, !widgetTitle && styles.untitled]}>
        <HTMLLayout viewModel={viewModel} />
      </View>
    </WidgetFrame>
  );
};

const styles = StyleSheet.create({ text: { paddingBottom: Spacing.md }, untitled: { paddingTop: Spacing.md } });
