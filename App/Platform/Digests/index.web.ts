import { FacilityUnavailableError } from '../shared/PlatformErrors';
import type { Digests as Contract } from './types';

/** A fifth of a second on a desk's computer. */
const PASSWORD_ROUNDS = 600_000;

const encode = (text: string) => new TextEncoder().encode(text);
const toHex = (bytes: ArrayBuffer) =>
  Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');

const getCryptography = () => {
  // Browsers offer it to pages from https or from this machine only.
  if (!globalThis.crypto?.subtle) throw new FacilityUnavailableError('Cryptography');
  return crypto.subtle;
};

export const Digests: Contract = {
  digest: async (algorithm, text) => toHex(await getCryptography().digest(algorithm, encode(text))),
  async digestPassword(password, salt) {
    const key = await getCryptography().importKey('raw', encode(password), 'PBKDF2', false, ['deriveBits']);
    const settings = { name: 'PBKDF2', hash: 'SHA-256', salt: encode(salt), iterations: PASSWORD_ROUNDS };
    return toHex(await getCryptography().deriveBits(settings, key, 256));
  },
  getRandomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
};
