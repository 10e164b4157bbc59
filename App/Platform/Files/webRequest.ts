import { ConnectionError } from '../shared/PlatformErrors';
import type { DownloadRequest } from './types';

/** No content outside 200 to 299. */
type Receive = (request: DownloadRequest, signal: AbortSignal) => Promise<{ status: number; content?: Blob }>;

const isOk = (status: number) => status >= 200 && status <= 299;

/**
 * The older of the two request interfaces, since the browser itself keeps what it brings, on the disk when it is large.
 * `fetch` holds in the page's memory whatever comes faster than it can be written.
 */
const receiveAsBlob: Receive = ({ url, headers, onProgress }, signal) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    signal.addEventListener('abort', () => request.abort());
    request.addEventListener('readystatechange', () => {
      if (request.readyState !== request.HEADERS_RECEIVED) return;
      if (isOk(request.status))
        return onProgress?.({ transferred: 0, total: Number(request.getResponseHeader('Content-Length') ?? -1) });
      resolve({ status: request.status });
      request.abort();
    });
    request.addEventListener('progress', ({ loaded, total, lengthComputable }) =>
      onProgress?.({ transferred: loaded, total: lengthComputable ? total : -1 }),
    );
    request.addEventListener('load', () => resolve({ status: request.status, content: request.response }));
    request.addEventListener('loadend', () => reject(new ConnectionError()));
    request.open('GET', url);
    request.responseType = 'blob';
    for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value);
    request.send();
  });

/** For unit tests, which run outside of a browser. */
const receiveInMemory: Receive = async ({ url, headers, onProgress }, signal) => {
  try {
    const answer = await fetch(url, { headers, signal });
    if (!answer.ok) return { status: answer.status };
    const total = Number(answer.headers.get('Content-Length') ?? -1);
    let transferred = 0;
    onProgress?.({ transferred, total });
    const counter = new TransformStream<Uint8Array, Uint8Array>({
      transform(chunk, output) {
        transferred += chunk.length;
        onProgress?.({ transferred, total });
        output.enqueue(chunk);
      },
    });
    return { status: answer.status, content: await new Response(answer.body?.pipeThrough(counter, { signal })).blob() };
  } catch (error) {
    throw new ConnectionError(error);
  }
};

export const receive = typeof XMLHttpRequest === 'undefined' ? receiveInMemory : receiveAsBlob;
