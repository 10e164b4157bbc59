import { FacilityUnavailableError } from '../shared/PlatformErrors';
import type { Digests as Contract } from './types';

export const Digests: Contract = {
  async digest(algorithm, text) {
    // Browsers offer digests to pages from https or from this machine only.
    if (!globalThis.crypto?.subtle) throw new FacilityUnavailableError('Cryptography');
    const bytes = await crypto.subtle.digest(algorithm, new TextEncoder().encode(text));
    return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  getRandomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
};
