import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { ColorToken } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import { useAnnouncement } from '../hooks/useAnnouncement';
import { FontIcon } from '../Media/FontIcon';
import { TypographyText } from '../Text/TypographyText';

interface Look {
  icon: GlyphName;
  ground: ColorToken;
  text: ColorToken;
  mark: ColorToken;
}

const looks = {
  success: {
    icon: 'check-circle',
    ground: 'color_semantic_success_soft',
    text: 'color_typography_primary',
    mark: 'color_icon_success',
  },
  error: {
    icon: 'alert',
    ground: 'color_semantic_error_default',
    text: 'color_typography_negative',
    mark: 'color_icon_negative',
  },
  alert: {
    icon: 'error',
    ground: 'color_semantic_alert_soft',
    text: 'color_typography_primary',
    mark: 'color_typography_alert',
  },
  neutral: {
    icon: 'info',
    ground: 'color_layout_subtle',
    text: 'color_typography_primary',
    mark: 'color_icon_neutral',
  },
} as const satisfies Record<string, Look>;

interface InlineNotificationProps {
  type: keyof typeof looks;
  title?: string;
  subtitle?: string;
  /** Stands between the margins of a form, with the corners of its fields. */
  isInset?: boolean;
}

/** A band across the screen that tells what happened, and stays. */
export const InlineNotification = ({ type, title, subtitle, isInset }: InlineNotificationProps) => {
  const look = looks[type];
  const color = ColorsHelper.get(look.text);
  useAnnouncement([title, subtitle].filter(Boolean).join(', '), true);
  return (
    <View
      role="alert"
      aria-live="assertive"
      testID="inline_notification"
      style={[isInset && styles.inset, { backgroundColor: ColorsHelper.get(look.ground) }]}
    >
      <View style={styles.content}>
        <FontIcon name={look.icon} size={20} color={ColorsHelper.get(look.mark)} />
        <View style={styles.texts}>
          {title ? (
            <TypographyText typography="title_05" style={{ color }}>
              {title}
            </TypographyText>
          ) : null}
          {subtitle ? (
            <TypographyText typography="subtitle" style={{ color }}>
              {subtitle}
            </TypographyText>
          ) : null}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // In line with the column below a band that crosses a wide window.
  content: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: Spacing.sm,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.sm,
  },
  inset: { borderRadius: Radius.radius_default },
  texts: { flex: 1, gap: 2 },
});
