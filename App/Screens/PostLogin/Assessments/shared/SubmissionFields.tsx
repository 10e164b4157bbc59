import { useState } from 'react';

import { AboveKeyboard } from 'App/Components/Frames/FormScroll';
import { TextInput, type TextInputProps } from 'App/Components/Inputs/TextInput';
import { t } from 'App/I18n/i18n';

import { MAX_DESCRIPTION_LENGTH, MAX_NAME_LENGTH, type SubmissionTexts } from './useSubmissionTexts';

const Field = (props: TextInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <AboveKeyboard isActive={isFocused}>
      <TextInput {...props} stopAtMax onFocus={() => setIsFocused(true)} onBlur={() => setIsFocused(false)} />
    </AboveKeyboard>
  );
};

export const SubmissionFields = ({ texts }: { texts: SubmissionTexts }) => (
  <>
    <Field
      label={t('standard.Assignment Name')}
      mandatory
      maxLength={MAX_NAME_LENGTH}
      text={texts.name}
      error={texts.errorName}
      onChangeText={texts.onChangeName}
    />
    <Field
      label={t('standard.Description/comments')}
      multiline
      maxLength={MAX_DESCRIPTION_LENGTH}
      text={texts.description}
      onChangeText={texts.onChangeDescription}
    />
  </>
);
