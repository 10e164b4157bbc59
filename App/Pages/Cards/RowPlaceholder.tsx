import { View } from 'react-native';

import { themedStyles } from 'App/Components/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import { ROW_PICTURE } from './cardMetrics';

/** Stands in for a row that is still to be drawn. */
export const RowPlaceholder = ({ width }: { width: number }) => {
  const sheet = styles();
  return (
    <View aria-hidden style={[sheet.row, { width }]}>
      <View style={sheet.picture} />
      <View style={sheet.line} />
    </View>
  );
};

const styles = themedStyles(() => {
  const gray = ColorsHelper.get('color_layout_subtle');
  return {
    row: { flexDirection: 'row', gap: Spacing.sm, padding: LayoutMetrics.MARGIN_HORIZONTAL, backgroundColor: ColorsHelper.get('color_dialog_background_light') },
    picture: { ...ROW_PICTURE, borderRadius: Radius.radius_default, backgroundColor: gray },
    line: { flex: 1, height: 14, marginTop: 3, borderRadius: 7, backgroundColor: gray },
  };
});
