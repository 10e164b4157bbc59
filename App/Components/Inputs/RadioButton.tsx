import { createContext, useContext, useMemo } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { arrowKeys } from '../Buttons/pressKeys';
import { ChoiceRow } from './Choice/ChoiceRow';
import { RadioMark } from './Choice/marks';

interface RadioGroup {
  value?: string;
  onValueChange?: (value: string) => void;
  disabled?: boolean;
}

const RadioGroupContext = createContext<RadioGroup>({});

export interface RadioButtonProps {
  value?: string;
  label?: string;
  description?: string;
  /** Without it the group decides. */
  selected?: boolean;
  onPressRadio?: () => void;
  disabled?: boolean;
  disableRipple?: boolean;
  testID?: string;
  children?: ReactNode;
}

const SingleRadioButton = ({
  value = '',
  selected,
  onPressRadio,
  disabled = false,
  testID,
  ...rest
}: RadioButtonProps) => {
  const group = useContext(RadioGroupContext);
  const on = selected ?? (value !== '' && value === group.value);
  const press = () => {
    if (value !== '') group.onValueChange?.(value);
    onPressRadio?.();
  };
  return (
    <ChoiceRow
      {...rest}
      role="radio"
      checked={on}
      mark={<RadioMark on={on} />}
      disabled={disabled || group.disabled}
      testID={testID && `radio_button-${testID}`}
      onPress={press}
    />
  );
};

interface GroupProps extends RadioGroup {
  /** What is chosen here, where no heading of the group says it. */
  accessibilityLabel?: string;
  children: ReactNode;
}

const Group = ({ value, onValueChange, disabled, accessibilityLabel, children }: GroupProps) => {
  const group = useMemo(() => ({ value, onValueChange, disabled }), [value, onValueChange, disabled]);
  return (
    <RadioGroupContext value={group}>
      <View role="radiogroup" aria-label={accessibilityLabel} {...arrowKeys('radio')}>
        {children}
      </View>
    </RadioGroupContext>
  );
};

export const RadioButton = Object.assign(SingleRadioButton, { Group });
