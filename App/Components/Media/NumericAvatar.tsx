import { StyleSheet, Text, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';

import { AVATAR_STYLES } from './Avatar';
import type { AvatarSize } from './Avatar';

export interface NumericAvatarProps {
  size?: AvatarSize;
  value: number;
}

/** A number in a circle: strong when there is something to count. */
export const NumericAvatar = ({ size = 'md', value }: NumericAvatarProps) => {
  const look = AVATAR_STYLES[size];
  return (
    <View
      style={[
        styles.circle,
        {
          minWidth: look.size,
          height: look.size,
          borderRadius: look.size / 2,
          backgroundColor: ColorsHelper.get(value ? 'color_avatar_background_accent' : 'color_avatar_background_light'),
        },
      ]}
    >
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[
          Typographies[look.typography],
          { color: ColorsHelper.get(value ? 'color_typography_negative' : 'color_accent_secondary') },
        ]}
      >
        {value}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 } });
