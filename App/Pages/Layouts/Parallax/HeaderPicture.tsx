import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';

import { getKindBadgeText } from './kindBadge';
import type { Collapse } from './useCollapse';

const LOADS = 10;
const TEXTS_FADE = 40;
const SIDES_BLUR = 24;
const EDGE = 2 * SIDES_BLUR;

export interface HeaderPictureProps {
  title: string;
  /** Picks the picture of content that has none: a word such as "elearning", or the number of a kind of asset. */
  type: string;
  /** The first badge: "elearning", "classroom", "learning_plan", or any text to show. */
  typeLabel: string;
  imageUrl?: string | undefined;
  additionalBadges?: readonly { label: string; theme?: string }[] | undefined;
  height: number;
  collapse: Collapse;
}

export const HeaderPicture = ({
  title,
  type,
  typeLabel,
  imageUrl,
  additionalBadges,
  height,
  collapse: { offset, start },
}: HeaderPictureProps) => {
  const kind = getKindBadgeText(typeLabel);
  const [textsHeight, setTextsHeight] = useState(0);
  // They are gone before they would lie under the signs of the header bar.
  const goneAt = Math.max(TEXTS_FADE, start - textsHeight + Spacing.md);
  const opacity = offset.interpolate({
    inputRange: [goneAt - TEXTS_FADE, goneAt],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const shade = ColorsHelper.get('color_layout_overlay_dark');
  const isWide = useWindowDimensions().width > LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH;
  const source = { uri: imageUrl, fallback: getPlaceholderImage(type) };
  return (
    <View style={[styles.block, { height, backgroundColor: shade }]}>
      {/* A wide window would leave no more than a strip of it: there it stands in the page's column. */}
      {isWide && <RemoteImage source={source} blurRadius={SIDES_BLUR} style={styles.sides} />}
      <RemoteImage source={source} retries={LOADS - 1} style={isWide ? styles.column : StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: ColorsHelper.withAlpha(shade, 0.5) }]} />
      <Animated.View
        onLayout={({ nativeEvent }) => setTextsHeight(nativeEvent.layout.height)}
        style={[styles.texts, { opacity }]}
      >
        <View style={styles.badges}>
          {kind ? <BadgeStatus text={kind} testID={`Course_Badge|${kind}|`} /> : null}
          {additionalBadges?.map(({ label, theme }) => (
            <BadgeStatus key={label} text={label} theme={theme} testID={`parallax-badge-${label}`} />
          ))}
        </View>
        <TypographyText
          typography="title_03"
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
          testID="parallax-title"
          color="negative"
        >
          {title}
        </TypographyText>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { justifyContent: 'flex-end', alignItems: 'center', overflow: 'hidden' },
  // Its blurred edges would be dark.
  sides: { position: 'absolute', top: -EDGE, end: -EDGE, bottom: -EDGE, start: -EDGE },
  column: { position: 'absolute', top: 0, bottom: 0, width: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH },
  texts: { width: '100%', maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, padding: Spacing.md, gap: Spacing.xs },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.xs },
});
