export interface SharedText {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareSheet {
  /** Answers false when the learner closed the sheet. */
  shareText: (content: SharedText) => Promise<boolean>;
  /** Hands a stored file to another app; the browser saves it. */
  shareFile: (uri: string, options?: { title?: string; mimeType?: string }) => Promise<void>;
}
