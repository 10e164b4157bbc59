export interface PickedFile {
  uri: string;
  name: string;
  mimeType: string;
}

export interface Documents {
  /** Nothing when the learner picks nothing. `types` are MIME types; all by default. */
  pick: (options?: { types?: string[] }) => Promise<PickedFile | undefined>;
}
