import { useState } from 'react';
import type { ReactNode } from 'react';

import { t } from 'App/I18n/i18n';

import { useSteady } from '../hooks/useSteady';
import { ChoiceRow } from './Choice/ChoiceRow';
import { CheckMark } from './Choice/marks';

const TICK_MS = 100;

export interface CheckboxProps {
  checked: boolean;
  onPress?: () => void;
  label?: string;
  description?: string;
  required?: boolean;
  disabled?: boolean;
  /** Indented below another one. */
  isChild?: boolean;
  /** For dark grounds. */
  reverseStyle?: boolean;
  disableRipple?: boolean;
  testID?: string;
  /** For a box whose text stands elsewhere. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

export const Checkbox = ({
  checked,
  onPress,
  label = '',
  required = false,
  isChild,
  reverseStyle,
  ...rest
}: CheckboxProps) => {
  // The tick answers the press at once; the owner hears of it when it stands, and may have changed by then.
  const [pending, setPending] = useState<boolean>();
  const report = useSteady(onPress);
  const on = pending ?? checked;
  const press = () => {
    if (pending !== undefined) return;
    setPending(!checked);
    setTimeout(() => {
      report();
      setPending(undefined);
    }, TICK_MS);
  };
  return (
    <ChoiceRow
      {...rest}
      role="checkbox"
      checked={on}
      mark={<CheckMark on={on} reverse={reverseStyle} />}
      label={required ? `${label} ${t('standard.(Required)')}` : label}
      reverse={reverseStyle}
      indented={isChild}
      onPress={press}
    />
  );
};
