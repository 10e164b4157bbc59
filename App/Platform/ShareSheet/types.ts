export interface SharedText {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareSheet {
  /** Answers true where there is no sheet and the text was copied instead: nobody would see that. */
  shareText: (content: SharedText) => Promise<boolean>;
  /** Hands a stored file to another app, or saves it in a browser: as `name`, when it has been kept under another. */
  shareFile: (uri: string, options?: { name?: string; mimeType?: string }) => Promise<void>;
}
