import { StyleSheet, View } from 'react-native';

import { getGlyphName } from 'App/Components/Accessibility/glyphNames';
import { TextButton } from 'App/Components/Buttons/Button';
import { DownloadActionButton } from 'App/Components/Buttons/DownloadActionButton';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { shortenLabel } from './shortenLabel';
import { ToolbarActionType } from './ToolbarActionType';
import { getToolbarLook } from './toolbarLook';
import type { SimpleToolbarAction, ToolbarAction, ToolbarTheme } from './types';

interface ToolbarActionsProps {
  actions?: readonly ToolbarAction[];
  theme: ToolbarTheme;
  hasTitle: boolean;
}

const SimpleAction = ({
  action,
  theme,
  hasTitle,
}: {
  action: SimpleToolbarAction;
  theme: ToolbarTheme;
  hasTitle: boolean;
}) => {
  const { label = '', icon, disabled, onPress, showBadge, testID, accessibilityLabel } = action;
  const look = getToolbarLook(theme);
  return (
    <RippleTouchable
      testID={testID ?? `navigation_button_${label}`}
      accessibilityLabel={label || accessibilityLabel || (icon && getGlyphName(icon))}
      disabled={disabled}
      onPress={onPress}
      theme={theme === 'transparent-reverse' ? 'light' : 'dark'}
      style={[styles.action, disabled && styles.disabled]}
    >
      {look.buttonGround && <View style={[styles.ground, { backgroundColor: look.buttonGround }]} />}
      {icon ? (
        <View>
          <FontIcon name={icon} size={24} color={look.icon} />
          {showBadge && (
            <View
              style={[
                styles.badge,
                { backgroundColor: ColorsHelper.get('color_header_badge'), borderColor: look.ground ?? 'transparent' },
              ]}
            />
          )}
        </View>
      ) : null}
      {label ? (
        <TypographyText
          typography="button_uppercase"
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
          style={{ color: look.accent }}
        >
          {shortenLabel(label, hasTitle)}
        </TypographyText>
      ) : null}
    </RippleTouchable>
  );
};

export const ToolbarActions = ({ actions, theme, hasTitle }: ToolbarActionsProps) => {
  const look = getToolbarLook(theme);
  const drawAction = (action: ToolbarAction, index: number) => {
    switch (action.type) {
      case ToolbarActionType.SIMPLE_ACTION:
        return (
          <SimpleAction key={action.label ?? action.icon ?? index} action={action} theme={theme} hasTitle={hasTitle} />
        );
      case ToolbarActionType.CUSTOM_ACTION:
        return action.hidden ? null : (
          <TextButton
            key={action.actionId}
            theme="header"
            labelColor={look.accent}
            textStyle="uppercase"
            label={action.label}
            icon={action.icon}
            hasRightIcon={action.hasRightIcon}
            disabled={action.disabled}
            onPress={() => action.onPress(action.actionId)}
          />
        );
      case ToolbarActionType.DOWNLOAD_ACTION:
        return (
          <DownloadActionButton
            key="download"
            progress={action.progress}
            disabled={action.disabled}
            theme={action.theme}
            onPress={action.onPress}
          />
        );
      default:
        return (
          <View key="downloaded" style={styles.action}>
            <FontIcon
              name={action.icon}
              size={24}
              color={look.icon}
              testID="downloaded"
              accessibilityLabel={t('mobile.Already downloaded')}
            />
          </View>
        );
    }
  };
  return actions?.map(drawAction);
};

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xxs,
    minWidth: TOUCH_TARGET,
    height: TOUCH_TARGET,
    paddingHorizontal: Spacing.xs,
    borderRadius: Radius.radius_pill,
  },
  /** As high as the round ground of the buttons with an icon alone. */
  ground: { position: 'absolute', top: 4, end: 0, bottom: 4, start: 0, borderRadius: Radius.radius_pill },
  disabled: { opacity: 0.5 },
  badge: { position: 'absolute', top: 0, end: 0, width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
