import type { Connectivity as Contract } from './Connectivity.types';

export const Connectivity: Contract = {
  canReach: (url, timeoutMs) =>
    // Other people's pages refuse to be read by ours; that they answer is all we ask.
    fetch(url, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: AbortSignal.timeout(timeoutMs) }).then(
      () => true,
      () => false,
    ),
};
