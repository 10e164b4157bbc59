import { CheckboxGroup } from 'App/Components/Inputs/CheckboxGroup';

import { SheetSection } from './SheetSections';

interface CheckboxSectionProps {
  title: string;
  options: readonly { value: string; label: string; disabled?: boolean }[];
  selected: readonly string[];
  maxElements?: number;
  /** Gets the new list, in the order of the presses. */
  onChange: (selected: string[]) => void;
}

const toggle = (list: readonly string[], value: string) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

export const CheckboxSection = ({ title, options, selected, maxElements, onChange }: CheckboxSectionProps) => (
  <SheetSection title={title}>
    <CheckboxGroup
      checkboxList={options.map(({ value, ...option }) => ({
        ...option,
        id: value,
        checked: selected.includes(value),
        onPress: () => onChange(toggle(selected, value)),
      }))}
      maxElements={maxElements}
      disableRipple
    />
  </SheetSection>
);
