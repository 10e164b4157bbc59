export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureArea extends PictureSize {
  x: number;
  y: number;
}

export interface PictureEdit {
  crop?: PictureArea;
  /** Shrinks to fit, keeping the proportions. */
  fitInto?: PictureSize;
  /** Exactly this size, also a larger one. */
  resize?: PictureSize;
  /** 0 to 1, of the JPEG that comes out. */
  quality?: number;
}

export interface Pictures {
  getSize: (uri: string) => Promise<PictureSize>;
  /** Writes a changed JPEG copy into the cache folder and answers where. */
  edit: (uri: string, change: PictureEdit) => Promise<PictureSize & { uri: string }>;
  /** A still picture of a video, `position` seconds from its start. */
  getVideoThumbnail: (videoUri: string, position?: number) => Promise<PictureSize & { uri: string }>;
}
