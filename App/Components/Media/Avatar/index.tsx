import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';
import type { TypographyName } from 'App/Theme/Typographies';

import { FontIcon } from '../FontIcon';
import { RemoteImage } from '../RemoteImage';
import type { PictureSource } from '../RemoteImage';
import { getInitials } from './initials';

interface AvatarLook {
  size: number;
  icon: number;
  typography: TypographyName;
}

export const AVATAR_STYLES = {
  xs: { size: 24, icon: 14, typography: 'caption_02' },
  sm: { size: 30, icon: 18, typography: 'caption_02' },
  md: { size: 40, icon: 22, typography: 'title_05' },
  lg: { size: 48, icon: 26, typography: 'title_04' },
  xl: { size: 56, icon: 30, typography: 'title_04' },
  xxl: { size: 72, icon: 36, typography: 'title_02' },
  jumbo: { size: 112, icon: 56, typography: 'title_01' },
} as const satisfies Record<string, AvatarLook>;

export type AvatarSize = keyof typeof AVATAR_STYLES;

export interface AvatarProps {
  size?: AvatarSize;
  source?: PictureSource;
  icon?: GlyphName;
  firstname?: string;
  lastname?: string;
  rounded?: boolean;
  isDark?: boolean;
  hasName?: boolean;
  description?: string;
  /** The description stands above the name. */
  textInverted?: boolean;
  onLoadEnd?: () => void;
  testID?: string;
}

export const Avatar = ({
  size = 'md',
  source,
  icon,
  firstname = '',
  lastname = '',
  rounded = true,
  isDark = false,
  hasName = false,
  description,
  textInverted = false,
  onLoadEnd,
  testID,
}: AvatarProps) => {
  const [failedUri, setFailedUri] = useState<string>();
  const look = AVATAR_STYLES[size];
  const hasPicture = !!source?.uri && source.uri !== failedUri;
  const ink = ColorsHelper.get(isDark ? 'color_typography_negative' : 'color_typography_accent');
  const box = {
    width: look.size,
    height: look.size,
    borderRadius: rounded ? look.size / 2 : Math.min(Radius.radius_default, look.size / 5),
  };
  const name = [firstname, lastname].filter(Boolean).join(' ');

  const drawInside = () => {
    if (hasPicture)
      return <RemoteImage source={source} style={box} onLoadEnd={onLoadEnd} onFail={() => setFailedUri(source.uri)} />;
    if (icon) return <FontIcon name={icon} size={look.icon} color={ink} />;
    return (
      <Text allowFontScaling={false} style={[Typographies[look.typography], { color: ink }]}>
        {getInitials(firstname, lastname)}
      </Text>
    );
  };

  const picture = (
    <View
      // Beside the written name the picture has nothing to add.
      aria-hidden={hasName || !name}
      role="img"
      aria-label={name}
      testID={testID}
      style={[
        styles.picture,
        box,
        // A picture that isn't cut round may have a shape of its own.
        (rounded || !hasPicture) && {
          backgroundColor: ColorsHelper.get(isDark ? 'color_avatar_background_dark' : 'color_accent_soft'),
        },
      ]}
    >
      {drawInside()}
    </View>
  );
  if (!hasName) return picture;
  return (
    <View style={styles.row}>
      {picture}
      <View style={[styles.texts, textInverted && styles.inverted]}>
        <TypographyText typography="title_05" numberOfLines={2}>
          {name}
        </TypographyText>
        {description ? (
          <TypographyText typography="subtitle" numberOfLines={2} color="secondary">
            {description}
          </TypographyText>
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
  texts: { flexShrink: 1 },
  inverted: { flexDirection: 'column-reverse' },
});
