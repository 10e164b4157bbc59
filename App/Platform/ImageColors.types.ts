export interface MainColors {
  /** "#rrggbb", the most frequent colour first. Transparent parts are left out. */
  colors: string[];
  /** The mean of all of them. */
  average: string;
}

export interface ImageColors {
  /** Answers from memory when the same picture was asked before. */
  getMainColors: (uri: string) => Promise<MainColors>;
}
