/** A folder, a link or a document among a course's files. */
export interface FileRepositoryItem {
  id: string;
  title: string;
  kind: 'folder' | 'link' | 'document';
  /** Of a document: "pdf", "word", "excel", "powerpoint", "video", "text", "image", "archive", "audio" ... */
  type: string;
  icon: string;
}

/** Where a document or a link of the repository leads. */
export interface FileData {
  originalFilename: string;
  path: string;
  title: string;
}
