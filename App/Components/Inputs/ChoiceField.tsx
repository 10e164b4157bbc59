import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import type { GlyphName } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import { FieldFrame, getFieldLabel } from './TextInput/FieldFrame';

interface ChoiceFieldProps {
  label: string;
  icon: GlyphName;
  hasValue: boolean;
  isOpen: boolean;
  required: boolean;
  disabled: boolean;
  error: string | undefined;
  onPress: () => void;
  testID: string | undefined;
  ref: Ref<View>;
  /** The value. */
  children: ReactNode;
}

/** A field that nobody types in: pressing it opens what its value is chosen from. */
export const ChoiceField = ({
  label,
  icon,
  hasValue,
  isOpen,
  required,
  disabled,
  error,
  children,
  ...touch
}: ChoiceFieldProps) => (
  <RippleTouchable {...touch} aria-expanded={isOpen} disabled={disabled} rippleOpacity={0} style={styles.field}>
    <FieldFrame
      isLabelSpoken
      label={getFieldLabel(label, required && !disabled, disabled)}
      raised={hasValue}
      focused={isOpen}
      disabled={disabled}
      error={error}
      end={<FontIcon name={icon} size={20} style={styles.icon} />}
    >
      {children}
    </FieldFrame>
  </RippleTouchable>
);

const styles = StyleSheet.create({ field: { width: '100%' }, icon: { marginEnd: Spacing.xs } });
