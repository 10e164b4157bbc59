import { memo, useEffect, useEffectEvent, useState } from 'react';

import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import { FREETEXT_TYPE } from 'App/Utils/Constants/fields';

import { getControl, getFirstReport, getOptions } from './fieldKinds';
import { DateField, SelectField, TextField, UploadField } from './fields';
import type { FormInputProps } from './types';

export type { FieldOption, FormInputProps } from './types';

/**
 * One field of a form that the platform describes. It shows what is entered and checks it; the form keeps the reports
 * and alone decides when it may be sent.
 */
export const FormInput = memo((props: FormInputProps) => {
  const { id, fieldType, visible = true } = props;
  const [first] = useState(() => getFirstReport(props));
  const [value, setValue] = useState(first.value ?? '');
  const [error, setError] = useOwnCopy(props.error ?? '');

  const reportFirst = useEffectEvent(() => {
    if (first.value !== undefined) props.setValue(id, first.value);
    if (first.isValid !== undefined) props.validated(id, first.isValid);
  });
  useEffect(() => reportFirst(), []);

  if (!visible) return null;
  const field = {
    ...props,
    value,
    error,
    holdValue: setValue,
    reportError: (text: string | undefined = '') => {
      setError(text);
      props.setError(id, text);
    },
  };
  switch (getControl(fieldType)) {
    case 'text':
      return <TextField {...field} multiline={fieldType === FREETEXT_TYPE} />;
    case 'select':
      return <SelectField {...field} entries={getOptions(props)} />;
    case 'date':
      return <DateField {...field} />;
    case 'upload':
      return <UploadField {...field} />;
    default:
      return null;
  }
});
FormInput.displayName = 'FormInput';
