import { Pressable, StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { type ColorToken, ColorsHelper } from 'App/Theme/ColorsHelper';

interface PageDotsProps {
  count: number;
  activeIndex: number;
  activeColor: ColorToken;
  /** For a mouse, which can't swipe. Keys and screen readers have other ways to turn the pages. */
  onPress: (index: number) => void;
}

/** Which of several pages is shown. */
export const PageDots = ({ count, activeIndex, activeColor, onPress }: PageDotsProps) => {
  const idle = ColorsHelper.withAlpha(ColorsHelper.get('color_icon_neutral'), 0.35);
  return (
    <View
      style={styles.row}
      role="progressbar"
      aria-label={`${t('test._TEST_PAGES')} ${activeIndex + 1} / ${count}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={activeIndex + 1}
    >
      {Array.from({ length: count }, (_, index) => {
        const isActive = index === activeIndex;
        return (
          <Pressable key={index} accessible={false} tabIndex={-1} onPress={() => onPress(index)} style={styles.place}>
            <View
              testID={isActive ? 'page-active-dot' : 'page-dot'}
              style={[styles.dot, { backgroundColor: isActive ? ColorsHelper.get(activeColor) : idle }]}
            />
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // Larger than it looks, without room of its own.
  place: { marginVertical: -8, padding: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
