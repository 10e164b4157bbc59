import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';

export interface FieldLook {
  text: string;
  quiet: string;
  border: string;
  focus: string;
  error: string;
  ground: string;
}

export const getFieldLook = (reverse = false): FieldLook => {
  const get = ColorsHelper.get;
  if (reverse) {
    const light = get('color_typography_negative');
    return {
      text: light,
      quiet: ColorsHelper.withAlpha(light, 0.85),
      border: ColorsHelper.withAlpha(light, 0.7),
      focus: light,
      error: light,
      ground: ColorsHelper.withAlpha(get('color_layout_overlay_dark'), 0.35),
    };
  }
  return {
    text: get('color_typography_primary'),
    quiet: get('color_typography_secondary'),
    border: get('color_border_control'),
    focus: get('color_accent_primary'),
    error: get('color_typography_error'),
    ground: get('color_dialog_background_light'),
  };
};

/** What a field is called, with its marks. */
export const getFieldLabel = (label: string, mandatory: boolean, disabled: boolean): string =>
  [label, mandatory && t('standard.(Required)'), disabled && t('standard.(Disabled)')].filter(Boolean).join(' ');

interface FieldFrameProps {
  label: string;
  /** Screen readers read the label where it stands; a text field says it as its own name. */
  isLabelSpoken?: boolean;
  /** The label has given way to a text. */
  raised: boolean;
  focused?: boolean;
  disabled?: boolean;
  /** Not empty: error colours; not blank: also a line under the field. */
  error?: string;
  errorTestID?: string;
  suggestion?: string;
  /** Of the line under the field, for what it describes. */
  lineId?: string;
  counter?: string;
  reverseTheme?: boolean;
  /** At the end of the field. */
  end?: ReactNode;
  children: ReactNode;
}

const FloatingLabel = ({
  label,
  isLabelSpoken,
  raised,
  color,
}: Pick<FieldFrameProps, 'label' | 'isLabelSpoken' | 'raised'> & { color: string }) => {
  const rise = useSwitch(raised, 120);
  const transform = [
    { translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [11, 0] }) },
    { scale: rise.interpolate({ inputRange: [0, 1], outputRange: [15 / 13, 1] }) },
  ];
  return (
    <Animated.Text
      aria-hidden={!isLabelSpoken}
      style={[
        Typographies.subtitle,
        styles.label,
        { color, transform, transformOrigin: Locales.isRightToLeft() ? 'right' : 'left' },
      ]}
    >
      {label}
    </Animated.Text>
  );
};

/** Box, label and lines that text fields and selects share. */
export const FieldFrame = ({
  label,
  isLabelSpoken,
  raised,
  focused = false,
  disabled = false,
  error = '',
  errorTestID,
  suggestion,
  lineId,
  counter,
  reverseTheme = false,
  end,
  children,
}: FieldFrameProps) => {
  const look = getFieldLook(reverseTheme);
  const hasError = error !== '';
  const message = error.trim();
  const accent = hasError ? look.error : focused ? look.focus : undefined;
  const line = message || suggestion;
  useAnnouncement(message);
  return (
    <View style={[styles.field, disabled && styles.disabled]}>
      <View
        style={[
          styles.box,
          { backgroundColor: look.ground, borderColor: accent ?? look.border },
          (focused || hasError) && styles.thick,
        ]}
      >
        <View style={styles.content}>
          {label !== '' && (
            <FloatingLabel label={label} isLabelSpoken={isLabelSpoken} raised={raised} color={accent ?? look.quiet} />
          )}
          {children}
        </View>
        {end}
      </View>
      {(line || counter) && (
        <View style={styles.foot}>
          <TypographyText
            typography="subtitle"
            numberOfLines={message ? 2 : undefined}
            testID={message ? errorTestID : undefined}
            id={lineId}
            style={[styles.line, { color: message ? look.error : look.quiet }]}
          >
            {line}
          </TypographyText>
          {counter ? (
            <TypographyText typography="subtitle" style={{ color: hasError ? look.error : look.quiet }}>
              {counter}
            </TypographyText>
          ) : null}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { width: '100%' },
  disabled: { opacity: 0.5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    // Room for the thicker edge, so that nothing moves when it comes.
    margin: 1,
    paddingStart: Spacing.sm,
    paddingEnd: Spacing.xxs,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: Radius.radius_default,
  },
  thick: { margin: 0, borderWidth: 2 },
  content: { flex: 1, paddingEnd: Spacing.xs },
  label: { alignSelf: 'flex-start', maxWidth: '87%', pointerEvents: 'none' },
  foot: { flexDirection: 'row', gap: Spacing.sm, paddingTop: Spacing.xxs, paddingHorizontal: Spacing.sm },
  line: { flex: 1 },
});
