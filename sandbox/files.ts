import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';

import { Reply } from './answers';

const contentTypes: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.m4s': 'video/iso.segment',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.vtt': 'text/vtt; charset=utf-8',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
  '.xml': 'text/xml; charset=utf-8',
};

/** A file of this folder, or nothing. */
export const readFileBelow = async (folder: string, path: string, cache = 'no-cache'): Promise<Reply | undefined> => {
  const file = join(folder, path);
  const contentType = contentTypes[extname(file)];
  if (!file.startsWith(folder + sep) || !contentType) return undefined;
  try {
    return new Reply(await readFile(file), contentType, 200, { 'Cache-Control': cache });
  } catch {
    return undefined;
  }
};

/** A file of the built browser client, or nothing. Built files carry a hash in their names and never change. */
export const readClientFile = (folder: string, path: string): Promise<Reply | undefined> => {
  const cache = /^\/(_expo|assets)\//.test(path) ? 'max-age=31536000, immutable' : undefined;
  return readFileBelow(folder, path === '/' ? 'index.html' : decodeURIComponent(path), cache);
};
