import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';

import type { FileUploaderProps } from '../Uploader/useFileUploader';
import type { Validator } from './FieldValidator';

export interface FieldOption {
  id: string;
  label: string;
}

/** What a field tells its form, always with its own id. `useFormFields` has all three. */
export interface FieldReports {
  setValue: (id: string, value: string) => void;
  /** A mandatory field that has never reported is not valid. */
  validated: (id: string, isValid: boolean) => void;
  /** With the empty text once there is no error. */
  setError: (id: string, text: string) => void;
}

export interface FieldProps extends FieldReports {
  id: string;
  label?: string;
  mandatory?: boolean | undefined;
  /** Read once: a text, the id or label of an option, a day as "MM-DD-YYYY", or anything for a file that is there. */
  defaultValue?: string | undefined;
  /** The form's own objection. A blank marks the field without a message. */
  error?: string | undefined;
  testID?: string | undefined;
}

export interface TextFieldProps extends FieldProps {
  type?: 'email' | 'url' | 'password' | undefined;
  /** Checks the text in place of `type`. */
  validator?: Validator | undefined;
  keyboardType?: KeyboardTypeOptions | undefined;
  /** For a name or code that the keyboard must leave as it is typed; fields with a `type` have that anyway. */
  autoCapitalize?: 'none' | undefined;
  /** What browsers and password managers may fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  maxLength?: number | undefined;
  /** Stands below the field, and above the keyboard, while the learner types: the rules for a password. */
  whileFocused?: ReactNode;
  onFocus?: (() => void) | undefined;
  onBlur?: (() => void) | undefined;
}

export interface DateFieldProps extends FieldProps {
  /** Turns a confirmed day from "MM-DD-YYYY" into the value that the form gets. */
  customDateFormat?: ((text: string) => string) | undefined;
}

export interface UploadFieldProps
  extends FieldProps, Pick<FileUploaderProps, 'file' | 'maxFileSize' | 'fileExtensions'> {
  /** Start and stop the transfer: the form binds them to the store. */
  uploadActions?: Pick<FileUploaderProps, 'onUpload' | 'onAbort'>;
  /** With nothing once the file is gone. */
  setFileValue?: (id: string, file: UploadFileInfo | undefined) => void;
}

export interface FormInputProps extends TextFieldProps, DateFieldProps, UploadFieldProps {
  /** The platform's word, such as "textfield". A kind that the client doesn't know draws and reports nothing. */
  fieldType: string;
  /** A field that is not visible still reports what it starts with. */
  visible?: boolean | undefined;
  options?: readonly FieldOption[] | undefined;
  /** A mandatory date starts at today, unless this is false. */
  prefillMandatoryDate?: boolean | undefined;
}
