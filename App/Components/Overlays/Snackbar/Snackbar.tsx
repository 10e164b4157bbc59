import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, Animated, Platform, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { usePresence } from 'App/Components/hooks/usePresence';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { SnackbarData } from 'App/Utils/Overlays/Overlays.types';

export interface SnackbarProps extends SnackbarData {
  visible: boolean;
  onHeight?: (height: number) => void;
}

const timeouts: Readonly<Record<string, number | undefined>> = { SHORT: 4000, LONG: 8000 };

/** Calls back after some milliseconds, or as many more as the reader has asked Android for. Gives what cancels it. */
const waitForReader = (ms: number, onOver: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isCancelled = false;
  const start = (time: number) => {
    if (!isCancelled) timer = setTimeout(onOver, time);
  };
  if (Platform.OS === 'android') void AccessibilityInfo.getRecommendedTimeoutMillis(ms).then(start);
  else start(ms);
  return () => {
    isCancelled = true;
    clearTimeout(timer);
  };
};

/** The owner clears `visible` when `onClose` is called. */
export const Snackbar = ({
  visible,
  label,
  duration,
  mode,
  actionType,
  actionLabel,
  onConfirm,
  onClose,
  onClosed,
  onHeight,
}: SnackbarProps) => {
  const styles = getStyles();
  const { progress, present } = usePresence(visible, 300, 300, onClosed);
  const close = useEffectEvent(() => onClose?.());
  const isError = mode === 'ERROR';
  useAnnouncement(visible ? label : undefined, isError);

  useEffect(() => {
    const timeout = timeouts[duration];
    return visible && timeout !== undefined ? waitForReader(timeout, () => close()) : undefined;
  }, [visible, duration]);

  if (!present) return null;
  return (
    <Animated.View
      style={[
        styles.place,
        {
          opacity: progress,
          transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] }) }],
        },
      ]}
      onLayout={(event) => onHeight?.(event.nativeEvent.layout.height)}
    >
      <View
        style={[styles.bar, isError && styles.error]}
        role={isError ? 'alert' : undefined}
        aria-live={isError ? 'assertive' : undefined}
      >
        <TypographyText style={styles.label}>{label}</TypographyText>
        {actionType === 'TEXT' && actionLabel ? (
          <Button.Text
            label={actionLabel}
            theme="negative"
            labelColor={ColorsHelper.get(isError ? 'color_typography_negative' : 'color_typography_accent_negative')}
            onPress={() => {
              onConfirm?.();
              onClose?.();
            }}
          />
        ) : null}
        {actionType === 'CLOSE' && (
          <IconButton
            name="close"
            size="sm"
            theme="light"
            testID="snackbar-close"
            accessibilityLabel={t('standard.Close')}
            onPress={onClose}
          />
        )}
      </View>
    </Animated.View>
  );
};

const getStyles = themedStyles(() => ({
  place: { width: '100%', alignItems: 'center', paddingHorizontal: 16, pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    // A long action stands below the text.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    width: '100%',
    maxWidth: 560,
    minHeight: 52,
    paddingVertical: 4,
    paddingStart: 16,
    paddingEnd: 8,
    borderRadius: 12,
    backgroundColor: ColorsHelper.get('color_dialog_background_dark'),
    ...ElevationStyles.get(6),
  },
  error: { backgroundColor: ColorsHelper.get('color_semantic_error_default') },
  label: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 136,
    paddingVertical: 8,
    paddingEnd: 8,
    color: ColorsHelper.get('color_typography_negative'),
  },
}));
