export { Uploader } from './Uploader';
export { UploaderField } from './UploaderField';
export { UploadFileHookComponent } from './UploadFileHookComponent';
export { useFileUploader } from './useFileUploader';
