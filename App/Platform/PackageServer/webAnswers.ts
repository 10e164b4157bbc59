import { lookup } from 'mrmime';

import { fileTree, toTreePath } from '../shared/webFolders';
import { FOLDER_PATH } from './paths';
import type { PackageToServe } from './types';
import { withStandIns, WITHOUT_UNLOAD } from './webStandIns';

/** What the worker asks: a percent-encoded path below the visit's address, and the request's Range header. */
export interface FileRequest {
  path: string;
  range?: string | null;
  /** A frame goes there; a page that a script fetches is only a file. */
  isNavigation?: boolean;
}

interface FileAnswer {
  status: number;
  headers?: Record<string, string>;
  body?: Blob;
}

const findFile = async ({ folderUri, pages }: PackageToServe, path: string) => {
  if (!path.startsWith(FOLDER_PATH)) return Object.hasOwn(pages, path) ? new Blob([pages[path] ?? '']) : null;
  const names = toTreePath(path.slice(FOLDER_PATH.length)).split(/[/\\]/);
  return names.includes('..') ? null : fileTree.getFile([toTreePath(folderUri), ...names].join('/'));
};

/** First and last byte. Nothing for a form that players don't send, which is answered with the whole file. */
const readRange = (range: string, size: number) => {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (first) return { first: Number(first), last: Math.min(last ? Number(last) : size, size - 1) };
  return last ? { first: Math.max(size - Number(last), 0), last: size - 1 } : undefined;
};

/** The package can forge requests, so nothing in them is trusted. A slice of a file reads nothing from the disk yet. */
export const answerRequest = async (content: PackageToServe, request: FileRequest): Promise<FileAnswer> => {
  const { path, range, isNavigation } = request;
  const filePath = path.endsWith('/') ? `${path}index.html` : path;
  const file = await findFile(content, filePath);
  if (!file) return { status: 404 };

  const type = lookup(filePath) ?? 'application/octet-stream';
  const withBody = (status: number, body: Blob, headers = {}) => ({
    status,
    body,
    headers: {
      'Content-Type': type,
      'Content-Length': String(body.size),
      'Accept-Ranges': 'bytes',
      ...headers,
    },
  });
  if (isNavigation && type === 'text/html') return withBody(200, await withStandIns(file), WITHOUT_UNLOAD);
  const part = readRange(range ?? '', file.size);
  if (!part) return withBody(200, file);
  const { first, last } = part;
  if (first > last) return { status: 416, headers: { 'Content-Range': `bytes */${file.size}` } };
  return withBody(206, file.slice(first, last + 1), { 'Content-Range': `bytes ${first}-${last}/${file.size}` });
};
