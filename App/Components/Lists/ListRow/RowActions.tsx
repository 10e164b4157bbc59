import { StyleSheet, View } from 'react-native';

import { getGlyphName } from 'App/Components/Accessibility/glyphNames';
import { loadingProperties } from 'App/Components/Accessibility/properties';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { ProgressRing } from 'App/Components/Feedback/ProgressRing';
import { SpinnerRing } from 'App/Components/Feedback/Spinner';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

export interface RowActionInputs {
  /** With a label and no handler it is a sign, and no button. */
  leftIcon?: GlyphName;
  onPressLeftIcon?: () => void;
  rightIcon?: GlyphName;
  onPressRightIcon?: () => void;
  /** What the buttons do; the usual glyphs have a name of their own. */
  leftIconLabel?: string;
  rightIconLabel?: string;
  spinner?: boolean;
  showProgress?: boolean;
  /** From 0 to 1. */
  progress?: number;
  onStop?: () => void;
}

interface RowActionsProps extends RowActionInputs {
  /** Identifies the row; its buttons are called after it. */
  id: string;
  title?: string;
  disabled?: boolean;
  /** Between the two buttons. */
  hasLine?: boolean;
  onLongPress?: () => void;
}

const Progress = ({
  id,
  progress,
  disabled,
  onStop,
}: {
  id: string;
  progress: number;
  disabled?: boolean;
  onStop: () => void;
}) => {
  const neutral = ColorsHelper.get('color_icon_neutral');
  return (
    <RippleTouchable
      testID={`${id}_stop`}
      accessibilityLabel={t('standard.Cancel')}
      disabled={disabled}
      onPress={onStop}
      hitSlop={2}
      style={styles.button}
    >
      <ProgressRing
        progress={progress}
        color={ColorsHelper.get('color_icon_accent_secondary')}
        trackColor={ColorsHelper.withAlpha(neutral, 0.3)}
      >
        <FontIcon name="stop" size={14} color={neutral} testID="stop-icon-label" />
      </ProgressRing>
    </RippleTouchable>
  );
};

/** The buttons at the end of a row, and the rings that take the first one's place while something is under way. */
export const RowActions = ({
  id,
  title,
  leftIconLabel,
  rightIconLabel,
  leftIcon,
  onPressLeftIcon,
  rightIcon,
  onPressRightIcon,
  spinner,
  showProgress,
  progress,
  onStop,
  disabled,
  hasLine = true,
  onLongPress,
}: RowActionsProps) => {
  const getName = (icon: GlyphName, label = getGlyphName(icon) ?? t('admin.Options')) =>
    [label, title].filter(Boolean).join(', ');
  const drawFirst = () => {
    if (spinner) {
      return (
        <View testID="spinner-container-label" {...loadingProperties()} style={styles.button}>
          <SpinnerRing size={24} thickness={2} color={ColorsHelper.get('color_icon_neutral')} />
        </View>
      );
    }
    if (showProgress && progress !== undefined && onStop)
      return <Progress id={id} progress={progress} disabled={disabled} onStop={onStop} />;
    if (!leftIcon) return null;
    if (!onPressLeftIcon) {
      return leftIconLabel ? (
        <View style={styles.button}>
          <FontIcon name={leftIcon} accessibilityLabel={leftIconLabel} />
        </View>
      ) : null;
    }
    return (
      <IconButton
        name={leftIcon}
        disabled={disabled}
        onPress={onPressLeftIcon}
        onLongPress={onLongPress}
        testID={`${id}_left_icon`}
        accessibilityLabel={getName(leftIcon, leftIconLabel)}
      />
    );
  };
  return (
    <View style={styles.actions}>
      {drawFirst()}
      {hasLine && leftIcon && rightIcon ? (
        <View style={[styles.separator, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />
      ) : null}
      {rightIcon && onPressRightIcon ? (
        <IconButton
          name={rightIcon}
          disabled={disabled}
          onPress={onPressRightIcon}
          testID={`${id}_right_icon`}
          accessibilityLabel={getName(rightIcon, rightIconLabel)}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs, marginEnd: Spacing.xxs },
  // As wide as the button whose place it takes.
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  separator: { width: StyleSheet.hairlineWidth, height: 24 },
});
