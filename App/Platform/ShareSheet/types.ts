export interface SharedText {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareSheet {
  /** Answers true where there is no sheet and the text was copied instead: nobody would see that. */
  shareText: (content: SharedText) => Promise<boolean>;
  /** Hands a stored file to another app; the browser saves it. */
  shareFile: (uri: string, options?: { title?: string; mimeType?: string }) => Promise<void>;
}
