export interface Digests {
  /** Lower-case hexadecimal digits of the text's UTF-8 bytes. */
  digest: (algorithm: 'SHA-1' | 'SHA-256', text: string) => Promise<string>;
  /** `count` bytes that nobody can guess. */
  getRandomBytes: (count: number) => Uint8Array;
}
