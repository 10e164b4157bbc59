import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { BadgeStatus } from 'App/Components/Badge';
import { FontIcon } from 'App/Components/FontIcon';
import { TypographyText } from 'App/Components/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { ColorToken } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';
import type { TypographyName } from 'App/Theme/Typographies';
import { addCurrencyToPrice } from 'App/Utils/TextHelpers';

import type { Currency } from './CardData.types';
import type { CatalogCardItem } from './CardItem.types';
import { MAX_CARD_FONT_SCALE } from './cardMetrics';

interface SpanProps {
  typography?: TypographyName;
  color?: ColorToken;
  /** Identifies the text for test tools. */
  id?: string;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A part of a line that has a look of its own. */
export const Span = ({ typography = 'subtitle', color = 'color_typography_secondary', id, style, children }: SpanProps) => (
  <TypographyText typography={typography} accessibilityLabel={id} style={[{ color: ColorsHelper.get(color) }, style]}>
    {children}
  </TypographyText>
);

/** One line of a card under its title, unless told otherwise. */
export const CardText = ({ lines = 1, typography = 'subtitle', color = 'color_typography_secondary', id, style, children }: SpanProps & { lines?: number }) => (
  <TypographyText
    typography={typography}
    numberOfLines={lines}
    maxFontSizeMultiplier={MAX_CARD_FONT_SCALE}
    accessibilityLabel={id}
    style={[{ color: ColorsHelper.get(color) }, style]}
  >
    {children}
  </TypographyText>
);

/** A star and a number, within a line of text. */
export const Rating = ({ value, id }: { value: number; id?: string }) => (
  <Span color="color_typography_primary" id={id}>
    <FontIcon name={Icons.get('star')} size={15} color={ColorsHelper.get('color_icon_rating')} />
    {`  ${value.toFixed(1)}`}
  </Span>
);

/** The rating of a record, which may be a text; nothing where there is none. */
export const toRating = (rating: string | number | undefined): number | undefined => {
  const value = Number(rating);
  return rating && Number.isFinite(value) ? value : undefined;
};

/** The last line of a card: what comes first takes the width that the rest leaves. */
export const InfoLine = ({ children }: { children: ReactNode }) => <View style={styles.info}>{children}</View>;

interface PriceCutProps {
  item: CatalogCardItem;
  currency: Currency;
}

/** What a course costs without its discount. */
export const PriceCut = ({ item: { itemPrice = 0, discount }, currency }: PriceCutProps) => (
  <View style={styles.price}>
    <CardText typography="line_through">{addCurrencyToPrice(currency.label, currency.symbol, itemPrice)}</CardText>
    {discount === undefined ? null : <BadgeStatus text={`${discount}% ${t('ecommerce.Discount')}`} theme="dark" />}
  </View>
);

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  price: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
});
