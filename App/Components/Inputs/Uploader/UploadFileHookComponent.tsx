import { t } from 'App/I18n/i18n';
import { getUploaderStatus } from 'App/Utils/Device/UploadFiles';

import { UploaderField } from './UploaderField';
import { type FileUploaderProps, useFileUploader } from './useFileUploader';

export interface UploadFileHookComponentProps extends FileUploaderProps {
  disabled?: boolean;
  title?: string;
  required?: boolean;
  error?: string;
}

/** The upload field of a form. */
export const UploadFileHookComponent = ({
  disabled,
  title,
  required,
  error,
  ...upload
}: UploadFileHookComponentProps) => {
  const { maxFileSize, fileExtensions } = upload;
  const { file, refusal, ...presses } = useFileUploader(upload);
  const rules = [
    maxFileSize && t('standard.The maximum file size is {fileSize}MB.', { fileSize: maxFileSize }),
    fileExtensions?.length && t('standard.Allowed file types: {filesList}.', { filesList: fileExtensions.join(', ') }),
  ];
  return (
    <UploaderField
      {...presses}
      disabled={disabled}
      title={title}
      required={required}
      subtitle={rules.filter(Boolean).join(' ')}
      errorMessage={refusal ?? error}
      uploaderStatus={getUploaderStatus(file)}
    />
  );
};
