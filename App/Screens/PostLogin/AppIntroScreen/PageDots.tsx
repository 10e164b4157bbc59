import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

interface PageDotsProps {
  count: number;
  activeIndex: number;
}

export const PageDots = ({ count, activeIndex }: PageDotsProps) => (
  <View style={styles.row} role="progressbar" aria-valuemin={1} aria-valuemax={count} aria-valuenow={activeIndex + 1}>
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={[styles.dot, { backgroundColor: ColorsHelper.get(index === activeIndex ? 'color_icon_dark' : 'color_icon_neutral') }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 8 },
});
