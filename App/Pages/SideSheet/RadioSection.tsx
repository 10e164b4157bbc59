import { memo } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { RadioButton } from 'App/Components/Inputs/RadioButton';

import { SheetSection } from './SheetSections';
import { useFirstThenAll } from './useFirstThenAll';

interface RadioSectionProps<Value extends string> {
  title: string;
  options: readonly { value: Value; label: string }[];
  selected?: string;
  onSelect: (value: Value) => void;
}

interface RadioOptionProps {
  value: string;
  label: string;
  selected: boolean;
  onSelect: (value: string) => void;
}

/** There can be hundreds, one for each channel: a choice draws two of them again. */
const RadioOption = memo(({ value, label, selected, onSelect }: RadioOptionProps) => (
  <RadioButton
    value={value}
    label={label}
    selected={selected}
    disableRipple
    testID={`noGroup-${label}`}
    onPressRadio={() => onSelect(value)}
  />
));
RadioOption.displayName = 'RadioOption';

const FIRST_OPTIONS = 10;

export const RadioSection = <Value extends string>({
  title,
  options,
  selected,
  onSelect,
}: RadioSectionProps<Value>) => {
  const select = useSteady((chosen: string) => {
    const option = options.find(({ value }) => value === chosen);
    if (option) onSelect(option.value);
  });
  const count = useFirstThenAll(FIRST_OPTIONS);
  return (
    <SheetSection title={title}>
      <RadioButton.Group>
        {options.slice(0, count).map(({ value, label }) => (
          <RadioOption key={value} value={value} label={label} selected={value === selected} onSelect={select} />
        ))}
      </RadioButton.Group>
    </SheetSection>
  );
};
