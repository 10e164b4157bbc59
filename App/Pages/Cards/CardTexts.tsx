import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { GoldStar } from 'App/Components/Media/GoldIcons';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { addCurrencyToPrice, formatNumber } from 'App/I18n/numbers';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { ColorToken } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { TypographyName } from 'App/Theme/Typographies';

import type { Currency } from './CardData.types';
import type { CatalogCardItem } from './CardItem.types';
import { getCardFontScale, MAX_CARD_FONT_SCALE } from './cardMetrics';

interface SpanProps {
  typography?: TypographyName;
  color?: ColorToken;
  testID?: string;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A part of a line that has a look of its own. */
export const Span = ({
  typography = 'subtitle',
  color = 'color_typography_secondary',
  testID,
  style,
  children,
}: SpanProps) => (
  <TypographyText typography={typography} testID={testID} style={[{ color: ColorsHelper.get(color) }, style]}>
    {children}
  </TypographyText>
);

interface CardTextProps extends SpanProps {
  lines?: number;
  /** For a language or a price, which says nothing when it is cut: others in its line give way. */
  isWhole?: boolean;
}

/** One line of a card under its title, unless told otherwise. */
export const CardText = ({
  lines = 1,
  isWhole,
  typography = 'subtitle',
  color = 'color_typography_secondary',
  testID,
  style,
  children,
}: CardTextProps) => (
  <TypographyText
    typography={typography}
    numberOfLines={lines}
    maxFontSizeMultiplier={MAX_CARD_FONT_SCALE}
    testID={testID}
    style={[styles.line, isWhole && styles.whole, { color: ColorsHelper.get(color) }, style]}
  >
    {children}
  </TypographyText>
);

/** What the learner should know now, such as a deadline. */
export interface Notice {
  text: string;
  color: ColorToken;
  testID?: string;
}

export const NoticeText = ({ text, lines = 1, ...look }: Notice & { lines?: number }) => (
  <CardText lines={lines} {...look}>
    {text}
  </CardText>
);

/** A star and a number. */
export const Rating = ({ value, id }: { value: number; id?: string }) => (
  <View testID={id} style={styles.rating}>
    <GoldStar accessibilityLabel={t('standard.Rating')} size={15} />
    <CardText color="color_typography_primary">{formatNumber(value, 1)}</CardText>
  </View>
);

/** The rating of a record, which may be a text; nothing where nobody has given one. */
export const toRating = (rating: string | number | undefined): number | undefined => {
  const value = Number(rating);
  return value > 0 && Number.isFinite(value) ? value : undefined;
};

/** The facts at the end of a card or row, side by side. Rows have room for a second line, where `wraps` lets them. */
export const InfoLine = ({ wraps, id, children }: { wraps?: boolean; id?: string; children: ReactNode }) => (
  <View testID={id} style={[styles.info, wraps && styles.wrapped]}>
    {children}
  </View>
);

const PRICE_HEIGHT = 20;

/** The same for a tile with a price: cut, it would say something else, so what has no room beside it is left out. */
export const PriceLine = ({ children }: PropsWithChildren) => {
  const height = PRICE_HEIGHT * getCardFontScale(useWindowDimensions().fontScale);
  return <View style={[styles.info, styles.wrapped, styles.cut, { height }]}>{children}</View>;
};

/** The kind of an item, as the last fact of a row: it gives way where the line is too short. */
export const TypeFact = ({ children }: { children: string }) => (
  <CardText typography="link_02" color="color_typography_primary" style={styles.yielding}>
    {children}
  </CardText>
);

interface PriceCutProps {
  item: CatalogCardItem;
  currency: Currency;
  /** There is no room for more than the number. */
  isShort: boolean;
}

/** What a course costs without its discount. */
export const PriceCut = ({ item: { itemPrice = 0, discount }, currency, isShort }: PriceCutProps) => (
  <View style={styles.price}>
    <CardText typography="line_through">{addCurrencyToPrice(currency.label, currency.symbol, itemPrice)}</CardText>
    {discount === undefined ? null : (
      <BadgeStatus text={isShort ? `-${discount}%` : `${discount}% ${t('ecommerce.Discount')}`} theme="dark" />
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { maxWidth: '100%' },
  info: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', columnGap: Spacing.sm },
  wrapped: { flexWrap: 'wrap' },
  cut: { overflow: 'hidden' },
  whole: { flexShrink: 0 },
  yielding: { flexShrink: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs },
  price: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
});
