import { StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { type ColorToken, ColorsHelper } from 'App/Theme/ColorsHelper';

interface PageDotsProps {
  count: number;
  activeIndex: number;
  activeColor: ColorToken;
}

/** Which of several pages is shown. */
export const PageDots = ({ count, activeIndex, activeColor }: PageDotsProps) => {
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
          <View
            key={index}
            testID={isActive ? 'page-active-dot' : 'page-dot'}
            style={[styles.dot, { backgroundColor: isActive ? ColorsHelper.get(activeColor) : idle }]}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 8 },
});
