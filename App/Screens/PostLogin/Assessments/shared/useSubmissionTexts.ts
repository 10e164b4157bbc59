import { useState } from 'react';

import { cutText } from 'App/Components/Inputs/TextInput/textLimits';
import { t } from 'App/I18n/i18n';
import type { OpenGraphTag } from 'App/Mappers/Contribute/records';

export const MAX_NAME_LENGTH = 50;
export const MAX_DESCRIPTION_LENGTH = 150;

/** Name and description of a submission. Each follows the link's preview until the learner edits it. */
export const useSubmissionTexts = (preview?: OpenGraphTag) => {
  const [typedName, onChangeName] = useState<string>();
  const [typedDescription, onChangeDescription] = useState<string>();
  return {
    name: typedName ?? cutText(preview?.title ?? '', MAX_NAME_LENGTH),
    description: typedDescription ?? cutText(preview?.description ?? '', MAX_DESCRIPTION_LENGTH),
    errorName: typedName === '' ? t('standard.This field is required') : '',
    onChangeName,
    onChangeDescription,
  };
};

export type SubmissionTexts = ReturnType<typeof useSubmissionTexts>;
