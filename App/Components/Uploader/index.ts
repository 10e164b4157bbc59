export { Uploader, type UploaderProps } from './Uploader';
export { UploaderField, type UploaderFieldProps } from './UploaderField';
export { UploadFileHookComponent, type UploadFileHookComponentProps } from './UploadFileHookComponent';
export { useFileUploader, type FileUploaderProps, type UploadedFile } from './useFileUploader';
