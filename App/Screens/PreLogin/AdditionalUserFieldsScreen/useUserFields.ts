import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { useSteady } from 'App/Components/hooks/useSteady';
import type { FormInputProps } from 'App/Components/Inputs/FormInput';
import { useFormFields } from 'App/Components/Inputs/FormInput/useFormFields';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { AdditionalField, FieldValue } from 'App/Mappers/Registration/records';
import type { FieldEntries } from 'App/Navigation/RouteInputs';
import { useAppDispatch } from 'App/Store/hooks';
import { uploadFileInAdditionalFieldsAbort, uploadFileInAdditionalFieldsRequest } from 'App/Store/Registration/actions';
import { UPLOAD_TYPE } from 'App/Utils/Constants/fields';
import { UPLOAD_MAX_FILE_SIZE } from 'App/Utils/Constants/sizes';
import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';

import { getMissingFields, isDrawn, toFieldValues } from './userFields';

const FILE_EXTENSIONS = ['png', 'jpg', 'jpeg', 'pdf'];

const isUnderWay = (file: UploadFileInfo | undefined): file is UploadFileInfo => file?.status === 'IN_PROGRESS';

interface Options {
  fields: readonly AdditionalField[];
  /** What the form starts with. */
  first: FieldEntries;
  /** Gets all that is entered, but for files that have not arrived yet. */
  onChange?: (entries: FieldEntries) => void;
  /** The learner has read that a mandatory field can only be filled in at a desktop. */
  onStuck?: () => void;
}

export type UserFieldsForm = ReturnType<typeof useUserFields>;

/** A form of additional user fields: what is entered and uploaded, and whether it may be sent. */
export const useUserFields = ({ fields, first, onChange, onStuck }: Options) => {
  const dispatch = useAppDispatch();
  const tell = useTell();
  const showNotice = useNotice();
  const { fieldsValue, fieldsError, reports } = useFormFields();
  const [files, setFiles] = useState(first.files);
  const [mandatoryErrorsCount, setMandatoryErrorsCount] = useState(0);
  const scroll = useRef<FormScrollHandle>(null);
  const values = useMemo(() => ({ ...first.values, ...fieldsValue }), [first, fieldsValue]);

  useEffect(() => {
    onChange?.({ values, files: Object.fromEntries(Object.entries(files).filter(([, file]) => !isUnderWay(file))) });
  }, [onChange, values, files]);

  const onOpen = useEffectEvent(() => {
    if (getMissingFields(fields, values).every(isDrawn)) return;
    const content = t(
      'mobile.One or more of these additional fields are not compatible with your mobile app, Please fill them out from the desktop version of your platform, Thank you!',
    );
    showNotice({ title: t('mobile.Alert'), content, onRead: onStuck });
  });
  const onClose = useEffectEvent(() => {
    for (const { uri } of Object.values(files).filter(isUnderWay)) dispatch(uploadFileInAdditionalFieldsAbort({ uri }));
  });
  useEffect(() => {
    onOpen();
    return () => onClose();
  }, []);

  const uploadActions = useMemo(
    (): FormInputProps['uploadActions'] => ({
      onUpload: (upload, callbacks) => void dispatch(uploadFileInAdditionalFieldsRequest(upload, callbacks)),
      onAbort: (upload) => void dispatch(uploadFileInAdditionalFieldsAbort(upload)),
    }),
    [dispatch],
  );
  const setFileValue = useSteady((id: string, file: UploadFileInfo | undefined) => {
    setFiles((all) => ({ ...all, [id]: file }));
    reports.setValue(id, file?.submitted?.fileUrl ?? '');
    if (file?.submitted) reports.setError(id, '');
  });

  const toInput = ({ fieldId: id, title, type, mandatory, options }: AdditionalField): FormInputProps => ({
    ...reports,
    id,
    label: title,
    fieldType: type,
    mandatory,
    options,
    defaultValue: first.values[id],
    error: fieldsError[id],
    testID: `additional_field_input_${id}-${mandatory ? 'required' : 'not_required'}`,
    file: files[id],
    fileExtensions: FILE_EXTENSIONS,
    maxFileSize: UPLOAD_MAX_FILE_SIZE,
    uploadActions,
    setFileValue,
  });

  /** The values to send; nothing, after telling why, while an upload runs or a mandatory field is empty. */
  const collect = (): FieldValue[] | undefined => {
    if (Object.values(files).some(isUnderWay)) {
      tell(t('mobile.Error while registering. Please wait for the upload to finish.'), { isError: true });
      return undefined;
    }
    const missing = getMissingFields(fields, values);
    setMandatoryErrorsCount(missing.length);
    if (missing.length === 0) return toFieldValues(fields, values);
    for (const { fieldId, type } of missing.filter((field) => !fieldsError[field.fieldId])) {
      const key =
        type === UPLOAD_TYPE
          ? 'standard.Something is missing, please select a file'
          : 'error.Something is missing, please set the additional field';
      reports.setError(fieldId, t(key));
    }
    scroll.current?.scrollToTop();
    return undefined;
  };

  const errorsLeft = Math.min(mandatoryErrorsCount, getMissingFields(fields, values).length);
  return { toInput, collect, mandatoryErrorsCount: errorsLeft, scroll };
};
