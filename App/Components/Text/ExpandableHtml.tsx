import { LinearGradient } from 'expo-linear-gradient';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { TextButton } from '../Buttons/Button';
import { useSwitch } from '../hooks/useSwitch';

export interface ExpandableHtmlProps {
  heightShrinked: number;
  children: ReactNode;
}

/** Long content is cut under a fade until the reader asks for the rest. */
export const ExpandableHtml = ({ heightShrinked, children }: ExpandableHtmlProps) => {
  const [height, setHeight] = useState(0);
  const [isLong, setIsLong] = useState<boolean>();
  const [isOpen, setIsOpen] = useState(false);
  const progress = useSwitch(isOpen, 250, false);

  const measure = (measured: number) => {
    if (measured <= 0) return;
    setHeight(measured);
    // The first measure decides: a text isn't cut while it is being read.
    if (isLong === undefined) setIsLong(measured >= heightShrinked);
  };
  const content = useRef<View>(null);
  const measureFirst = useEffectEvent(() => measure(content.current?.getBoundingClientRect().height ?? 0));
  // Before the text is seen: what stands below it would move away from under a finger.
  useLayoutEffect(() => measureFirst(), []);
  const surface = ColorsHelper.get('color_layout_surface');
  const clip = isLong && {
    height: progress.interpolate({
      inputRange: [0, 1],
      outputRange: [heightShrinked, Math.max(height, heightShrinked)],
    }),
  };
  // In browsers the keyboard finds the links of the rest, and scrolls the beginning away to show them.
  const onScrolled: object | undefined = Platform.select({ web: { onScroll: () => setIsOpen(true) } });
  return (
    <View>
      <Animated.View {...onScrolled} style={[isLong === undefined ? { maxHeight: heightShrinked } : clip, styles.clip]}>
        <View ref={content} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)} style={styles.content}>
          {children}
        </View>
        {isLong && !isOpen && (
          <LinearGradient colors={[ColorsHelper.withAlpha(surface, 0), surface]} style={styles.fade} />
        )}
      </Animated.View>
      {isLong && (
        <View style={styles.button}>
          <TextButton
            label={t(isOpen ? 'standard.Show less' : 'app5813.Show more')}
            onPress={() => setIsOpen(!isOpen)}
            testID={isOpen ? 'Course_ShowMoreAsc' : 'Course_ShowMoreDesc'}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  content: { flexShrink: 0 },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 48, pointerEvents: 'none' },
  // The label stands below the text's edge.
  button: { alignItems: 'flex-start', marginStart: -12 },
});
