import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { TextButton } from 'App/Components/Buttons/Button';
import { arrowKeys } from 'App/Components/Buttons/pressKeys';
import { ChoiceRow } from 'App/Components/Inputs/Choice/ChoiceRow';
import { CheckMark, RadioMark } from 'App/Components/Inputs/Choice/marks';
import { t } from 'App/I18n/i18n';

import { AnswerError } from './AnswerError';
import type { AnswerOption, AnswerProps } from './Question.types';

interface ChoiceProps<Value> extends AnswerProps<Value> {
  options: readonly AnswerOption[];
  /** What stands under an option, such as its author's comment. */
  renderBelow?: (optionId: string) => ReactNode;
}

interface RowsProps extends Omit<ChoiceProps<never>, 'value' | 'onChange'> {
  role: 'radio' | 'checkbox';
  isChosen: (optionId: string) => boolean;
  onPress: (optionId: string) => void;
}

/** Not the kit's `Checkbox`, which reports a moment after the press: by then the page may have been sent. */
const Rows = ({ role, options, isChosen, onPress, renderBelow, disabled, isReadOnly, ...group }: RowsProps) => {
  const isRadio = role === 'radio';
  const Mark = isRadio ? RadioMark : CheckMark;
  return (
    <View>
      <AnswerError text={group.error} />
      <View role={isRadio ? 'radiogroup' : 'group'} aria-label={group.name} testID={group.testID} {...arrowKeys(role)}>
        {options.map(({ id, text }) => (
          <Fragment key={`${id}/${text}`}>
            <ChoiceRow
              role={role}
              label={text}
              checked={isChosen(id)}
              mark={<Mark on={isChosen(id)} />}
              disabled={disabled}
              isReadOnly={isReadOnly}
              onPress={() => onPress(id)}
            />
            {renderBelow?.(id)}
          </Fragment>
        ))}
      </View>
    </View>
  );
};

/** One of the options, or "" for none. An option without an id cannot be chosen. */
export const SingleChoice = ({ value, onChange, ...props }: ChoiceProps<string>) => (
  <Rows {...props} role="radio" isChosen={(id) => id !== '' && id === value} onPress={(id) => id && onChange(id)} />
);

interface MultipleChoiceProps extends ChoiceProps<readonly string[]> {
  /** The options beyond so many wait behind "Show more". */
  maxShown?: number;
}

/** Any number of the options; their ids come in the order in which they were ticked. */
export const MultipleChoice = ({ value, onChange, options, maxShown = Infinity, ...props }: MultipleChoiceProps) => {
  const [isOpen, setIsOpen] = useState(false);
  // A button in place of a single row would save nothing.
  const isCut = !isOpen && options.length > maxShown + 1;
  return (
    <View>
      <Rows
        {...props}
        role="checkbox"
        options={isCut ? options.slice(0, maxShown) : options}
        isChosen={(id) => value.includes(id)}
        onPress={(id) => onChange(value.includes(id) ? value.filter((other) => other !== id) : [...value, id])}
      />
      {isCut && (
        <TextButton
          label={`${t('app5813.Show more')} (${options.length - maxShown})`}
          onPress={() => setIsOpen(true)}
        />
      )}
    </View>
  );
};
