import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

import type { Digests as Contract } from './types';

const algorithms = { 'SHA-1': CryptoDigestAlgorithm.SHA1, 'SHA-256': CryptoDigestAlgorithm.SHA256 };

export const Digests: Contract = {
  digest: (algorithm, text) => digestStringAsync(algorithms[algorithm], text),
  digestPassword: (password) => Digests.digest('SHA-256', password),
  getRandomBytes,
};
