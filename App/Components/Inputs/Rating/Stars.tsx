import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { GestureResponderEvent } from 'react-native';

import { GoldStar } from 'App/Components/Media/GoldIcons';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import { Locales } from 'App/Platform/Locales';

export interface StarsProps {
  /** "sm", "md", or anything else for large ones. */
  size?: string;
  selectedStars?: number;
  totalStars?: number;
  readOnly?: boolean;
  onRating?: (count: number) => void;
  /** The count beside the stars, with one decimal. */
  showValue?: boolean;
  testID?: string;
}

const sizes: Readonly<Record<string, number | undefined>> = { sm: 16, md: 20 };
const LARGE = 36;

const getStep = (name: string) => {
  const toTheRight = Locales.isRightToLeft() ? -1 : 1;
  const steps: Readonly<Record<string, number | undefined>> = {
    ArrowRight: toTheRight,
    ArrowUp: 1,
    ArrowLeft: -toTheRight,
    ArrowDown: -1,
    increment: 1,
    decrement: -1,
  };
  return steps[name];
};

export const Stars = ({
  size = 'lg',
  selectedStars = 0,
  totalStars = 5,
  readOnly = false,
  onRating,
  showValue = false,
  testID,
}: StarsProps) => {
  const [chosen, setChosen] = useState(0);
  const width = useRef(0);
  const report = useEffectEvent((count: number) => {
    if (!readOnly) onRating?.(count);
  });
  useEffect(() => report(chosen), [chosen]);

  const shown = readOnly ? selectedStars : chosen;
  const star = sizes[size] ?? LARGE;
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const place = Locales.isRightToLeft() ? width.current - nativeEvent.locationX : nativeEvent.locationX;
    if (width.current > 0)
      setChosen(Math.min(totalStars, Math.max(1, Math.ceil((place / width.current) * totalStars))));
  };
  const step = (name: string) => {
    const way = getStep(name);
    if (way) setChosen((before) => Math.min(totalStars, Math.max(1, before + way)));
    return way !== undefined;
  };

  const drawnStars = Array.from({ length: totalStars }, (_, index) => (
    <GoldStar key={`star-${index + 1}`} part={Math.round((shown - index) * 10) / 10} size={star} />
  ));
  const value = showValue && (
    <TypographyText typography={star === LARGE ? 'title_04' : 'subtitle'} color="secondary">
      {formatNumber(shown, 1)}
    </TypographyText>
  );
  if (readOnly) {
    return (
      <View role="img" aria-label={`${formatNumber(shown, 1)} / ${totalStars}`} testID={testID} style={styles.row}>
        <View style={styles.stars}>{drawnStars}</View>
        {value}
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View
        accessible
        role="slider"
        aria-label={t('standard.Rating')}
        aria-valuemin={0}
        aria-valuemax={totalStars}
        aria-valuenow={shown}
        testID={testID}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
        {...(Platform.OS === 'web' && {
          tabIndex: 0 as const,
          onKeyDown: (event: { key: string; preventDefault: () => void }) => {
            if (step(event.key)) event.preventDefault();
          },
        })}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        // A scrolling parent must not take the drag over.
        onResponderTerminationRequest={() => false}
        onResponderGrant={follow}
        onResponderMove={follow}
        style={styles.touch}
      >
        <View style={[styles.stars, styles.untouched]}>{drawnStars}</View>
      </View>
      {value}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  stars: { flexDirection: 'row' },
  // The place of a touch is then told from the start of the whole row.
  untouched: { pointerEvents: 'none' },
  touch: { minHeight: 44, justifyContent: 'center' },
});
