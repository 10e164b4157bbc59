import { useState } from 'react';

import type { FieldReports } from './types';

export interface FormFields {
  fieldsValue: Readonly<Record<string, string>>;
  fieldsValid: Readonly<Record<string, boolean>>;
  fieldsError: Readonly<Record<string, string>>;
}

const blank: FormFields = { fieldsValue: {}, fieldsValid: {}, fieldsError: {} };

/**
 * Keeps what the fields of a form report, by their ids. Spread `reports` into each `FormInput`: they stay the same
 * functions, so that typing draws only its own field. `getLatest` is for validators, which run before the next drawing.
 */
export const useFormFields = () => {
  const [fields, setFields] = useState(blank);
  const [form] = useState(() => {
    let latest = blank;
    const keepIn =
      <Name extends keyof FormFields>(name: Name) =>
      (id: string, entry: FormFields[Name][string]) => {
        if (latest[name][id] === entry) return;
        latest = { ...latest, [name]: { ...latest[name], [id]: entry } };
        setFields(latest);
      };
    const reports: FieldReports = {
      setValue: keepIn('fieldsValue'),
      validated: keepIn('fieldsValid'),
      setError: keepIn('fieldsError'),
    };
    return { reports, getLatest: () => latest };
  });
  return { ...fields, ...form };
};
