import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';

import { nativeDriver } from 'App/Components/hooks/usePresence';
import { CalendarAvatar } from 'App/Components/Media/CalendarAvatar';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { PanelSection } from './parts';

const FADE_MS = 250;

interface DateStripProps {
  /** "2026-12-24"; a day may stand twice. */
  days: readonly string[];
  /** What belongs to the tile at this place. */
  renderDay: (index: number) => ReactNode;
  /** Shows the first day without any tiles. */
  hidesTiles?: boolean;
}

const Days = ({ days, renderDay, hidesTiles }: DateStripProps) => {
  const [chosen, setChosen] = useState(0);
  const [fade, setFade] = useState<{ from: number; progress: Animated.Value }>();

  useEffect(() => {
    if (!fade) return undefined;
    const easing = Easing.inOut(Easing.ease);
    const run = Animated.timing(fade.progress, {
      toValue: 1,
      duration: FADE_MS,
      easing,
      useNativeDriver: nativeDriver,
    });
    run.start(({ finished }) => finished && setFade(undefined));
    return () => run.stop();
  }, [fade]);

  const choose = (index: number) => {
    if (index === chosen) return;
    setFade({ from: chosen, progress: new Animated.Value(0) });
    setChosen(index);
  };

  return (
    <PanelSection title={hidesTiles ? undefined : t('mobile.Dates available for this session')}>
      {!hidesTiles && (
        <ScrollView
          horizontal
          testID="session_dates"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        >
          {days.map((day, index) => (
            <CalendarAvatar
              // oxlint-disable-next-line react/no-array-index-key -- other days make another strip
              key={index}
              size="medium"
              date={day}
              selected={index === chosen}
              onPress={() => choose(index)}
            />
          ))}
        </ScrollView>
      )}
      <View>
        <Animated.View key={chosen} style={{ opacity: fade?.progress ?? 1 }}>
          {renderDay(chosen)}
        </Animated.View>
        {fade && (
          <Animated.View
            key={fade.from}
            aria-hidden
            style={[
              styles.leaving,
              { opacity: fade.progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) },
            ]}
          >
            {renderDay(fade.from)}
          </Animated.View>
        )}
      </View>
    </PanelSection>
  );
};

/** A tile for each day of a session, above what happens on the chosen one. The choice lasts while the days do. */
export const DateStrip = (props: DateStripProps) =>
  props.days.length > 0 && <Days key={props.days.join()} {...props} />;

const styles = StyleSheet.create({
  tiles: { gap: Spacing.sm, paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
  leaving: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
});
