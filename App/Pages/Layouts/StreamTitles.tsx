import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';

import type { StreamData } from './LayoutModels.types';

/** The head of a stream has a fixed height. */
export const MAX_STREAM_FONT_SCALE = 1.2;

interface StreamTitlesProps {
  header: StreamData['header'];
  testID: string;
}

export const StreamTitles = ({ header: { title, subTitle }, testID }: StreamTitlesProps) => (
  <View style={styles.titles}>
    <TypographyText
      typography="title_05"
      role="heading"
      aria-level={3}
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_STREAM_FONT_SCALE}
      testID={testID}
    >
      {title}
    </TypographyText>
    {subTitle ? (
      <TypographyText
        typography="link_02"
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_STREAM_FONT_SCALE}
        testID={`stream-subtitle-${title}`}
        color="secondary"
      >
        {subTitle}
      </TypographyText>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ titles: { flex: 1, minWidth: 0, alignItems: 'flex-start' } });
