import { File, UploadType } from 'expo-file-system';

import { CancelledByUserError, ConnectionError } from '../shared/PlatformErrors';
import type { Uploads as Contract } from './types';

export const Uploads: Contract = {
  upload({ url, uri, headers, onProgress }) {
    const task = new File(uri).createUploadTask(url, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers,
      sessionType: 'background',
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.({ transferred: bytesSent, total: totalBytes }),
    });
    const run = async () => {
      try {
        const { status, body } = await task.uploadAsync();
        return { status, body };
      } catch (error) {
        throw task.state === 'cancelled' ? new CancelledByUserError('Upload') : new ConnectionError(error);
      }
    };
    return { result: run(), cancel: () => task.cancel() };
  },
};
