export interface ImageColors {
  /** "#rrggbb", the mean of the picture's opaque parts. Answers from memory when the same picture was asked before. */
  getAverageColor: (uri: string) => Promise<string>;
}
