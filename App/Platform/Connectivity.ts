import type { Connectivity as Contract } from './Connectivity.types';

export const Connectivity: Contract = {
  canReach: (url, timeoutMs) =>
    fetch(url, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(timeoutMs) }).then(
      () => true,
      () => false,
    ),
};
