import { Digests } from '../Digests';

/** So many bytes that nobody can guess, in hexadecimal digits. */
export const createSecret = (bytes: number): string =>
  Array.from(Digests.getRandomBytes(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
