import { RadioButton } from 'App/Components/RadioButton';

import { SheetSection } from './SheetSections';

interface RadioSectionProps<Value extends string> {
  title: string;
  options: readonly { value: Value; label: string }[];
  selected?: string;
  onSelect: (value: Value) => void;
}

export const RadioSection = <Value extends string>({ title, options, selected, onSelect }: RadioSectionProps<Value>) => (
  <SheetSection title={title}>
    <RadioButton.Group>
      {options.map(({ value, label }) => (
        <RadioButton
          key={value}
          value={value}
          label={label}
          selected={value === selected}
          disableRipple
          accessibilityLabel={`noGroup-${label}`}
          onPressRadio={() => onSelect(value)}
        />
      ))}
    </RadioButton.Group>
  </SheetSection>
);
