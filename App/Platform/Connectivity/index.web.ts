import { reach } from './reach';
import type { Connectivity as Contract } from './types';

export const Connectivity: Contract = {
  // Other people's pages refuse to be read by ours; that they answer is all we ask.
  canReach: (url, timeoutMs) => reach(url, timeoutMs, { mode: 'no-cors' }),
};
