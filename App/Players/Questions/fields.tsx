import { View } from 'react-native';

import { FormTextInput } from 'App/Components/Inputs/FormTextInput';
import { InputSelect } from 'App/Components/Inputs/InputSelect';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import type { AnswerOption, AnswerProps } from './Question.types';

interface FieldProps extends AnswerProps<string> {
  label: string;
  required?: boolean;
}

/** A final answer in full: a disabled field would dim it, and cut a long one off. */
export const FinalAnswer = ({ label, text }: { label: string; text: string | undefined }) => (
  <View style={getStyles().final}>
    <TypographyText typography="subtitle" color="secondary">
      {label}
    </TypographyText>
    <TypographyText selectable>{text || '–'}</TypographyText>
  </View>
);

/** One of the options from a drop-down list, or "" for none. */
export const DropdownChoice = ({ options, ...props }: FieldProps & { options: readonly AnswerOption[] }) => {
  const { name, label, value, onChange, required, disabled, isReadOnly, error, testID } = props;
  if (isReadOnly) return <FinalAnswer label={label} text={options.find(({ id }) => id === value)?.text} />;
  return (
    <View role="group" aria-label={name}>
      <InputSelect
        labelText={label}
        options={options.map(({ id, text, isEmpty }) => ({ idOption: id, value: text, emptyOption: isEmpty }))}
        currentId={value || undefined}
        onPressChoice={({ idOption }) => onChange(idOption)}
        required={required}
        disabled={disabled}
        errorMessage={error}
        testID={testID}
      />
    </View>
  );
};

interface TextAnswerProps extends FieldProps {
  /** "growing" begins with one line and grows with its text. */
  lines?: 'one' | 'several' | 'growing';
  /** Counted and warned of, but not cut. */
  maxLength?: number;
  onBlur?: () => void;
}

/** A text, reported as typed. Inside a `FormScroll` it stays above the keyboard. */
export const TextAnswer = ({ lines = 'one', maxLength, onBlur, ...props }: TextAnswerProps) => {
  const { name, label, value, onChange, required, disabled, isReadOnly, error, testID } = props;
  if (isReadOnly) return <FinalAnswer label={label} text={value} />;
  return (
    <View role="group" aria-label={name}>
      <FormTextInput
        label={label}
        text={value}
        onChangeText={onChange}
        multiline={lines !== 'one'}
        useAutoHeight={lines === 'growing'}
        maxLength={maxLength}
        mandatory={required}
        disabled={disabled}
        error={error}
        testID={testID}
        onBlur={onBlur}
      />
    </View>
  );
};

const getStyles = themedStyles(() => ({
  final: {
    paddingHorizontal: Spacing.sm,
    paddingVertical: Spacing.xs,
    borderRadius: Radius.radius_default,
    backgroundColor: ColorsHelper.get('color_layout_background'),
  },
}));
