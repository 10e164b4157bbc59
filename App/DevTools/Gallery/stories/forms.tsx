import { Button } from 'App/Components/Buttons/Button';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { DateTimePickerInput } from 'App/Components/Inputs/DateTimePickerInput';
import { FormInput, type FormInputProps } from 'App/Components/Inputs/FormInput';
import type { FieldReports } from 'App/Components/Inputs/FormInput/types';
import { useFormFields } from 'App/Components/Inputs/FormInput/useFormFields';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toLongDate } from 'App/I18n/DateHelper';
import { PasswordInputValidator } from 'App/Screens/PreLogin/shared/Password/PasswordInputValidator';

import { doNothing, onPressClick } from '../demo/presses';
import { PLACEHOLDER_PARAGRAPH } from '../demo/texts';
import { CenteredView, ScreenBox, StretchedView } from '../demo/views';
import type { StoryGroup } from '../runtime/story';

const offices = ['Lisbon', 'Milan', 'Toronto'].map((label, index) => ({ id: String(index + 11), label }));

const fields: readonly Omit<FormInputProps, keyof FieldReports>[] = [
  {
    id: 'email',
    label: 'Email',
    fieldType: 'textfield',
    type: 'email',
    keyboardType: 'email-address',
    mandatory: true,
  },
  { id: 'office', label: 'Office', fieldType: 'dropdown', options: offices, mandatory: true },
  { id: 'remote', label: 'Works remotely', fieldType: 'yesno', defaultValue: '2' },
  {
    id: 'start',
    label: 'First day',
    fieldType: 'date',
    mandatory: true,
    prefillMandatoryDate: false,
    customDateFormat: toLongDate,
  },
  { id: 'about', label: 'About you', fieldType: 'freetext', maxLength: 200 },
  { id: 'team', fieldType: 'textfield', defaultValue: 'Sales', visible: false },
  {
    id: 'password',
    label: 'Password',
    fieldType: 'textfield',
    type: 'password',
    whileFocused: (
      <TypographyText typography="subtitle" testID="password-rules">
        {PLACEHOLDER_PARAGRAPH.slice(0, 250)}
      </TypographyText>
    ),
  },
  {
    id: 'photo',
    label: 'Photo',
    fieldType: 'upload',
    maxFileSize: 40,
    setFileValue: doNothing,
    uploadActions: {
      onUpload: (_upload, { onSuccess }) => onSuccess?.({ fileName: 'photo.jpg', fileNameHashed: '1f3a.jpg' }),
      onAbort: doNothing,
    },
  },
];

const Form = () => {
  const { fieldsValue, fieldsValid, fieldsError, reports } = useFormFields();
  const isComplete = fields.every(({ id, mandatory }) => !mandatory || fieldsValid[id]);
  return (
    <FormScroll testID="form">
      {fields.map((field) => (
        <FormInput key={field.id} {...field} {...reports} error={fieldsError[field.id]} testID={field.id} />
      ))}
      <Button.Raised label="Send" fullWidth disabled={!isComplete} onPress={onPressClick} />
      <TypographyText typography="subtitle" testID="form-values">
        {JSON.stringify(fieldsValue, undefined, 1)}
      </TypographyText>
    </FormScroll>
  );
};

export const dateTimePickerInput: StoryGroup = {
  name: 'DateTimePickerInput',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, text, boolean }) => (
        <StretchedView>
          <DateTimePickerInput
            value={new Date()}
            mode={select('Mode', ['date', 'time', 'datetime'], 'date')}
            format={text('Format', 'L HH:mm')}
            label={text('Label', 'Pick a date')}
            required={boolean('Required', false)}
            error={text('Error', '')}
            onConfirm={doNothing}
          />
        </StretchedView>
      ),
    },
  ],
};

export const formInput: StoryGroup = {
  name: 'Form field',
  stories: [
    {
      name: 'All kinds',
      draw: () => (
        <ScreenBox>
          <Form />
        </ScreenBox>
      ),
    },
  ],
};

const statuses = ['success', 'failure', 'neutral'] as const;
const when = <Rule,>(isOn: boolean, rule: Rule) => (isOn ? rule : undefined);

export const passwordInputValidator: StoryGroup = {
  name: 'PasswordInputValidator',
  stories: [
    {
      name: 'Basic',
      draw: ({ select, number, boolean }) => {
        const constraints = {
          alphaNum: when(boolean('Password must have alphanumeric characters', true), {
            status: select('Password has alphanumeric characters', statuses, 'neutral'),
          }),
          minChars: when(boolean('Password must have a minimum number of characters', true), {
            status: select('Password reaches the minimum number of characters', statuses, 'neutral'),
            value: number('Number of minimum characters', 4),
          }),
          notUsername: when(boolean('Password must not contain the username', true), {
            status: select('Password does not contain the username', statuses, 'neutral'),
          }),
          checkLastPwd: when(boolean('Password must be different from the last passwords', true), {
            value: number('Last passwords number to be different from ', 1),
          }),
          dictionaryCheck: when(boolean('Password must not contain common words or simple sequences', true), {}),
        };
        return (
          <CenteredView>
            <PasswordInputValidator constraints={constraints} />
          </CenteredView>
        );
      },
    },
  ],
};
