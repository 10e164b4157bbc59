import { FormTextInput } from 'App/Components/Inputs/FormTextInput';
import { t } from 'App/I18n/i18n';

import { MAX_DESCRIPTION_LENGTH, MAX_NAME_LENGTH, type SubmissionTexts } from './useSubmissionTexts';

export const SubmissionFields = ({ texts }: { texts: SubmissionTexts }) => (
  <>
    <FormTextInput
      stopAtMax
      label={t('standard.Assignment Name')}
      mandatory
      maxLength={MAX_NAME_LENGTH}
      text={texts.name}
      error={texts.errorName}
      onChangeText={texts.onChangeName}
    />
    <FormTextInput
      stopAtMax
      label={t('standard.Description/comments')}
      multiline
      maxLength={MAX_DESCRIPTION_LENGTH}
      text={texts.description}
      onChangeText={texts.onChangeDescription}
    />
  </>
);
