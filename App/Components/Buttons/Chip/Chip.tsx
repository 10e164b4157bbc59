import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeDriver } from 'App/Components/hooks/usePresence';
import { cutText } from 'App/Components/Inputs/TextInput/textLimits';
import { Avatar } from 'App/Components/Media/Avatar';
import { FontIcon } from 'App/Components/Media/FontIcon';
import type { PictureSource } from 'App/Components/Media/RemoteImage';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Radius, Spacing } from 'App/Theme/Metrics';

import { RippleTouchable } from '../RippleTouchable';

const CLOSE_MS = 200;

export interface ChipProps {
  chipKey: string;
  label: string;
  /** 0: the whole text. */
  textMaxLength?: number;
  /** "large", in any letter case; any other word: small. */
  size?: string;
  selected?: boolean;
  showAvatar?: boolean;
  avatarFirstname?: string;
  avatarLastname?: string;
  avatarSource?: PictureSource;
  disabled?: boolean;
  onAction?: (chipKey: string) => void;
  onClose?: (chipKey: string) => void;
  showCloseAnimation?: boolean;
  testID?: string;
}

export const Chip = ({
  chipKey,
  label,
  textMaxLength = 0,
  size = 'large',
  selected = false,
  showAvatar = false,
  avatarFirstname,
  avatarLastname,
  avatarSource,
  disabled = false,
  onAction,
  onClose,
  showCloseAnimation = true,
  testID,
}: ChipProps) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const isLarge = size.toLowerCase() === 'large';
  const height = isLarge ? 40 : 32;
  // What can be taken away has been chosen.
  const isChosen = selected || !!onClose;
  const ink = ColorsHelper.get(isChosen ? 'color_typography_accent' : 'color_typography_primary');
  const text = textMaxLength > 0 && label.length > textMaxLength ? `${cutText(label, textMaxLength)}...` : label;

  const close = () => {
    if (!showCloseAnimation) {
      onClose?.(chipKey);
      return;
    }
    Animated.timing(opacity, { toValue: 0, duration: CLOSE_MS, useNativeDriver: nativeDriver }).start(
      ({ finished }) => {
        if (!finished) return;
        onClose?.(chipKey);
        // The owner may have kept it.
        setTimeout(() => opacity.setValue(1), CLOSE_MS);
      },
    );
  };

  const content = (
    <>
      {showAvatar && (
        <Avatar
          size={isLarge ? 'sm' : 'xs'}
          isDark
          source={avatarSource}
          firstname={avatarFirstname}
          lastname={avatarLastname}
          icon={avatarFirstname ? undefined : 'account'}
        />
      )}
      <TypographyText
        typography={isLarge ? 'link_02' : 'subtitle'}
        numberOfLines={1}
        maxFontSizeMultiplier={1.4}
        style={[styles.label, { color: ink }]}
      >
        {text}
      </TypographyText>
    </>
  );
  const inner = [
    styles.main,
    {
      minHeight: height - 2,
      paddingStart: showAvatar ? 4 : Spacing.sm,
      paddingEnd: onClose ? Spacing.xxs : Spacing.sm,
    },
  ];
  return (
    <Animated.View style={[styles.ownWidth, { opacity: disabled ? 0.5 : opacity }]}>
      <View
        style={[
          styles.chip,
          {
            backgroundColor: ColorsHelper.get(isChosen ? 'color_accent_soft' : 'color_layout_subtle'),
            borderColor: ColorsHelper.get(isChosen ? 'color_chip_background_accent' : 'color_border_neutral'),
          },
        ]}
      >
        {onAction ? (
          <RippleTouchable
            testID={testID}
            accessibilityLabel={label}
            aria-selected={selected || undefined}
            disabled={disabled}
            onPress={() => onAction(chipKey)}
            hitSlop={{ top: 6, bottom: 6 }}
            style={[inner, styles.round]}
          >
            {content}
          </RippleTouchable>
        ) : (
          <View testID={testID} style={inner}>
            {content}
          </View>
        )}
        {onClose && (
          <RippleTouchable
            testID={`${testID ?? chipKey}_close`}
            accessibilityLabel={`${t('skill.Remove')} ${label}`}
            disabled={disabled}
            onPress={close}
            hitSlop={6}
            style={[styles.close, { width: height - 2, height: height - 2 }]}
          >
            <FontIcon name="close" size={16} color={ink} />
          </RippleTouchable>
        )}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // A row keeps the chip as wide as its label in any parent.
  ownWidth: { flexDirection: 'row', maxWidth: '100%', pointerEvents: 'box-none' },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: Borders.size_border_sm,
    borderRadius: Radius.radius_pill,
  },
  round: { borderRadius: Radius.radius_pill },
  main: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacing.xs },
  label: { flexShrink: 1 },
  close: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.radius_pill },
});
