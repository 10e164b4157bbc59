import { defineData } from '../data';

export interface Upload {
  /** What the uploader called it. */
  name: string;
  /** What it is for: "avatar", "assignment" ... */
  collection: string;
  contentType: string;
  /** Empty until the file has arrived. */
  bytes: Uint8Array;
}

export const uploadData = defineData(() => ({
  /** By the name that the platform gave the file. */
  uploads: new Map<string, Upload>(),
}));
