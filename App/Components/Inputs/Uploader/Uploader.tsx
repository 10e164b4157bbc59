import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ProgressBar } from 'App/Components/Feedback/ProgressBar';
import { nativeDriver } from 'App/Components/hooks/usePresence';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { UploaderStatus } from 'App/Utils/Device/UploadFiles';

const FADE_MS = 300;

export interface UploaderProps {
  disabled?: boolean;
  /** Id of the text that says what is wrong. */
  errorId?: string | undefined;
  uploaderStatus: UploaderStatus;
  /** From 0 to 1; until it is known the bar runs without end. */
  progress?: number;
  onPressUpload: () => void;
  onPressAbort?: () => void;
  onPressDelete?: () => void;
  testID?: string;
}

/** The status that is drawn: a new one waits until the view of the old one has faded out. */
const useFadingStatus = (current: UploaderStatus) => {
  const [drawn, setDrawn] = useState(current);
  const [opacity] = useState(() => new Animated.Value(1));
  if (drawn !== current && drawn.status === current.status) setDrawn(current);
  const isLeaving = drawn.status !== current.status;

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isLeaving ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: nativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished && isLeaving) setDrawn(current);
    });
    return () => fade.stop();
  }, [opacity, isLeaving, current]);

  return { drawn, opacity };
};

/** One file's way to the platform: asks for it, shows how it is getting on, and lets it be taken back. */
export const Uploader = ({
  disabled = false,
  errorId,
  uploaderStatus,
  progress,
  onPressUpload,
  onPressAbort,
  onPressDelete,
  testID,
}: UploaderProps) => {
  const { drawn, opacity } = useFadingStatus(uploaderStatus);
  const styles = getStyles();
  const { status, filename = '' } = drawn;

  if (status === 'INIT' || status === 'ERROR') {
    const color = ColorsHelper.get(errorId ? 'color_typography_error' : 'color_accent_primary');
    return (
      <Animated.View style={[styles.field, { opacity }]}>
        <RippleTouchable
          testID={testID ?? t('standard.Upload a file')}
          accessibilityLabel={t('standard.Upload a file')}
          describedBy={errorId}
          disabled={disabled}
          onPress={onPressUpload}
          style={[styles.box, styles.empty, { borderColor: color }, disabled && styles.disabled]}
        >
          <FontIcon name="file" size={20} color={color} />
          <TypographyText typography="title_05" numberOfLines={1} style={[styles.invitation, { color }]}>
            {t('standard.Upload a file')}
          </TypographyText>
        </RippleTouchable>
      </Animated.View>
    );
  }

  const onPressCancel = status === 'IN_PROGRESS' ? onPressAbort : onPressDelete;
  return (
    <Animated.View style={[styles.field, styles.box, { opacity }]}>
      <FontIcon name="document" size={20} color={ColorsHelper.get('color_icon_neutral')} />
      <TypographyText numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {filename}
      </TypographyText>
      {status !== 'SUBMITTED' && (
        <IconButton
          name="cancel"
          size="sm"
          disabled={disabled}
          onPress={onPressCancel}
          testID={t('standard.Cancel')}
          accessibilityLabel={`${t('standard.Cancel')}, ${filename}`}
        />
      )}
      {status === 'IN_PROGRESS' && (
        <View style={styles.progress}>
          <ProgressBar
            progress={progress}
            color={ColorsHelper.get('color_accent_primary')}
            trackColor={ColorsHelper.get('color_loading_neutral')}
          />
        </View>
      )}
    </Animated.View>
  );
};

const getStyles = themedStyles(() => ({
  field: { width: '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: Spacing.md,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
    overflow: 'hidden',
  },
  empty: { justifyContent: 'center', borderStyle: 'dashed' },
  disabled: { opacity: 0.5 },
  invitation: { marginStart: Spacing.xs, flexShrink: 1 },
  name: { flex: 1, marginHorizontal: Spacing.sm },
  progress: { ...StyleSheet.absoluteFill, top: undefined },
}));
