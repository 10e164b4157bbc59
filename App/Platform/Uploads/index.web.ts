import { CancelledByUserError, ConnectionError } from '../shared/PlatformErrors';
import { openBlob } from '../shared/webFolders';
import type { Uploads as Contract, UploadRequest, UploadResult } from './types';

type Send = (request: UploadRequest, content: Blob, signal: AbortSignal) => Promise<UploadResult>;

/** The older of the two request interfaces: only that one tells how much has been sent. */
const sendWithProgress: Send = ({ url, headers, onProgress }, content, signal) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    signal.addEventListener('abort', () => request.abort());
    request.addEventListener('load', () => resolve({ status: request.status, body: request.responseText }));
    request.addEventListener('error', reject);
    request.addEventListener('abort', reject);
    request.upload.addEventListener('progress', ({ loaded, total, lengthComputable }) =>
      onProgress?.({ transferred: loaded, total: lengthComputable ? total : -1 }),
    );
    request.open('PUT', url);
    for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value);
    request.send(content);
  });

/** For unit tests, which run outside of a browser. */
const sendAtOnce: Send = async ({ url, headers }, body, signal) => {
  const answer = await fetch(url, { method: 'PUT', headers, body, signal });
  return { status: answer.status, body: await answer.text() };
};

export const Uploads: Contract = {
  upload(request) {
    const controller = new AbortController();
    const { signal } = controller;
    const run = async () => {
      const content = await openBlob(request.uri);
      const send = typeof XMLHttpRequest === 'undefined' ? sendAtOnce : sendWithProgress;
      try {
        signal.throwIfAborted();
        return await send(request, content, signal);
      } catch (error) {
        throw signal.aborted ? new CancelledByUserError('Upload') : new ConnectionError(error);
      }
    };
    return { result: run(), cancel: () => controller.abort() };
  },
};
