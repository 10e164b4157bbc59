import { StyleSheet, View } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';

import { getBadgeLook } from './looks';

export interface BadgeIconProps {
  icon: string;
  theme?: string;
}

/** A small round mark for the corner of a picture. */
export const BadgeIcon = ({ icon, theme = 'light' }: BadgeIconProps) => (
  <View
    aria-hidden
    style={[
      styles.badge,
      {
        backgroundColor: ColorsHelper.get(getBadgeLook(theme).strong),
        borderColor: ColorsHelper.get('color_layout_surface'),
      },
    ]}
  >
    <FontIcon
      name={Icons.getUntyped(icon)}
      size={12}
      color={ColorsHelper.get(theme === 'alert' ? 'color_icon_dark' : 'color_icon_negative')}
    />
  </View>
);

const styles = StyleSheet.create({
  badge: { width: 22, height: 22, borderRadius: 11, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
});
