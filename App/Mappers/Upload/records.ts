/** A file that the learner has picked or taken. */
export interface LocalFile {
  name: string;
  mimeType: string;
  uri: string;
}

/** An address of the platform's storage that carries its own permit for one file. */
export interface PresignedUrl {
  url: string;
  fileName: string;
  /** The name under which the platform keeps the file. */
  fileNameHashed: string;
}
