export interface RawPresignedUrl {
  /** May come without its scheme. */
  url: string;
  fileName?: string;
  filename_hashed?: string;
}
