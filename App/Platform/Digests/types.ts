export interface Digests {
  /** Lower-case hexadecimal digits of the text's UTF-8 bytes. */
  digest: (algorithm: 'SHA-1' | 'SHA-256', text: string) => Promise<string>;
  /**
   * 64 such digits by which a password is known again. Phones keep them encrypted. In a browser whoever finds them could
   * try out one password after the other, so each try takes long, and none serves for two people, who have a salt each.
   */
  digestPassword: (password: string, salt: string) => Promise<string>;
  /** `count` bytes that nobody can guess. */
  getRandomBytes: (count: number) => Uint8Array;
}
