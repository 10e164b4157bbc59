import { memo, useState } from 'react';
import { View } from 'react-native';

import { DateTimePickerInput } from 'App/Components/Inputs/DateTimePickerInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { PLATFORM_FORMAT } from 'App/I18n/DateHelper';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import type { ChecklistQuestion } from 'App/Mappers/Checklist/records';
import {
  DropdownChoice,
  FinalAnswer,
  MultipleChoice,
  QuestionCard,
  SingleChoice,
  TextAnswer,
} from 'App/Players/Questions';

import type { ChecklistHandlers } from './useChecklist';

const MAX_TEXTFIELD_LENGTH = 500;
const MAX_OPTIONS_SHOWN = 25;
const dateFormats = { date: 'L', datetime: 'L HH:mm' };

interface QuestionRowProps extends ChecklistHandlers {
  question: ChecklistQuestion;
  hasError: boolean;
  hasNote: boolean;
  isReadOnly: boolean;
}

interface DateAnswerProps {
  mode: keyof typeof dateFormats;
  name: string;
  label: string;
  /** In the platform's form, on the device's clock. */
  value: string;
  onChange: (value: string) => void;
  isReadOnly: boolean;
  error: string | undefined;
}

const DateAnswer = ({ mode, name, label, value, onChange, isReadOnly, error }: DateAnswerProps) => {
  const format = dateFormats[mode];
  const date = dayjs(value).isValid() ? dayjs(value) : undefined;
  // The field keeps what was picked in it; a date that comes with a fetch needs a new field.
  const [{ picked, key }, setField] = useState({ picked: value, key: 0 });
  if (picked !== value) setField({ picked: value, key: key + 1 });
  const pick = (chosen: Date) => {
    const text = dayjs(chosen).format(PLATFORM_FORMAT);
    setField({ picked: text, key });
    onChange(text);
  };

  if (isReadOnly) return <FinalAnswer label={label} text={date?.format(format)} />;
  return (
    <View role="group" aria-label={name}>
      <DateTimePickerInput
        key={key}
        mode={mode}
        format={format}
        label={label}
        required
        value={date?.toDate()}
        error={error}
        onConfirm={pick}
      />
    </View>
  );
};

const Answer = ({ question, hasError, isReadOnly, onType, onLeaveField, onChoose }: QuestionRowProps) => {
  const { id, title, answerType, options, answer } = question;
  const shared = {
    name: title,
    value: typeof answer === 'string' ? answer : '',
    onChange: (chosen: ChecklistQuestion['answer']) => onChoose(id, chosen),
    isReadOnly,
    error: hasError ? t('standard.This field is required') : undefined,
  };
  const label = t('standard.Response');
  switch (answerType) {
    case 'textfield':
    case 'textarea':
      return (
        <TextAnswer
          {...shared}
          label={label}
          required
          lines={answerType === 'textfield' ? 'growing' : 'several'}
          maxLength={answerType === 'textfield' ? MAX_TEXTFIELD_LENGTH : undefined}
          onChange={(text) => onType(id, { answer: text })}
          onBlur={onLeaveField}
        />
      );
    case 'single':
      return <SingleChoice {...shared} options={options} />;
    case 'multiple':
      return (
        <MultipleChoice
          {...shared}
          options={options}
          value={[answer].flat().filter(Boolean)}
          maxShown={MAX_OPTIONS_SHOWN}
        />
      );
    case 'dropdown':
      return <DropdownChoice {...shared} options={options} label={label} required />;
    case 'date':
    case 'datetime':
      return <DateAnswer {...shared} mode={answerType} label={label} />;
    default:
      return (
        <TypographyText color={hasError ? 'error' : 'secondary'}>
          {t(
            'mobile.Editing some of these fields is not supported by the mobile app, Please go to the desktop version of your platform, Thank you!',
          )}
        </TypographyText>
      );
  }
};

/** A keystroke draws only the question that it belongs to. */
export const QuestionRow = memo((props: QuestionRowProps) => {
  const { question, hasError, hasNote, isReadOnly, onType, onLeaveField } = props;
  const { id, title, answerNote = '' } = question;
  return (
    <QuestionCard hasError={hasError}>
      <TypographyText typography="title_05" role="heading" aria-level={3}>
        {title}{' '}
        <TypographyText typography="subtitle" color="secondary">
          {t('standard.(Required)')}
        </TypographyText>
      </TypographyText>
      <Answer {...props} />
      {hasNote && (!isReadOnly || answerNote !== '') && (
        <TextAnswer
          name={title}
          label={t('standard.Note')}
          lines="growing"
          value={answerNote}
          isReadOnly={isReadOnly}
          onChange={(text) => onType(id, { answerNote: text })}
          onBlur={onLeaveField}
        />
      )}
    </QuestionCard>
  );
});
