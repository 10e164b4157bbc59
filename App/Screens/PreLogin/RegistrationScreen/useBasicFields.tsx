import { useMemo } from 'react';

import type { FormInputProps } from 'App/Components/Inputs/FormInput';
import { useFormFields } from 'App/Components/Inputs/FormInput/useFormFields';
import { t } from 'App/I18n/i18n';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { RegistrationReducerSelectors } from 'App/Store/Registration/selectors';

import { validatePasswordConstraints } from '../shared/Password/constraints';
import { PasswordInputValidator } from '../shared/Password/PasswordInputValidator';
import { FieldId, getBasicFields } from './basicFields';

/** The fields of a registration with what is typed into them. User name, password and its confirmation check each other. */
export const useBasicFields = (onBranchChange: (branch: string) => void) => {
  const settings = useAppSelector(AppConfigReducerSelectors.getRegistrationSettings);
  const passwordSettings = useAppSelector(AppConfigReducerSelectors.getPasswordConstraints);
  const activeLanguages = useAppSelector(AppConfigReducerSelectors.getActiveLanguages);
  const branches = useAppSelector(RegistrationReducerSelectors.getDropdownBranchCodeValues);
  const { fieldsValue, fieldsValid, fieldsError, reports, getLatest } = useFormFields();
  const fields = useMemo(() => {
    const languages = activeLanguages.map(({ code, descriptionTranslated }) => ({
      id: code,
      label: descriptionTranslated,
    }));
    return getBasicFields(settings, { languages, branches });
  }, [settings, activeLanguages, branches]);

  const judgePassword = (values: typeof fieldsValue) =>
    validatePasswordConstraints({
      passwordConstraints: passwordSettings,
      username: values[FieldId.USERNAME],
      text: values[FieldId.PASSWORD] ?? '',
    });
  const passwordValidator = () => judgePassword(getLatest().fieldsValue).error;
  const confirmationValidator = () => {
    const { [FieldId.PASSWORD]: password, [FieldId.CONFIRMATION]: confirmation } = getLatest().fieldsValue;
    return confirmation && confirmation !== password ? t('register._ERR_PASSWORD_NO_MATCH') : undefined;
  };

  /** Keeps a value that another field depends on, and judges that one anew. */
  const setAndRecheck = (otherId: string, validator: () => string | undefined) => (id: string, value: string) => {
    reports.setValue(id, value);
    if (!getLatest().fieldsValue[otherId]?.trim()) return;
    const objection = validator();
    reports.setError(otherId, objection ?? '');
    reports.validated(otherId, !objection);
  };

  const behaviours: Record<string, Partial<FormInputProps>> = {
    [FieldId.USERNAME]: { setValue: setAndRecheck(FieldId.PASSWORD, passwordValidator) },
    [FieldId.PASSWORD]: {
      setValue: setAndRecheck(FieldId.CONFIRMATION, confirmationValidator),
      validator: passwordValidator,
      whileFocused: <PasswordInputValidator constraints={judgePassword(fieldsValue).constraintsValidated} />,
    },
    [FieldId.CONFIRMATION]: { validator: confirmationValidator },
    [FieldId.BRANCH]: {
      setValue: (id, value) => {
        reports.setValue(id, value);
        onBranchChange(value);
      },
    },
  };
  const toInput = (field: (typeof fields)[number]): FormInputProps => ({
    ...field,
    ...reports,
    ...behaviours[field.id],
    error: fieldsError[field.id],
  });

  const findMissing = (valid: typeof fieldsValid) => fields.filter(({ id, mandatory }) => mandatory && !valid[id]);

  return {
    inputs: fields.map(toInput),
    getValues: () => getLatest().fieldsValue,
    /** How many mandatory fields are not in order. */
    missing: findMissing(fieldsValid).length,
    /** Marks them, and counts them. */
    markMissing: (): number => {
      const latest = getLatest();
      const missing = findMissing(latest.fieldsValid);
      for (const { id } of missing)
        reports.setError(id, latest.fieldsError[id] || t('error.Something is missing, please fill in this field'));
      return missing.length;
    },
    /** The platform's objections take the place of all earlier errors. */
    showErrors: (byField: Readonly<Record<string, string>>) => {
      for (const { id } of fields) reports.setError(id, byField[id] ?? '');
    },
  };
};
