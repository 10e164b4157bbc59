import { useMemo, useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { RenderHTML } from '@native-html/render';
import type { RenderHTMLProps } from '@native-html/render';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import type { TypographyName } from 'App/Theme/Typographies';

import { getHTMLLayoutProps } from './Html/getHTMLLayoutProps';
import { HtmlFallback } from './Html/HtmlFallback';
import { getBaseStyle, getTagsStyles } from './Html/htmlStyles';
import { useLinkOpener } from './Html/useLinkOpener';
import { useLatest } from './useLatest';

export interface HtmlViewProps extends Pick<RenderHTMLProps, 'ignoredDomTags' | 'customHTMLElementModels' | 'renderers' | 'domVisitors'> {
  source: string;
  typography?: TypographyName;
  baseFontColor?: string;
  /** Without it the system opens the address. */
  onLinkPress?: (url: string) => void;
  /** Widest picture; without it the width that the text gets. */
  contentWidth?: number;
  accessibilityLabel?: string;
}

/** The renderer drops families that it isn't told of. */
const systemFonts = (Typographies.body.fontFamily ?? '').split(',').map((family) => family.trim().replaceAll('"', ''));

/** Draws an HTML text of the platform in the client's own type; scripts, frames and forms in it do nothing. */
export const HtmlView = ({
  source, typography = 'body', baseFontColor, onLinkPress, contentWidth, ignoredDomTags, customHTMLElementModels, renderers, domVisitors, accessibilityLabel,
}: HtmlViewProps) => {
  const { width: windowWidth } = useWindowDimensions();
  const [width, setWidth] = useState(windowWidth);
  const openLink = useLinkOpener();
  const press = useLatest(onLinkPress ?? openLink);
  const color = baseFontColor ?? ColorsHelper.get('color_typography_primary');

  // The renderer starts anew whenever one of its settings is another object.
  const layout = useMemo(() => getHTMLLayoutProps({ source, onLinkPress: (_, href) => press.current(href) }), [source, press]);
  const allRenderers = useMemo(() => ({ ...layout.renderers, ...renderers }), [layout, renderers]);
  const baseStyle = useMemo(() => getBaseStyle(typography, color), [typography, color]);

  return (
    <HtmlFallback html={source} typography={typography} color={color}>
      <View testID={accessibilityLabel} style={styles.text} onLayout={contentWidth === undefined ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}>
        <RenderHTML
          {...layout}
          contentWidth={contentWidth ?? width}
          ignoredDomTags={ignoredDomTags ?? layout.ignoredDomTags}
          renderers={allRenderers}
          customHTMLElementModels={customHTMLElementModels}
          domVisitors={domVisitors ?? layout.domVisitors}
          baseStyle={baseStyle}
          tagsStyles={getTagsStyles()}
          systemFonts={systemFonts}
          defaultTextProps={textProps}
          enableExperimentalMarginCollapsing
        />
      </View>
    </HtmlFallback>
  );
};

// Whatever a text asks for stays within its own place.
const styles = StyleSheet.create({ text: { overflow: 'hidden' } });

const textProps = { android_hyphenationFrequency: 'normal' } as const;
