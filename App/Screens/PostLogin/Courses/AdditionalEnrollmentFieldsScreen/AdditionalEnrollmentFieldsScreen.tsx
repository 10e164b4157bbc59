import { useMemo, useState } from 'react';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { FormInput } from 'App/Components/Inputs/FormInput';
import { useFormFields } from 'App/Components/Inputs/FormInput/useFormFields';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toLongDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { AdditionalEnrollmentField } from 'App/Mappers/Course/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useLeave } from 'App/Skeleton/useLeave';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { DATE_TYPE, DROPDOWN_TYPE, FREETEXT_TYPE, TEXTFIELD_TYPE, UNSUPPORTED_FIELD } from 'App/Utils/Constants/fields';

const fieldTypes = new Map<unknown, string>([
  ['1', DATE_TYPE],
  ['2', DROPDOWN_TYPE],
  ['3', TEXTFIELD_TYPE],
  ['4', FREETEXT_TYPE],
]);

const toInput = ({ id, type, title, mandatory, options }: AdditionalEnrollmentField) => ({
  id,
  fieldType: fieldTypes.get(type) ?? UNSUPPORTED_FIELD,
  label: title,
  mandatory,
  options: options.map(({ key, value }) => ({ id: key, label: value })),
  testID: `additional_enrollment_field_${id}`,
});

const cannotBeFilled = ({ fieldType, options }: ReturnType<typeof toInput>) =>
  fieldType === UNSUPPORTED_FIELD || (fieldType === DROPDOWN_TYPE && options.length === 0);

/**
 * Asks what the platform wants to know before an enrolment. Whoever opened the form sends the answers and tells of a failure;
 * the form keeps them until the platform has taken them.
 */
export const AdditionalEnrollmentFieldsScreen = ({
  route,
}: ScreenProps<typeof Screen.ADDITIONAL_ENROLLMENT_FIELDS>) => {
  const { additionalEnrollmentFields, onSubmit } = route.params;
  const { fieldsValue, fieldsValid, fieldsError, reports } = useFormFields();
  const inputs = useMemo(
    () => [...additionalEnrollmentFields.items].sort((one, other) => one.sequence - other.sequence).map(toInput),
    [additionalEnrollmentFields],
  );
  const required = inputs.filter(({ mandatory }) => mandatory);

  const leave = useLeave();
  const [isSending, setIsSending] = useState(false);
  const askFirst = useUnsentWork(Object.values(fieldsValue).some(Boolean), { isSending });
  const submit = () => {
    setIsSending(true);
    onSubmit(fieldsValue, (isEnrolled) => {
      setIsSending(false);
      if (isEnrolled) leave();
    });
  };

  return (
    <Skeleton
      type="Navigation"
      title={t('standard.Additional Fields')}
      homeIcon="arrow-left"
      onHomePress={() => askFirst(leave)}
      onLoading={isSending}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: t('standard.Enroll now'),
          disabled: isSending || !required.every(({ id }) => fieldsValid[id]),
          onPress: submit,
        },
      ]}
      backgroundColor={ColorsHelper.get('color_dialog_background_light')}
      offlineBannerType="Interactable"
    >
      <FormScroll>
        <TypographyText>{t('mobile.Please insert these additional fields to complete the enrollment')}</TypographyText>
        {required.some(cannotBeFilled) && (
          <InlineNotification
            type="alert"
            isInset
            subtitle={t(
              'mobile.One or more of these additional fields are not compatible with your mobile app, Please fill them out from the desktop version of your platform, Thank you!',
            )}
          />
        )}
        {inputs.map((input) => (
          <FormInput
            key={input.id}
            {...input}
            {...reports}
            error={fieldsError[input.id]}
            customDateFormat={toLongDate}
            prefillMandatoryDate={false}
          />
        ))}
      </FormScroll>
    </Skeleton>
  );
};
