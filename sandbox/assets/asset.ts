export const Kind = {
  video: 1,
  document: 2,
  sheet: 3,
  deck: 4,
  pdf: 5,
  text: 6,
  picture: 7,
  audio: 12,
  archive: 13,
  link: 15,
  googleDocument: 16,
  googleSheet: 17,
  googleSlides: 18,
  youtube: 20,
  vimeo: 21,
  wistia: 22,
} as const;

/** A video, file or link that somebody has shared. */
export interface Asset {
  id: number;
  /** A value of `Kind`. */
  kind: number;
  title: string;
  /** HTML */
  description: string;
  ownerId: number;
  /** Open only to its owner and to those who were invited. */
  isPrivate: boolean;
  invited: Set<number>;
  channelIds: number[];
  tags: string[];
  skillCodes: string[];
  /** The address of its bytes, or of what was shared. */
  file: string;
  fileName: string;
  /** The pictures of a document's pages. */
  pages: string[];
  thumbnail?: string;
  seconds: number;
  createdAt: number;
  /** Until then a contribution is being converted, and no list has it. */
  readyAt?: number;
  views: number;
  /** The people who have opened it. */
  viewers: Set<number>;
  /** Stars by person. */
  ratings: Map<number, number>;
  allowsComments: boolean;
  isDownloadable: boolean;
}

export type NewAsset = Pick<Asset, 'kind' | 'title' | 'ownerId' | 'file'> & Partial<Omit<Asset, 'id'>>;
