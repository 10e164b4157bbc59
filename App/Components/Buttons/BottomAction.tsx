import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { focusScreen } from '../Accessibility/focusScreen';
import { useBottomBar } from '../Overlays/Snackbar/useBottomBar';
import { themedStyles } from '../shared/themedStyles';
import { InfoLabel } from '../Text/InfoLabel';
import { RaisedButton, TextButton } from './Button';
import type { ButtonProps } from './Button/BaseButton';

interface BottomButton {
  label: string;
  testID?: string;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
}

export interface MultipleBottomActionProps {
  iconInfoLabel?: GlyphName;
  labelInfoLabel?: string;
  /** In the label's place, for one that changes by itself. */
  children?: ReactNode;
  secondaryTextButtonProp?: BottomButton;
  primaryTextButtonProp?: BottomButton;
  testID?: string;
}

interface BarProps {
  children: ReactNode;
  /** One under another, each as wide as the bar. */
  isColumn?: boolean;
  testID?: string;
}

/** What stays below a screen's content, in line with its column. Messages stand above it. */
const Bar = ({ children, isColumn, testID }: BarProps) => {
  const styles = getStyles();
  const { bottom } = useSafeAreaInsets();
  // Its button may go with what it has done, and nothing stands behind it.
  useEffect(() => focusScreen, []);
  return (
    <View testID={testID} onLayout={useBottomBar()} style={[styles.bar, { paddingBottom: Spacing.xs + bottom }]}>
      <View style={[styles.content, isColumn ? styles.column : styles.row]}>{children}</View>
    </View>
  );
};

/** Bottom bar with the one thing to do on a screen. */
const Single = ({
  label,
  onPress,
  disabled,
  isLoading,
  testID,
  ...look
}: BottomButton & Pick<ButtonProps, 'theme' | 'textStyle'>) => (
  <Bar isColumn>
    <RaisedButton
      label={label}
      onPress={onPress}
      disabled={disabled}
      loading={isLoading}
      testID={testID}
      textStyle="uppercase"
      fullWidth
      {...look}
    />
  </Bar>
);

const BottomTextButton = ({ button, theme }: { button: BottomButton; theme: 'primary' | 'secondary' }) => (
  <TextButton
    label={button.label}
    onPress={button.onPress}
    disabled={button.disabled}
    loading={button.isLoading}
    testID={button.testID}
    theme={theme}
    textStyle="uppercase"
  />
);

const Multiple = ({
  iconInfoLabel,
  labelInfoLabel,
  secondaryTextButtonProp,
  primaryTextButtonProp,
  testID,
  children,
}: MultipleBottomActionProps) => {
  const styles = getStyles();
  return (
    <Bar testID={testID}>
      {iconInfoLabel && labelInfoLabel ? <InfoLabel type="alert" icon={iconInfoLabel} label={labelInfoLabel} /> : null}
      {children}
      <View style={styles.buttons}>
        {secondaryTextButtonProp && <BottomTextButton button={secondaryTextButtonProp} theme="secondary" />}
        {primaryTextButtonProp && <BottomTextButton button={primaryTextButtonProp} theme="primary" />}
      </View>
    </Bar>
  );
};

export const BottomAction = { Bar, Single, Multiple };

const getStyles = themedStyles(() => ({
  bar: {
    width: '100%',
    paddingTop: Spacing.xs,
    borderTopWidth: 1,
    borderTopColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  content: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: Spacing.md,
  },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: Spacing.xxs },
  column: { gap: Spacing.xs },
  // Together on a line of their own where there is no room beside the label.
  buttons: { flexGrow: 1, maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
}));
