export interface PickedFile {
  uri: string;
  name: string;
  mimeType: string;
  /** Bytes. */
  size: number;
}

export interface Documents {
  /** An empty list when the learner picks nothing. `types` are MIME types; all by default. */
  pick: (options?: { types?: string[]; isMultiple?: boolean }) => Promise<PickedFile[]>;
}
