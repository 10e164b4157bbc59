import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';

import { Reply } from './answers';

const contentTypes: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

/** A file of the built browser client, or nothing. Built files carry a hash in their names and never change. */
export const readClientFile = async (folder: string, path: string): Promise<Reply | undefined> => {
  const file = normalize(join(folder, path === '/' ? 'index.html' : decodeURIComponent(path)));
  const contentType = contentTypes[extname(file)];
  if (!file.startsWith(folder + sep) || !contentType) return undefined;
  try {
    const cache =
      path.startsWith('/_expo/') || path.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache';
    return new Reply(await readFile(file), contentType, 200, { 'Cache-Control': cache });
  } catch {
    return undefined;
  }
};
