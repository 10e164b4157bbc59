declare module '*.png' {
  /** What an image component takes as its source. */
  const image: number;
  export default image;
}
