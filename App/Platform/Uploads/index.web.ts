import { CancelledByUserError } from '../shared/PlatformErrors';
import { openBlob } from '../shared/webFolders';
import type { Uploads as Contract, UploadResult } from './types';

export const Uploads: Contract = {
  upload({ url, uri, method = 'PUT', headers, onProgress }) {
    // The older of the two request interfaces: only that one tells how much has been sent.
    const request = new XMLHttpRequest();
    let isCancelled = false;
    const result = new Promise<UploadResult>((resolve, reject) => {
      request.addEventListener('load', () => resolve({ status: request.status, body: request.responseText }));
      request.addEventListener('error', () => reject(new Error('The upload failed')));
      request.addEventListener('abort', () => reject(new CancelledByUserError('Upload')));
      request.upload.addEventListener('progress', ({ loaded, total, lengthComputable }) =>
        onProgress?.({ transferred: loaded, total: lengthComputable ? total : -1 }),
      );
      const send = (content: Blob) => {
        if (isCancelled) throw new CancelledByUserError('Upload');
        request.open(method, url);
        for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value);
        request.send(content);
      };
      openBlob(uri).then(send).catch(reject);
    });
    const cancel = () => {
      isCancelled = true;
      request.abort();
    };
    return { result, cancel };
  },
};
