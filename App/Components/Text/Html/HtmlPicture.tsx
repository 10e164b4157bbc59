import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { DimensionValue } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';
import type { HtmlElement } from 'App/Utils/Basics/Html/parseHtml';

import { TypographyText } from '../TypographyText';
import { toImageSource } from './toImageSource';

/** A strip that is narrower still would push everything below it out of reach. */
const NARROWEST = 1 / 20;

interface Size {
  width: number;
  height: number;
}

/** A width of the text's own: points, or a share of the text's width. */
const readWidth = ({ width, style }: HtmlElement['attributes']): DimensionValue | undefined => {
  const written = /(?:^|;)\s*width\s*:\s*([\d.]+(?:px|%)?)/i.exec(style ?? '')?.[1] ?? width ?? '';
  const amount = Number.parseFloat(written);
  if (!(amount > 0)) return undefined;
  return written.endsWith('%') ? `${Math.min(100, amount)}%` : amount;
};

/** A picture of a text: as large as it is, never wider than the text. */
export const HtmlPicture = ({
  attributes,
  ignoresWidth = false,
}: {
  attributes: HtmlElement['attributes'];
  ignoresWidth?: boolean;
}) => {
  const [size, setSize] = useState<Size>();
  const [hasFailed, setHasFailed] = useState(false);
  const { src = '', alt = '' } = attributes;
  if (!src.trim()) return null;
  if (hasFailed) {
    return alt ? (
      <TypographyText typography="subtitle" color="secondary">
        {alt}
      </TypographyText>
    ) : null;
  }
  return (
    <Image
      source={{ uri: toImageSource(src.trim()) }}
      contentFit="cover"
      transition={150}
      alt={alt}
      accessible={alt !== ''}
      accessibilityLabel={alt}
      onLoad={({ source }) => setSize({ width: source.width, height: source.height })}
      onError={() => setHasFailed(true)}
      style={[
        styles.picture,
        size
          ? {
              width: (ignoresWidth ? undefined : readWidth(attributes)) ?? size.width,
              aspectRatio: Math.max(NARROWEST, size.width / Math.max(1, size.height)),
            }
          : [styles.loading, { backgroundColor: ColorsHelper.get('color_layout_subtle') }],
      ]}
    />
  );
};

const styles = StyleSheet.create({
  picture: { maxWidth: '100%', borderRadius: Radius.radius_default },
  loading: { width: '100%', height: 120 },
});
