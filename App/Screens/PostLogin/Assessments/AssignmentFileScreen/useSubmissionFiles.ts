import { useEffect, useEffectEvent, useState } from 'react';

import type { FileUploaderProps } from 'App/Components/Inputs/Uploader/useFileUploader';
import { useAppDispatch } from 'App/Store/hooks';
import { assignmentUploadFile, assignmentUploadFileAbort } from 'App/Store/LearningObject/actions';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';

interface Fields {
  /** In the order in which they were added; each has the id of its field. */
  files: UploadFileInfo[];
  /** The field that takes the next file. It keeps its id then, and so goes on showing the upload that it has started. */
  emptyId: string;
}

const withFile = ({ files, emptyId }: Fields, id: string, file: UploadFileInfo | undefined, newId: string): Fields => {
  if (!file) return { files: files.filter((other) => other.id !== id), emptyId };
  if (id === emptyId) return { files: [...files, file], emptyId: newId };
  return { files: files.map((other) => (other.id === id ? file : other)), emptyId };
};

/** The files of a submission, and an upload field for each. Uploads that still run end with the screen. */
export const useSubmissionFiles = (firstFile: UploadFileInfo, allowMultipleUploads: boolean) => {
  const dispatch = useAppDispatch();
  const [{ files, emptyId }, setFields] = useState<Fields>(() => ({ files: [firstFile], emptyId: generateUUID() }));

  const toField = (id: string): FileUploaderProps & { id: string } => ({
    id,
    pickedFile: id === firstFile.id ? firstFile : undefined,
    onUpload: (upload, callbacks) => dispatch(assignmentUploadFile(upload, callbacks)),
    onAbort: (upload) => dispatch(assignmentUploadFileAbort(upload)),
    onChangeValue: (_id, file) => {
      const newId = generateUUID();
      setFields((fields) => withFile(fields, id, file, newId));
    },
  });

  const abortAll = useEffectEvent(() => {
    for (const { uri, submitted } of files) if (!submitted) dispatch(assignmentUploadFileAbort({ uri }));
  });
  useEffect(() => () => abortAll(), []);

  const ids = files.map(({ id }) => id);
  const fileNames = files.flatMap(({ submitted }) => (submitted ? [submitted.fileName] : []));
  return {
    fields: (allowMultipleUploads || files.length === 0 ? [...ids, emptyId] : ids).map(toField),
    hasFiles: files.length > 0,
    isUploading: fileNames.length < files.length,
    fileNames,
  };
};
