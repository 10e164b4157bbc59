import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import type { TypographyName } from 'App/Theme/Typographies';
import { parseHtml } from 'App/Utils/Basics/Html/parseHtml';
import { toShownHtml } from 'App/Utils/Basics/Html/toShownHtml';

import { HtmlBlocks } from './Html/HtmlBlocks';
import { HtmlFallback } from './Html/HtmlFallback';
import { isTooMuch } from './Html/isTooMuch';
import type { HtmlSettings } from './Html/LineWriter';
import { StrippedHtml } from './Html/StrippedHtml';
import { useLinkOpener } from './Html/useLinkOpener';
import { TEXT_START } from './textSides';

export interface HtmlRendererProps extends Partial<
  Pick<HtmlSettings, 'onLinkPress' | 'renderers' | 'ignoresPictureSizes'>
> {
  source: string;
  /** The text may have been typed: what only looks like a tag stays. The lines of a text without tags stay anyway. */
  mayBeTyped?: boolean;
  /** Whoever may write a comment could stop the client of everybody who meets it, so what asks for too much shows as words. */
  isByLearner?: boolean;
  typography?: TypographyName;
  baseFontColor?: string;
  /** Elements that are left out with all they hold. */
  ignoredTags?: readonly string[];
  /** Elements with renderers of their own that stand on lines of their own. */
  blockTags?: readonly string[];
  /** The most that text and pictures take. */
  contentWidth?: number;
  testID?: string;
}

const none = {};

const HtmlText = ({
  source,
  mayBeTyped,
  isByLearner,
  typography = 'body',
  baseFontColor,
  onLinkPress,
  renderers = none,
  ignoredTags,
  ignoresPictureSizes,
  blockTags,
}: HtmlRendererProps) => {
  const openLink = useLinkOpener();
  const ownBlocks = blockTags?.join(' ') ?? '';
  const nodes = useMemo(() => {
    const html = mayBeTyped || !source.includes('<') ? toShownHtml(source) : source;
    const parsed = parseHtml(html, new Set(ownBlocks.split(' ')));
    return isByLearner && isTooMuch(parsed) ? undefined : parsed;
  }, [source, mayBeTyped, isByLearner, ownBlocks]);
  if (!nodes) return <StrippedHtml html={source} typography={typography} color={baseFontColor} />;
  const color = baseFontColor ?? ColorsHelper.get('color_typography_primary');
  return (
    <HtmlBlocks
      nodes={nodes}
      around={{
        style: { ...Typographies[typography], textAlign: TEXT_START, color },
        ground: ColorsHelper.get('color_layout_surface'),
      }}
      settings={{
        onLinkPress: onLinkPress ?? openLink,
        renderers,
        ignoresPictureSizes,
        ignoredTags: new Set(ignoredTags),
      }}
    />
  );
};

/**
 * Draws an HTML text of the platform in the client's own type: headings, lists, tables, pictures and links. Scripts,
 * frames and controls in it do nothing.
 */
export const HtmlView = (props: HtmlRendererProps) => (
  <HtmlFallback html={props.source} typography={props.typography} color={props.baseFontColor}>
    <View testID={props.testID} style={[styles.text, { maxWidth: props.contentWidth }]}>
      <HtmlText {...props} />
    </View>
  </HtmlFallback>
);

// Whatever a text asks for stays within its own place.
const styles = StyleSheet.create({ text: { overflow: 'hidden' } });
