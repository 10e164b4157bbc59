import { StyleSheet, View } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

export const Separator = () => <View style={getStyles().line} />;

const getStyles = themedStyles(() => ({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: ColorsHelper.get('color_border_neutral') },
}));
