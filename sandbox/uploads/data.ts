import { randomBytes } from 'node:crypto';
import { extname } from 'node:path';

import { defineData, type Platform, type ReadData } from '../data';

export interface StoredFile {
  /** What it is for: "avatar", "deliverable", "field", "test", "app5813", "uploads", "coursedocs". */
  collection: string;
  subfolder?: string | undefined;
  /** What the uploader called it. */
  name: string;
  hashedName: string;
  contentType: string;
  /** Absent until the file has arrived. */
  bytes?: Uint8Array | undefined;
}

export const uploadData = defineData(() => ({
  files: [] as StoredFile[],
  /** How long a presigned address holds. */
  seconds: 3600,
}));

/** Where the storage keeps a file, below "/storage/". */
export const toKey = ({ collection, subfolder, hashedName }: StoredFile): string =>
  [collection, subfolder, hashedName].filter(Boolean).join('/');

/** Also for a feature's own sample files; its `hashedName` is what a read address is asked for with. */
export const storeFile = (data: ReadData, file: Omit<StoredFile, 'hashedName'>): StoredFile => {
  const extension = /^\.\w+$/.exec(extname(file.name))?.[0] ?? '';
  const stored = { ...file, hashedName: randomBytes(16).toString('hex') + extension };
  data(uploadData).files.push(stored);
  return stored;
};

/** The newest file that has arrived, by what a client may call it: its hashed name, its own name or its address. */
export const findUpload = (data: ReadData, collection: string, reference: string): StoredFile | undefined =>
  data(uploadData).files.findLast(
    (file) =>
      file.bytes &&
      file.collection === collection &&
      ([file.hashedName, file.name].includes(reference) || reference.endsWith(`/storage/${toKey(file)}`)),
  );

/** Where a learner gets the file back, with the CDN's signed parameters. */
export const getUploadAddress = ({ foreignAddress }: Platform, file: StoredFile): string =>
  `${foreignAddress}/cdn/storage/${toKey(file)}`;
