import { useEffect, useRef, useState } from 'react';

import type { UploaderStatus } from 'App/Utils/Device/UploadFiles';

const UPLOAD_MS = 2000;

/** An upload without a file: takes two seconds and always succeeds. */
export const useSimulatedUpload = () => {
  const [uploaderStatus, setStatus] = useState<UploaderStatus>({ status: 'INIT' });
  const completion = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(completion.current), []);

  const reset = () => setStatus({ status: 'INIT' });
  return {
    uploaderStatus,
    onPressUpload: () => {
      setStatus({ status: 'IN_PROGRESS', filename: 'test.jpg' });
      completion.current = setTimeout(() => setStatus({ status: 'COMPLETED', filename: 'test.jpg' }), UPLOAD_MS);
    },
    onPressAbort: () => {
      clearTimeout(completion.current);
      reset();
    },
    onPressDelete: reset,
  };
};
