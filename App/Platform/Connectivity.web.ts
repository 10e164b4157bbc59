import type { Connectivity as Contract } from './Connectivity.types';
import { reach } from './reach';

export const Connectivity: Contract = {
  // Other people's pages refuse to be read by ours; that they answer is all we ask.
  canReach: (url, timeoutMs) => reach(url, timeoutMs, { mode: 'no-cors' }),
};
